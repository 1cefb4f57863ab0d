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
  id?: string;
  event_type: string;
  timestamp: string;
  caregiver_id: string;
  [field: string]: unknown;
}

interface LogTask {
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
  caregivers?: LogPerson[];
  visit_events: LogEvent[];
  observations: LogEvent[];
  tasks: LogTask[];
  uncompleted_tasks?: LogTask[];
  medication_task_instances: MedicationTaskInstance[];
}
