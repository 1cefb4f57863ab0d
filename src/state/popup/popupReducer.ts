import { mappedReducer } from '../mappedReducer';
import { types } from './popupActions';
import type { PopupRecord, PopupState } from './popupTypes';

const doNothing = () => undefined;

export const initialState: PopupState = {
  queue: [],
  title: '',
  displayGenericPopup: false,
  onConfirm: doNothing,
  onDismiss: doNothing,
  dismissOnTouchOutside: false,
  showCancelIcon: false,
};

/** Starts afresh: a button must never run what an earlier popup had in mind. */
const show = (queue: readonly PopupRecord[]): PopupState =>
  queue[0] ? { ...initialState, displayGenericPopup: true, ...queue[0], queue } : initialState;

const isSame = (one: PopupRecord) => (other: PopupRecord) =>
  one.title === other.title && (one.about ? one.about === other.about : one.subtitle === other.subtitle);

export const popupReducer = mappedReducer(initialState, {
  // No question takes the place of another that nobody has answered. Asked twice, it is answered once.
  [types.SHOW_GENERIC_POPUP]: ({ queue }, { payload }) => {
    if (queue.some(isSame(payload)))
      return show(queue.map((popup) => (isSame(payload)(popup) ? payload : popup)));
    // What waits for the passcode holds up no logout.
    return show(payload.isForAnybody ? [payload, ...queue] : [...queue, payload]);
  },
  [types.HIDE_GENERIC_POPUP]: ({ queue }) => show(queue.slice(1)),
  [types.WITHDRAW_POPUPS]: (state, { popups }) =>
    state.queue.some((popup) => popups.includes(popup))
      ? show(state.queue.filter((popup) => !popups.includes(popup)))
      : state,
});
