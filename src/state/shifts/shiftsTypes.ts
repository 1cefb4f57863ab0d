import type { ScheduledShift, ShiftTime } from '@/domain/shifts';
import type { Download } from '../download';
import type { Refusal } from '../refusals';

/** A check-in or check-out made on this phone. */
export interface ShiftActual extends ShiftTime {
  id: string;
  /** The service did not take it. It is offered again, but the office may have to enter the time. */
  refusal?: RefusalOfTime;
  /** ISO 8601: when the service took it. */
  acceptedAt?: string;
  /** How many later lists knew nothing of it. After the first it is sent again, once. */
  timesMissed?: number;
}

export interface RefusalOfTime extends Refusal {
  /** Whose time it is; unknown for those of older versions of the app until the next refusal. */
  caregiverId?: string;
  agencyId?: string;
}

export interface KnownShift extends ScheduledShift {
  /** The service lists it no longer, but the carer works on it. */
  isTakenAway?: boolean;
}

export interface ShiftDay extends Download {
  /** In the order of the service. */
  shifts: KnownShift[];
}

export interface ShiftsState {
  /** By calendar day, "yyyy-MM-dd". */
  shiftsPerDay: Partial<Record<string, ShiftDay>>;
  /** Absent for today, whichever day that is. */
  selectedDate?: string;
  /** Not yet accepted by the service, the oldest first. */
  stagedActuals: ShiftActual[];
  /** Accepted, but not yet seen in a download: a strange network accepts everything. */
  sentActuals: ShiftActual[];
  /** Refused ones of carers who have logged out, or work for another agency just now. */
  actualsOfOthers: ShiftActual[];
}
