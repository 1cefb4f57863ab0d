import type { EventFields } from './recordedEvents';

/** What a carer hands over: situation, background, assessment, recommendation and decision. */
export type SbardValues = EventFields['sbard_concern_raised'];

export const SbardFormKeys = {
  situation: 'situation',
  background: 'background',
  assessment: 'assessment',
  recommendation: 'recommendation',
  decision: 'decision',
} as const satisfies Record<string, keyof SbardValues>;
