export const Covid19SymptomsScreen = {
  ItemSelection: 'Covid19Symptoms-ItemSelection',
  NoteTaking: 'Covid19Symptoms-NoteTaking',
} as const;

/** The answer that none of the symptoms applies; never held beside one. */
export const NONE = 'none';

export interface SymptomValues {
  /** In the order in which they were chosen. */
  symptoms: string[];
  note?: string;
}

export function toggleSymptom(symptoms: readonly string[], code: string): string[] {
  if (symptoms.includes(code)) return symptoms.filter((other) => other !== code);
  return code === NONE ? [NONE] : [...symptoms.filter((other) => other !== NONE), code];
}
