export type CareLogState = Record<string, unknown>;
