import { call, put, select } from 'typed-redux-saga';
import type { whatBecameOf } from '@/domain/visitCarers';
import { i18n } from '@/i18n/i18n';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { everythingRecorded } from '@/services/phone/openForms';
import { showGenericPopup } from '../popup/popupActions';
import { getWhatBecameOf, nameVisit } from './plannedTimesSelectors';
import { getStartedInactiveVisits } from './startedVisitsSelectors';
import { visitCompleted } from './visitActions';
import { queueHeldRecords } from './visitCompletion';
import { checkVisitHasStarted, getOngoingVisit } from './visitSelectors';

/** For a visit that can't be begun, or gone on with. */
export const tellThatOver = (became: ReturnType<typeof whatBecameOf>, subtitle?: string) =>
  showGenericPopup({
    title: i18n.t(became === 'finished' ? 'visit_start.ended' : 'visit_start.no_longer_planned'),
    subtitle,
    confirmText: i18n.t('visit_start.ok'),
    dismissText: null,
  });

/**
 * What the office or another phone has finished closes here without a second end, once nothing is being written any more.
 * What was taken away closes only when it has not begun: else the carer goes on, and her records stay.
 */
export function* closeVisitsThatAreOver() {
  yield* call(everythingRecorded);
  const active = yield* select(getOngoingVisit);
  const open = [...(yield* select(getStartedInactiveVisits)), ...(active ? [active] : [])];
  for (const visit of open) {
    const became = yield* select(getWhatBecameOf, visit);
    const isOver =
      became === 'finished'
        ? !visit.checkOut?.is_complete
        : became === 'taken away' && !checkVisitHasStarted(visit);
    if (!isOver) continue;
    const name = yield* select(nameVisit, visit);
    yield* queueHeldRecords(visit);
    yield* put(visitCompleted(visit.visitId));
    if (visit === active) {
      NavigationService.close(MainStackScreen.VISIT_SINGLE_TASKS_LIST);
      NavigationService.close(MainStackScreen.VISIT_PAGE);
    }
    yield* put(tellThatOver(became, name));
  }
}
