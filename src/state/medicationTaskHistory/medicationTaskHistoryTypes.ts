export type MedicationTaskHistoryState = Record<string, unknown>;
