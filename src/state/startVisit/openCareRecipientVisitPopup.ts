import { put, select } from 'typed-redux-saga';
import { i18n } from '@/i18n/i18n';
import { getRecipientById } from '../careRecipients/careRecipientsSelectors';
import { showGenericPopup } from '../popup/popupActions';
import { getStartedOngoingVisitForCareRecipient } from '../visit/startedVisitsSelectors';
import { continueVisit } from '../visit/visitActions';

/** Sends the carer back to the visit with the first client, which has to end before one with the other begins. */
export function* openCareRecipientVisitPopup(careRecipientId: string, otherCareRecipientId?: string) {
  const recipient = yield* select(getRecipientById, careRecipientId);
  const other = yield* select(getRecipientById, otherCareRecipientId);
  const visit = yield* select(getStartedOngoingVisitForCareRecipient, careRecipientId);
  if (!recipient) {
    yield* put(
      showGenericPopup({
        title: i18n.t('visit_start.unlinked_from_client_during_visit'),
        confirmText: i18n.t('visit_start.ok'),
        dismissText: null,
        dismissOnTouchOutside: true,
      }),
    );
    return;
  }
  yield* put(
    showGenericPopup({
      title: i18n.t('visit_start.finish_or_cancel_visit_before_starting_new_visit', {
        firstname: recipient.firstname ?? '',
        otherFirstname: other ? (other.firstname ?? '') : i18n.t('global.someone_else'),
      }),
      confirmText: i18n.t('visit_start.ok'),
      dismissText: null,
      dismissOnTouchOutside: true,
      onConfirm: (dispatch) => {
        if (visit) dispatch(continueVisit(visit));
      },
    }),
  );
}
