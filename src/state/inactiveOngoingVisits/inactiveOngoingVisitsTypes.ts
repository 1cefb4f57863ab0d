import type { OngoingVisit } from '../visit/visitTypes';

/** Started visits that the carer will go on with, by visit id. */
export type InactiveOngoingVisitsState = Record<string, OngoingVisit>;
