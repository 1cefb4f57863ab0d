import type { Dispatch } from 'redux';
import { i18n } from '@/i18n/i18n';
import { showGenericPopup, withdrawPopups } from '@/state/popup/popupActions';
import type { PopupRecord } from '@/state/popup/popupTypes';

/** Asks whether what was entered may be lost; the answer takes the question back. */
export const createLeaveQuestion = (dispatch: Dispatch) => (leave: () => void) => {
  const question: PopupRecord = {
    title: i18n.t('multi_visit_check_in.any_unsaved_changes_will_be_lost'),
    confirmText: i18n.t('global.continue'),
    dismissText: i18n.t('global.cancel'),
    isHarmful: true,
    onConfirm: leave,
  };
  dispatch(showGenericPopup(question));
  return () => void dispatch(withdrawPopups([question]));
};
