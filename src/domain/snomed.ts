/** The coding system of clinical terms. */
export const SNOMED_CT_SYSTEM = 'http://snomed.info/sct';

/** How records name a clinical concept. */
export const snomedConceptUri = (code: string): string => `http://snomed.info/id/${code}`;
