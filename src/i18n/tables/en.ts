import commonTexts from './common/en';
import globalTexts from './global/en';
import loginTexts from './login/en';
import multiVisitCheckInTexts from './multi_visit_check_in/en';
import spokenTexts from './spoken/en';
import switchAgencyTexts from './switch_agency/en';
import visitStartTexts from './visit_start/en';
import type { pageFamilies } from './enOfPages';

/** What the sign-in may need, by the first word of the keys. Those of all other words are common. */
export const firstFamilies = {
  common: () => commonTexts,
  global: () => globalTexts,
  login: () => loginTexts,
  multi_visit_check_in: () => multiVisitCheckInTexts,
  spoken: () => spokenTexts,
  switch_agency: () => switchAgencyTexts,
  visit_start: () => visitStartTexts,
};

type Families = typeof firstFamilies & typeof pageFamilies;
export type TranslationKey = { [Name in keyof Families]: keyof ReturnType<Families[Name]> }[keyof Families];

const families = new Map<string, () => Record<string, string>>(Object.entries(firstFamilies));

/** The pages behind the sign-in bring their texts along. */
export function addFamilies(more: typeof pageFamilies) {
  for (const [word, texts] of Object.entries(more)) families.set(word, texts);
}

/** A family's file runs when one of its texts is first needed. */
export function englishText(key: string): string | undefined {
  const [word = ''] = key.split('.', 1);
  const texts = families.get(word) ?? firstFamilies.common;
  return (texts() as Record<string, string>)[key];
}
