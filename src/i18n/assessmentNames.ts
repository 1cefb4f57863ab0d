import { i18n, type TranslationKey } from './i18n';

/** The text of a key that is put together from a service's value, or the given one when no language has it. */
export const textOrElse = (key: string, otherwise: string) =>
  i18n.exists(key) ? i18n.t(key as TranslationKey) : otherwise;

/** The services' own name stands for a kind of assessment that this app is too old to know. */
export const getAssessmentName = ({ type, name = '' }: { type: string; name?: string }): string =>
  textOrElse(`assessments.assessment_name.${type}`, name);
