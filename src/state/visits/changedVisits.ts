import { call, select } from 'typed-redux-saga';
import { EventType } from '@/domain/eventTypes';
import { getFullname } from '@/domain/personNames';
import { isCalledOff, type ScheduledVisit, type VisitCaregiver } from '@/domain/scheduledVisits';
import { isHandedOver } from '@/domain/visitCarers';
import { getVisitStatus, VisitStatus } from '@/domain/visits';
import { i18n } from '@/i18n/i18n';
import { tellPlannedTimes } from '@/i18n/texts/visitTimes';
import { beginsOn } from '@/i18n/times/beginsOn';
import { humanCaregiverNames } from '@/i18n/times/formats';
import { getEventsOnlyKnownHere } from '../eventSender/eventSenderSelectors';
import { tellOfClient } from '../popup/popupSteps';
import type { RootState } from '../rootState';
import { getStartedOngoingVisitByVisitId } from '../visit/startedVisitsSelectors';
import { type AnswerAboutVisits, visitChangeRead } from './visitsActions';
import { getScheduledVisit } from './visitsSelectors';
import type { OpenedVisit } from './visitsTypes';

const hasBegun = (state: RootState, visit: ScheduledVisit, { careGiverId }: OpenedVisit) =>
  !!getStartedOngoingVisitByVisitId(state, visit.id) ||
  getVisitStatus(visit, careGiverId) !== VisitStatus.SCHEDULED;

/** Until then the services can't list the visit for whoever has begun it after all. */
const isArrivalUnknown = (state: RootState, visitId: string) =>
  getEventsOnlyKnownHere(state).some(
    ({ event_type, visit_id }) => event_type === EventType.check_in && visit_id === visitId,
  );

/** The phone keeps a visit in progress that the answer for its day no longer lists. */
function isTakenAway(
  state: RootState,
  visit: ScheduledVisit,
  opened: OpenedVisit,
  answer: AnswerAboutVisits,
) {
  if (isCalledOff(visit) || isHandedOver(visit, opened.careGiverId)) return true;
  if (!('date' in answer) || !beginsOn(answer.date)(visit)) return false;
  return ![...answer.currentAgencyVisits, ...answer.otherAgenciesVisits].some(({ id }) => id === visit.id);
}

/** The carers of whom she doesn't know. Whoever is there for something else doesn't do her work. */
const getNewcomers = ({ caregivers = [] }: ScheduledVisit, opened: OpenedVisit): VisitCaregiver[] =>
  caregivers.filter(
    ({ user, interaction_type, actual_start_at }) =>
      user?.id &&
      user.id !== opened.careGiverId &&
      !interaction_type &&
      !opened.knownCarers.includes(user.id) &&
      // Who has lost a visit knows that somebody else may come.
      (actual_start_at || !opened.isLossKnown),
  );

/**
 * The office may plan anew what a carer has begun, and she may begin without a signal what a colleague has by now: each
 * is told as soon as her phone knows.
 */
export function* tellOfChanges(answer: AnswerAboutVisits) {
  for (const opened of yield* select(({ visits }: RootState) => visits.openedVisits ?? [])) {
    const { visitId, knownCarers } = opened;
    const visit = yield* select(getScheduledVisit, visitId);
    if (!visit || !(yield* select(hasBegun, visit, opened)) || (yield* select(isArrivalUnknown, visitId)))
      continue;
    const tell = (title: string, lines: string[], change: Parameters<typeof visitChangeRead>[1]) =>
      call(
        tellOfClient,
        visit.care_recipient_id,
        title,
        [tellPlannedTimes(visit), ...lines],
        visitChangeRead(visitId, change),
      );
    if (yield* select(isTakenAway, visit, opened, answer)) {
      if (opened.isLossKnown) continue;
      yield* tell(i18n.t('visit_start.no_longer_planned'), ['', i18n.t('visit_start.taken_away')], {
        knownCarers,
        isLossKnown: true,
      });
      continue;
    }
    const newcomers = getNewcomers(visit, opened);
    if (!newcomers.length) continue;
    const names = newcomers.map(({ user }) => getFullname(user));
    yield* tell(
      i18n.t('visit_start.shared', { names: humanCaregiverNames(names, i18n.language) }),
      ['', i18n.t('visit_start.shared_hint')],
      { knownCarers: [...knownCarers, ...newcomers.map(({ user }) => user.id)] },
    );
  }
}
