import { put, select } from 'typed-redux-saga';
import { isCalledOff } from '@/domain/scheduledVisits';
import { getVisitStatus, VisitStatus } from '@/domain/visits';
import { i18n } from '@/i18n/i18n';
import { beginsOn } from '@/i18n/times/beginsOn';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { showGenericPopup } from '../popup/popupActions';
import type { RootState } from '../rootState';
import type { AnswerAboutVisits } from '../visits/visitsActions';
import { getScheduledVisit } from '../visits/visitsSelectors';
import { nameVisit } from './plannedTimesSelectors';
import { getAllStartedOngoingVisits } from './startedVisitsSelectors';
import { clearVisit, visitCompleted } from './visitActions';
import { queueHeldRecords } from './visitCompletion';
import { checkVisitHasStarted, getOngoingVisit, getOngoingVisitId } from './visitSelectors';
import type { OngoingVisit } from './visitTypes';

const isOverFor = (state: RootState, { visitId, careGiverId }: OngoingVisit): boolean => {
  const scheduled = getScheduledVisit(state, visitId);
  return !!scheduled && getVisitStatus(scheduled, careGiverId) === VisitStatus.COMPLETED;
};

const tell = (title: string, subtitle: string) =>
  showGenericPopup({ title, subtitle, confirmText: i18n.t('visit_start.ok'), dismissText: null });

/** The carer has finished the visit on another phone: this copy has no end of its own, but may hold records. */
function* closeFinishedVisits() {
  for (const visit of yield* select(getAllStartedOngoingVisits)) {
    if (visit.checkOut?.is_complete || !(yield* select(isOverFor, visit))) continue;
    const name = yield* select(nameVisit, visit);
    const isOnPage = (yield* select(getOngoingVisitId)) === visit.visitId;
    yield* queueHeldRecords(visit);
    yield* put(visitCompleted(visit.visitId));
    if (isOnPage) NavigationService.close(MainStackScreen.VISIT_PAGE);
    yield* put(tell(i18n.t('visit_start.finished_elsewhere'), name));
  }
}

const isGone = (state: RootState, { visitId, planned }: OngoingVisit, answer: AnswerAboutVisits) => {
  const scheduled = getScheduledVisit(state, visitId);
  if (scheduled) return isCalledOff(scheduled);
  return !!planned && 'date' in answer && beginsOn(answer.date)(planned);
};

function* closeVisitThatIsGone(answer: AnswerAboutVisits) {
  const visit = yield* select(getOngoingVisit);
  if (!visit || checkVisitHasStarted(visit)) return;
  if (!(yield* select(isGone, visit, answer)) && !(yield* select(isOverFor, visit))) return;
  const name = yield* select(nameVisit, visit);
  yield* put(clearVisit());
  NavigationService.close(MainStackScreen.VISIT_PAGE);
  yield* put(tellThatGone(name));
}

export const tellThatGone = (name?: string) =>
  tell(
    i18n.t('visit_start.no_longer_planned'),
    [name, i18n.t('visit_start.no_longer_planned_hint')].filter(Boolean).join('\n'),
  );

/** What the office, a colleague or another phone has done with the visits that are open here. */
export function* followServices(answer: AnswerAboutVisits) {
  yield* closeFinishedVisits();
  yield* closeVisitThatIsGone(answer);
}
