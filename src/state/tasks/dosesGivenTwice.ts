import type { DateTime } from 'luxon';
import { call, put, select } from 'typed-redux-saga';
import { getGivers, giverKey } from '@/domain/decidingRecord';
import { getStatedInterval } from '@/domain/doseIntervals';
import { isAsNeeded } from '@/domain/medication';
import { isMedicationObservation } from '@/domain/taskEvents';
import type { MedicationEvent, MedicationTaskInstance } from '@/domain/taskInstances';
import { isMedicationTaskInstance } from '@/domain/tasks';
import { i18n } from '@/i18n/i18n';
import { fromISOSetZone, toTime } from '@/i18n/times/dates';
import { humanCaregiverNames } from '@/i18n/times/formats';
import { writeDate } from '@/i18n/times/writeDate';
import { msPerDay } from '@/utils/timeUnits';
import type { ActionOf } from '../actionOf';
import { hasWaited } from '../eventSender/eventSenderTypes';
import { tellByClient, tellOfClient } from '../popup/popupSteps';
import type { RootState } from '../rootState';
import { getCurrentTimezone, getCurrentUser } from '../user/userSelectors';
import { getResidentTasks, giversTold } from './tasksActions';
import { enrichTasksWithEvents, getRecipientTasks } from './tasksSelectors';

/** Later the office knows, and nobody could do anything. */
const msUrgent = 2 * msPerDay;

const isUrgent = ({ timestamp }: MedicationEvent) => Date.now() - Date.parse(timestamp) < msUrgent;

/**
 * Each dose that is given as needed stands by itself: with that of a colleague, what the carer gave so shortly before or
 * after that neither can have known of the other.
 */
function withOwnDoses(state: RootState, dose: MedicationTaskInstance, me?: string): MedicationTaskInstance {
  if (!isAsNeeded(dose)) return dose;
  const theirs = dose.events.filter(({ caregiver_id }) => caregiver_id !== me);
  const isNear = ({ timestamp }: MedicationEvent) =>
    theirs.some(
      (other) => Math.abs(Date.parse(timestamp) - Date.parse(other.timestamp)) < getStatedInterval(dose) / 2,
    );
  const own = getRecipientTasks(state, dose.care_recipient_id)
    .filter(isMedicationTaskInstance)
    .filter(({ medication_schedule_id }) => medication_schedule_id === dose.medication_schedule_id)
    .flatMap(({ events }) => events.filter((event) => event.caregiver_id === me && isNear(event)));
  return { ...dose, events: [...theirs, ...own] };
}

/** What the signed-in carer gave and, unknown to her, somebody else, too. */
function getDosesGivenTwice(state: RootState): MedicationTaskInstance[] {
  const me = getCurrentUser(state)?.id;
  const known = new Set(state.tasks.knownGivers);
  const isNews = (dose: MedicationTaskInstance) =>
    getGivers(dose).some(
      (record) =>
        record.caregiver_id &&
        record.caregiver_id !== me &&
        isUrgent(record) &&
        !known.has(giverKey(dose, record)),
    );
  const givenByOthers = Object.values(state.tasks.tasksByCareRecipient).flatMap(({ tasks }) =>
    tasks.filter(isMedicationTaskInstance).filter(isNews),
  );
  return enrichTasksWithEvents(state, givenByOthers)
    .filter(isMedicationTaskInstance)
    .map((dose) => withOwnDoses(state, dose, me))
    .filter((dose) => getGivers(dose).some(({ caregiver_id }) => caregiver_id === me));
}

function* tellOf(doses: readonly MedicationTaskInstance[]) {
  const zone = yield* select(getCurrentTimezone);
  const describeTime = (time: DateTime, index: number, times: DateTime[]) =>
    times[index - 1]?.hasSame(time, 'day') ? toTime(time) : writeDate(time, 'dateAndTime', i18n.language);
  const describe = (dose: MedicationTaskInstance) => {
    const times = getGivers(dose).map(({ timestamp }) => fromISOSetZone(timestamp, zone));
    return `${dose.product.full_name}: ${humanCaregiverNames(times.map(describeTime), i18n.language)}`;
  };
  yield* call(
    tellOfClient,
    doses[0]?.care_recipient_id,
    i18n.t('medication.given_twice.title'),
    [...doses.map(describe), '', i18n.t('medication.given_twice.help')],
    giversTold(doses.flatMap((dose) => getGivers(dose).map((record) => giverKey(dose, record)))),
  );
}

/** Without a signal nobody can keep two carers from giving the same dose: each is told as soon as her phone knows. */
export function* tellOfDosesGivenTwice() {
  yield* call(tellByClient, getDosesGivenTwice, tellOf);
}

/** What was given without a signal may have been given by a colleague meanwhile. */
export function* askAfterLateDoses({ events }: ActionOf<'EVENTS_COLLECTED'>) {
  const late = events.filter((event) => isMedicationObservation(event) && hasWaited(event));
  for (const clientId of new Set(late.map(({ care_recipient_id }) => care_recipient_id)))
    if (clientId) yield* put(getResidentTasks(clientId, true));
}
