import { hideGenericPopup, showGenericPopup } from './popupActions';
import { initialState, popupReducer } from './popupReducer';

test('a second popup takes nothing over from the first', () => {
  const runs = jest.fn();
  const first = popupReducer(
    undefined,
    showGenericPopup({
      title: 'Which?',
      subtitle: 'Two',
      onConfirm: runs,
      actions: [],
      dismissOnTouchOutside: true,
    }),
  );
  const second = popupReducer(first, showGenericPopup({ title: 'Update' }));
  expect(second).toEqual({ ...initialState, title: 'Update', displayGenericPopup: true });
  expect(popupReducer(second, hideGenericPopup())).toEqual(initialState);
});
