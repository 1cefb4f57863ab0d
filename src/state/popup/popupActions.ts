import type { PopupRecord } from './popupTypes';

export const types = {
  SHOW_GENERIC_POPUP: 'SHOW_GENERIC_POPUP',
  HIDE_GENERIC_POPUP: 'HIDE_GENERIC_POPUP',
} as const;

export const showGenericPopup = (payload: PopupRecord) =>
  ({ type: types.SHOW_GENERIC_POPUP, payload }) as const;
export const hideGenericPopup = () => ({ type: types.HIDE_GENERIC_POPUP }) as const;
