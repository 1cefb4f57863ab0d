export type CarePlanState = Record<string, unknown>;
