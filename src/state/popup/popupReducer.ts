import { mappedReducer } from '../mappedReducer';
import { types } from './popupActions';
import type { PopupState } from './popupTypes';

const doNothing = () => undefined;

export const initialState: PopupState = {
  title: '',
  displayGenericPopup: false,
  onConfirm: doNothing,
  onDismiss: doNothing,
  dismissOnTouchOutside: false,
  showCancelIcon: false,
};

export const popupReducer = mappedReducer(initialState, {
  // Starts afresh: a button must never run what an earlier popup had in mind.
  [types.SHOW_GENERIC_POPUP]: (_, { payload }) => ({
    ...initialState,
    displayGenericPopup: true,
    ...payload,
  }),
  [types.HIDE_GENERIC_POPUP]: () => ({ ...initialState }),
});
