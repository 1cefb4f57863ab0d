import { textFamilies } from '@/i18n/tables/en';

export const englishTexts: Record<string, string> = Object.assign(
  {},
  ...Object.values(textFamilies).map((texts) => texts()),
);
