/** A block of work that is no visit, as the shifts service lists it. */
export interface ScheduledShift {
  id: string;
  name: string;
  start: string;
  end: string;
  /** Whose shift it is. */
  caregiver_id: string;
  /** The office's. */
  note?: string | null;
  /** What the service knows of each carer's times. */
  actuals?: Partial<Record<string, { check_in?: string | null; check_out?: string | null }>> | null;
}

/** When a carer checked in to a shift, or out of it. */
export interface ShiftTime {
  shiftId: string;
  type: 'in' | 'out';
  timestamp: string;
}

/** For answers of the service: nothing for what is no shift. */
export function readShift(answer: unknown): ScheduledShift | undefined {
  const shift = answer as ScheduledShift | null | undefined;
  const isShift = typeof shift?.id === 'string' && typeof shift.caregiver_id === 'string';
  return isShift ? shift : undefined;
}

/** The times that the service has of those to whom the shifts belong. */
export const extractServerSideShiftActuals = (shifts: readonly ScheduledShift[]): ShiftTime[] =>
  shifts.flatMap(({ id: shiftId, caregiver_id, actuals }) => {
    const { check_in, check_out } = actuals?.[caregiver_id] ?? {};
    return [
      ...(check_in ? [{ shiftId, type: 'in' as const, timestamp: check_in }] : []),
      ...(check_out ? [{ shiftId, type: 'out' as const, timestamp: check_out }] : []),
    ];
  });
