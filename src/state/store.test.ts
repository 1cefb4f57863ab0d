/*
 * Dispatches an action that needs a visit to a store without one; the state must stay the very
 * same object.
 */
import { createAppStore } from './store';
import { displayRequiredCheckInPopup } from './visit/visitActions';

test('an action whose reducer throws changes nothing and is handed on', () => {
  const handleError = jest.fn();
  const store = createAppStore(handleError);
  const before = store.getState();
  store.dispatch(displayRequiredCheckInPopup()); // there is no visit
  expect(store.getState()).toBe(before);
  expect(handleError).toHaveBeenCalledWith(expect.any(Error));
});
