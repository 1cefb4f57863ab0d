import type { ScheduledShift, ShiftTime } from '@/domain/shifts';
import type { Download } from '../download';

/** A check-in or check-out made on this phone. */
export interface ShiftActual extends ShiftTime {
  id: string;
  /** The service did not take it. It is offered again, but the office may have to enter the time. */
  isRefused?: boolean;
}

export interface ShiftDay extends Download {
  /** In the order of the service. */
  shifts: ScheduledShift[];
}

export interface ShiftsState {
  /** By calendar day, "yyyy-MM-dd". */
  shiftsPerDay: Partial<Record<string, ShiftDay>>;
  /** Absent for today, whichever day that is. */
  selectedDate?: string;
  /** Not yet accepted by the service, the oldest first. */
  stagedActuals: ShiftActual[];
  /** Accepted, but not yet seen in a download. */
  sentActuals: ShiftActual[];
}
