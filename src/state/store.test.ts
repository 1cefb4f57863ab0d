import rootReducer from './rootReducer';
import { catching } from './store';
import { displayRequiredCheckInPopup } from './visit/visitActions';

test('an action whose reducer throws changes nothing and is handed on', () => {
  const handleError = jest.fn();
  const reducer = catching(rootReducer, handleError);
  const before = reducer(undefined, { type: 'start' });
  expect(reducer(before, displayRequiredCheckInPopup())).toBe(before); // there is no visit
  expect(handleError).toHaveBeenCalledWith(expect.any(Error));
});
