/*
 * Tells the carer which visit has to end before another can start, and leads back to it. What the
 * popup offers depends on the state when it is built: a client no longer in the state gets a plain
 * notice, a check-in that can be taken back gets three choices, and any other visit a single
 * button.
 */
import type { Dispatch } from 'redux';
import { put, select } from 'typed-redux-saga';
import { i18n } from '@/i18n/i18n';
import { getRecipientById } from '../careRecipients/careRecipientsSelectors';
import { showGenericPopup } from '../popup/popupActions';
import { getStartedOngoingVisitForCareRecipient } from '../visit/startedVisitsSelectors';
import { askToTakeBackCheckIn, canTakeBackCheckIn } from '../visit/takeBackSteps';
import { nameEnd, nameVisit } from '../visit/plannedTimesSelectors';
import { continueVisit } from '../visit/visitActions';
import { skipping } from './skipping';

/** Sends the carer back to the visit with the first client, which has to end before one with the other begins. */
export function* openCareRecipientVisitPopup(careRecipientId: string, otherCareRecipientId?: string) {
  const recipient = yield* select(getRecipientById, careRecipientId);
  // May be the same client as the first, when their next visit is tried while one is in progress;
  // both names in the title are then the same.
  const other = yield* select(getRecipientById, otherCareRecipientId);
  const visit = yield* select(getStartedOngoingVisitForCareRecipient, careRecipientId);
  // Without the client there is no way back to offer, so the notice names the visit's end, if one
  // is found, and closes.
  if (!recipient) {
    yield* put(
      showGenericPopup({
        title: i18n.t('visit_start.unlinked_from_client_during_visit'),
        subtitle: visit && (yield* select(nameEnd, visit)),
        confirmText: i18n.t('visit_start.ok'),
        dismissText: null,
        dismissOnTouchOutside: true,
      }),
    );
    return;
  }
  const state = yield* select();
  const isCancellable = !!visit && canTakeBackCheckIn(state, visit);
  const title = i18n.t(
    isCancellable
      ? 'visit_start.finish_or_cancel_visit_before_starting_new_visit'
      : 'visit_start.finish_visit_before_starting_new_visit',
    {
      firstname: recipient.firstname ?? '',
      otherFirstname: other ? (other.firstname ?? '') : i18n.t('global.someone_else'),
    },
  );
  // Missing parts drop out, so the subtitle has two lines, one or none. The second appears when
  // the check-out is complete but the visit still counts as ongoing.
  const subtitle = [
    visit && nameVisit(state, visit),
    visit?.checkOut?.is_complete && i18n.t('visit_start.report_missing'),
  ]
    .filter(Boolean)
    .join('\n');
  const open = (dispatch: Dispatch) => {
    // The flag keeps the question of which visit is meant from coming up, since this button has
    // answered it. With no visit found, the button just closes the popup.
    if (visit) dispatch(skipping(continueVisit(visit), 'skip_which_visit'));
  };
  yield* put(
    showGenericPopup({
      title,
      subtitle,
      dismissOnTouchOutside: true,
      ...(isCancellable
        ? {
            actions: [
              { name: i18n.t('visit_start.go_to_visit'), type: 'primary', handle: open },
              {
                name: i18n.t('visit_start.cancel_check_in'),
                type: 'secondary',
                // Uses the state and visit read when the popup was built, not those at the moment
                // of the tap.
                handle: (dispatch) => dispatch(askToTakeBackCheckIn(state, visit)),
              },
              { name: i18n.t('visit_start.go_back'), type: 'tertiary', handle: () => undefined },
            ],
          }
        : { confirmText: i18n.t('visit_start.ok'), dismissText: null, onConfirm: open }),
    }),
  );
}
