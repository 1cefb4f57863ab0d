/*
 * Merges what both sets of families return; on equal keys the later text wins.
 */
import { firstFamilies } from '@/i18n/tables/en';
import { pageFamilies } from '@/i18n/tables/enOfPages';

export const englishTexts: Record<string, string> = Object.assign(
  {},
  ...Object.values({ ...firstFamilies, ...pageFamilies }).map((texts) => texts()),
);
