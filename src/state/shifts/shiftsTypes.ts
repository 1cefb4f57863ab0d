export type ShiftsState = Record<string, unknown>;

export interface ShiftInProgress {
  id: string;
  name: string;
  start: string;
  end: string;
}
