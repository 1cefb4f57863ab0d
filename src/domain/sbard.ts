import { mayBeCorrected } from './corrections';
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

/** One handover of a visit. */
export interface Sbard {
  values: SbardValues;
  /** When anything in it was last changed. */
  writtenAt: string;
}

const hasWords = (text?: string) => !!text?.trim();

export const countSections = ({ values }: Sbard): number => Object.values(values).filter(hasWords).length;

/**
 * The handovers of a visit with what was written. After an hour a section that was empty completes the last one; whoever
 * writes something else in place of a text begins a new one. The same list when nothing was changed.
 */
export function withSbardSections(sbards: Sbard[], written: SbardValues, at: string): Sbard[] {
  const last = sbards.at(-1);
  if (!last) return [{ values: written, writtenAt: at }];
  const { values } = last;
  const changed = (Object.keys(written) as (keyof SbardValues)[]).filter(
    (key) => (written[key] ?? '') !== (values[key] ?? ''),
  );
  if (!changed.length) return sbards;
  const isRewritten = changed.some((key) => hasWords(values[key]) && hasWords(written[key]));
  return isRewritten && !mayBeCorrected(last.writtenAt, at)
    ? [...sbards, { values: written, writtenAt: at }]
    : [...sbards.slice(0, -1), { values: { ...values, ...written }, writtenAt: at }];
}
