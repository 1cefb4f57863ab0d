export const MedicationTakenScreen = {
  RegularTakenSelection: 'MedicationTaken-RegularTakenSelection',
  NoteTaking: 'MedicationTaken-NoteTaking',
} as const;

export interface MedicationValues {
  regular_taken?: boolean;
  /** Only known from an earlier record. */
  additional_taken?: boolean;
  note?: string;
}
