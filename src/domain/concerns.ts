import type { ValueOf } from '@/utils/ValueOf';

export const ConcernType = {
  accident: 'accident',
  incident: 'incident',
  skin_integrity: 'skin_integrity',
  medication: 'medication',
  other: 'other',
} as const;
export type ConcernType = ValueOf<typeof ConcernType>;

/** A concern that has not reached the office by then is called unsent: the carer may have to ring. */
export const longestSilenceInMs = 5_000;
