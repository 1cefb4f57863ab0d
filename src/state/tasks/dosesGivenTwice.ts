/*
 * Finds doses that both the signed-in carer and somebody else have recorded, and tells her of
 * them. The selector compares the givers in the store with those she has read about; tellByClient
 * gets it together with the texts, and reading marks the givers, so that they are no news the next
 * time. The last saga brings in such news: once records that had waited are collected, it
 * downloads the tasks of their clients again.
 */
import type { DateTime } from 'luxon';
import { put, select } from 'typed-redux-saga';
import { getGivers, giverKey } from '@/domain/decidingRecord';
import { isAsNeeded } from '@/domain/medication';
import { isMedicationObservation } from '@/domain/taskEvents';
import type { MedicationEvent, MedicationTaskInstance } from '@/domain/taskInstances';
import { isMedicationTaskInstance } from '@/domain/tasks';
import { i18n } from '@/i18n/i18n';
import { labelled } from '@/i18n/texts/labelled';
import { fromISOSetZone, toTime } from '@/i18n/times/dates';
import { humanCaregiverNames } from '@/i18n/times/formats';
import { writeDate } from '@/i18n/times/writeDate';
import { msPerDay } from '@/utils/timeUnits';
import type { ActionOf } from '../actionOf';
import { hasWaited } from '../eventSender/eventSenderTypes';
import { tellByClient } from '../popup/popupSteps';
import type { RootState } from '../rootState';
import { getCurrentTimezone, getCurrentUser } from '../user/userSelectors';
import { getResidentTasks, giversTold } from './tasksActions';
import { enrichTasksWithEvents } from './tasksSelectors';

/** Later the office knows, and nobody could do anything. */
const msUrgent = 2 * msPerDay;

const isUrgent = ({ timestamp }: MedicationEvent) => Date.now() - Date.parse(timestamp) < msUrgent;

/** What the signed-in carer gave and, unknown to her, somebody else, too. */
function getDosesGivenTwice(state: RootState): MedicationTaskInstance[] {
  const me = getCurrentUser(state)?.id;
  const known = new Set(state.tasks.knownGivers);
  // News is a record of another carer, less than two days old, whose key is not among the known
  // givers. Records that name no carer are passed over.
  const isNews = (dose: MedicationTaskInstance) =>
    getGivers(dose).some(
      (record) =>
        record.caregiver_id &&
        record.caregiver_id !== me &&
        isUrgent(record) &&
        !known.has(giverKey(dose, record)),
    );
  // Doses taken as needed are left out: a second one is a dose of its own, not the same one given
  // twice.
  const givenByOthers = Object.values(state.tasks.tasksByCareRecipient).flatMap(({ tasks }) =>
    tasks.filter(isMedicationTaskInstance).filter((dose) => !isAsNeeded(dose) && isNews(dose)),
  );
  // Records kept elsewhere in the state are merged in only now, for the few doses with news. Her
  // own may be among them before a download holds it.
  return enrichTasksWithEvents(state, givenByOthers)
    .filter(isMedicationTaskInstance)
    .filter((dose) => getGivers(dose).some(({ caregiver_id }) => caregiver_id === me));
}

/** Without a signal nobody can keep two carers from giving the same dose: each is told as soon as her phone knows. */
export function* tellOfDosesGivenTwice() {
  const zone = yield* select(getCurrentTimezone);
  // The date is written for the first time and again when the day changes: 08:00 and 08:03 give
  // "12 May, 08:00 and 08:03".
  const describeTime = (time: DateTime, index: number, times: DateTime[]) =>
    times[index - 1]?.hasSame(time, 'day') ? toTime(time) : writeDate(time, 'dateAndTime', i18n.language);
  yield* tellByClient<MedicationTaskInstance>({
    getNews: getDosesGivenTwice,
    title: 'medication.given_twice.title',
    describe(dose) {
      const times = getGivers(dose).map(({ timestamp }) => fromISOSetZone(timestamp, zone));
      return labelled(dose.product.full_name, humanCaregiverNames(times.map(describeTime), i18n.language));
    },
    help: 'medication.given_twice.help',
    // Marks all givers of the doses told, her own record included; somebody who is added later has
    // a new key and is told of.
    read: (doses) =>
      giversTold(doses.flatMap((dose) => getGivers(dose).map((record) => giverKey(dose, record)))),
  });
}

/** What was given without a signal may have been given by a colleague meanwhile. */
export function* askAfterLateDoses({ events }: ActionOf<'EVENTS_COLLECTED'>) {
  const late = events.filter((event) => isMedicationObservation(event) && hasWaited(event));
  // The set makes it one download for each client, however many doses were late.
  for (const clientId of new Set(late.map(({ care_recipient_id }) => care_recipient_id)))
    if (clientId) yield* put(getResidentTasks(clientId, true));
}
