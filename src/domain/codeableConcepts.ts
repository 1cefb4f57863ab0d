/*
 * Turns a coded value into text to show, with a fixed phrase for whatever is missing.
 */
import { SNOMED_CT_SYSTEM } from './snomed';

export interface Coding {
  system?: string;
  code?: string;
  display?: string;
}

/** A coded value as health services exchange it. */
export interface CodeableConcept {
  text?: string | null;
  coding?: readonly Coding[] | null;
}

export function codeableConceptToString(
  { text, coding }: CodeableConcept,
  system = SNOMED_CT_SYSTEM,
): string {
  if (text) return text;
  const [first] = coding ?? [];
  if (!first) return 'Inexpressible concept';
  const ofSystem = coding?.find((one) => one.system === system);
  // A coding of the wanted system decides even without a display, so another system's term never
  // passes for its own.
  if (ofSystem) return ofSystem.display || 'Missing display value for coding system';
  return first.display || 'Missing coding display value';
}
