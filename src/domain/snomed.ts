/** The coding system of clinical terms. */
export const SNOMED_CT_SYSTEM = 'http://snomed.info/sct';

/** How records name a clinical concept. */
export const snomedConceptUri = (code: string): string => `http://snomed.info/id/${code}`;

export class SnomedConcept {
  constructor(
    readonly id: string,
    readonly fully_specified_name: string,
    readonly preferred_term: string,
  ) {}
}
