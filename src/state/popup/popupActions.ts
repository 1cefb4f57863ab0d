import type { PopupRecord } from './popupTypes';

export const types = {
  SHOW_GENERIC_POPUP: 'SHOW_GENERIC_POPUP',
  HIDE_GENERIC_POPUP: 'HIDE_GENERIC_POPUP',
  WITHDRAW_POPUPS: 'WITHDRAW_POPUPS',
} as const;

/** It waits until those before it are answered. A page asks with `useAsk`, which takes the question back with the page. */
export const showGenericPopup = (payload: PopupRecord) =>
  ({ type: types.SHOW_GENERIC_POPUP, payload }) as const;
/** The popup that shows is answered. */
export const hideGenericPopup = () => ({ type: types.HIDE_GENERIC_POPUP }) as const;
/** Nobody needs an answer to these any more. */
export const withdrawPopups = (popups: readonly PopupRecord[]) =>
  ({ type: types.WITHDRAW_POPUPS, popups }) as const;
