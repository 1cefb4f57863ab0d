import { isRecord } from '@/utils/isObject';
import { recordsOf } from '@/utils/recordsOf';
import { EventType } from './eventTypes';
import type { MedicationTaskInstance } from './taskInstances';

/** A client or a carer, as a report names them. */
export interface LogPerson {
  id: string;
  firstname: string;
  lastname: string;
  image_url?: string | null;
  role?: string;
}

interface LogEvent {
  id: string;
  event_type: string;
  timestamp: string;
  caregiver_id: string;
  [field: string]: unknown;
}

/** A check-in or check-out, its time corrected by the office or not, or the end of the visit. */
export interface LogVisitEvent {
  event_type: string;
  timestamp: string;
  caregiver_id: string;
  check_in_timestamp?: string | null;
  check_out_timestamp?: string | null;
}

export interface LogTask {
  id: string;
  caregiver_id: string;
  task_definition_description?: string | null;
  task_schedule_note?: string | null;
  note?: string | null;
  /** Why it was not done. */
  reason?: string | null;
}

/** One entry of the care log; only a "visit_report" shows anything. */
export interface CareLogItem {
  id: string;
  event_type: string;
  timestamp: string;
  visit_id: string;
  care_recipient: LogPerson;
  caregivers: LogPerson[];
  visit_events: LogVisitEvent[];
  observations: LogEvent[];
  tasks: LogTask[];
  uncompleted_tasks: LogTask[];
  medication_task_instances: MedicationTaskInstance[];
}

/** A service may write what was left out as null. */
const withoutNulls = (event: LogEvent) =>
  Object.fromEntries(Object.entries(event).filter(([, value]) => value !== null)) as LogEvent;

/** For answers of the services: what a report lacks is empty, so that one odd report takes no list away. */
export const readCareLogItems = (answer: readonly object[]): CareLogItem[] =>
  (answer as Partial<CareLogItem>[]).map((item) => ({
    ...(item as CareLogItem),
    care_recipient: isRecord(item.care_recipient)
      ? (item.care_recipient as unknown as LogPerson)
      : { id: '', firstname: '', lastname: '' },
    caregivers: recordsOf(item.caregivers),
    visit_events: recordsOf(item.visit_events),
    observations: recordsOf<LogEvent>(item.observations).map(withoutNulls),
    tasks: recordsOf(item.tasks),
    uncompleted_tasks: recordsOf(item.uncompleted_tasks),
    medication_task_instances: recordsOf(item.medication_task_instances),
  }));

/** "Only admin users will see this concern": anybody else reads only those that they raised. */
export const withoutPrivateConcernsOfOthers =
  (readerId: string | undefined) =>
  (item: CareLogItem): CareLogItem => ({
    ...item,
    observations: item.observations.filter(
      ({ event_type, privacy, caregiver_id }) =>
        event_type !== EventType.concern_raised || privacy !== 'private' || caregiver_id === readerId,
    ),
  });

export const isVisitReportLogItem = ({ event_type }: CareLogItem): boolean => event_type === 'visit_report';
