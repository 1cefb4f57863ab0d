/*
 * Decides whether the carer sees a question before going on. promptCheckIn raises the flag for the
 * check-in popup while the active visit has no completed check-in. validateDoubleUpVisit either
 * navigates straight to the destination or puts a reminder in front of it, and both ways share the
 * same navigation callback.
 */
import { i18n } from '@/i18n/i18n';
import { put, select } from 'typed-redux-saga';
import { AgencyPermissions } from '@/domain/permissions';
import { isDoubleUpVisit } from '@/domain/visitCarers';
import { NavigationService } from '@/navigation/navigationService';
import { ErrorWithContext } from '@/utils/ErrorWithContext';
import type { ActionOf } from '../actionOf';
import { reportError } from '../errorStore/errorStoreActions';
import { isGranted } from '../permissions/permissionsSelectors';
import { showGenericPopup } from '../popup/popupActions';
import { getScheduledVisit } from '../visits/visitsSelectors';
import { displayRequiredCheckInPopup } from './visitActions';
import { getOngoingVisit } from './visitSelectors';

export function* promptCheckIn() {
  const visit = yield* select(getOngoingVisit);
  if (!visit) {
    const error = new ErrorWithContext('Trying to prompt check-in while not in a visit.');
    // Reported without being displayed, so the carer sees neither an error nor a popup.
    yield* put(reportError(error, { skipDisplay: true }));
  } else if (!visit.checkIn?.is_complete) {
    yield* put(displayRequiredCheckInPopup());
  }
}

/** Two carers could record the same dose: they are reminded to agree before either begins. */
export function* validateDoubleUpVisit({
  visitId,
  destination: [name, params],
}: ActionOf<'VALIDATE_DOUBLE_UP_VISIT'>) {
  const scheduledVisit = yield* select(getScheduledVisit, visitId);
  const isReminded = yield* select(isGranted, AgencyPermissions.DOUBLE_UP_VISIT_REMINDER);
  const open = () => void NavigationService.navigate(name, params);
  // Any one of these is enough to go straight on: no permission for the reminder, an unknown
  // visit, or a visit for one carer. A visit that can't be found therefore never blocks the way.
  if (!isReminded || !scheduledVisit || !isDoubleUpVisit(scheduledVisit)) {
    open();
    return;
  }
  // Navigation now hangs on the confirmation alone; this saga ends without waiting for it.
  yield* put(
    showGenericPopup({
      title: i18n.t('visit_start.double_up.title'),
      subtitle: i18n.t('visit_start.double_up.agree'),
      confirmText: i18n.t('visit_start.double_up.confirm'),
      dismissText: null,
      onConfirm: open,
    }),
  );
}
