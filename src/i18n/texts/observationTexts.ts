import type { ObservationGrouping } from '@/domain/observationGroupings';
import type { EventFieldName } from '@/domain/recordedEvents';
import { snomedConceptUri } from '@/domain/snomed';
import { i18n, type TranslationKey } from '@/i18n/i18n';
import { capitalise } from '@/utils/capitalise';
import { inSentence } from './inSentence';
import { textOrElse } from './textOrElse';

/* What was recorded, in the app's language. */

type Fields<Name extends EventFieldName, Value> = { [Field in Name]?: Value };

type TextField =
  'note' | 'reason' | 'medication_failure_reason' | 'concern_category' | 'concern_category_description';
type ChoiceField = 'visit_type' | 'pad_condition' | 'mood' | 'meal';

/** Any kind of record. The services may leave out each field, or know values that the app doesn't. */
export interface ReportedEvent
  extends
    Fields<TextField, string | null>,
    Fields<ChoiceField, string>,
    Fields<'volume_ml', number>,
    Fields<'symptoms', readonly string[] | null> {
  event_type: string;
}

/** The name of a record's value; one that this app is too old to know stands for itself. */
export const nameOfValue = (keyStart: string, value = '', keyEnd = ''): string =>
  textOrElse(`${keyStart}.${value}${keyEnd}`, capitalise(value.replaceAll('_', ' ')));

/** Why a task was not done. */
export const nameOfReason = (reason?: string | null) => nameOfValue('tasks.essential.outcome', reason ?? '');

export const nameOfMeal = (meal?: string) => nameOfValue('wellbeing_report.food', meal?.toLowerCase());

export function titleOfConcern({
  concern_category_description: description,
  concern_category,
}: ReportedEvent) {
  const category = concern_category || i18n.t('wellbeing_report.report_section.concern_raised');
  return description || capitalise(category).replace('_', ' ');
}

/** "Reason: Nausea and vomiting", as the carer who chose it read it; a reason that this app is too old to know stands for itself. */
export function getReasonForEvent({
  reason,
  medication_failure_reason,
}: Pick<ReportedEvent, 'reason' | 'medication_failure_reason'>): string | undefined {
  const value = reason || medication_failure_reason;
  if (!value) return undefined;
  const words = value
    .replace(/([a-z])([A-Z])/g, '$1 $2')
    .toLowerCase()
    .split(/[\s_-]+/)
    .filter(Boolean);
  const choice = reason ? 'not_observed' : 'not_administered';
  return i18n.t('report_details.reason', {
    reason: textOrElse(`medication.${choice}.reason_${words.join('_')}`, capitalise(words.join(' '))),
  });
}

export const noteForEvent = ({ note }: Pick<ReportedEvent, 'note'>): string => note || '';

const symptoms: readonly (readonly [code: string, key: TranslationKey])[] = [
  ['386661006', 'wellbeing_report.covid_19_symptoms.fever'],
  ['11833005', 'wellbeing_report.covid_19_symptoms.dry_cough'],
  ['267036007', 'wellbeing_report.covid_19_symptoms.shortness_of_breath'],
  ['82991003', 'wellbeing_report.covid_19_symptoms.aches_pains'],
  ['162397003', 'wellbeing_report.covid_19_symptoms.sore_throat'],
  ['224960004', 'wellbeing_report.covid_19_symptoms.tiredness'],
  ['44169009', 'wellbeing_report.covid_19_symptoms.loss_of_smell'],
  ['36955009', 'wellbeing_report.covid_19_symptoms.loss_of_taste'],
];

/** The names of the symptoms by the concepts that records hold, in the order in which carers are asked. */
export const getCovid19SymptomMap = (): Map<string, string> =>
  new Map(symptoms.map(([code, key]) => [snomedConceptUri(code), i18n.t(key)]));

/** "Fever, dry cough and loss of taste". */
export function formatSymptomsToText(uris?: readonly string[] | null): string {
  if (!uris?.length) return i18n.t('global.none');
  const names = getCovid19SymptomMap();
  const [first = '', ...others] = uris.map((uri) => names.get(uri) ?? '');
  const last = others.pop();
  if (last === undefined) return first;
  return i18n.t('wellbeing_report.covid_19_symptoms.concatenated_symptoms', {
    firstSymptoms: [first, ...others.map(inSentence)].join(', '),
    lastSymptom: inSentence(last),
  });
}

export const nameForSection = (grouping: ObservationGrouping): string =>
  i18n.t(`wellbeing_report.section_name.${grouping}`);
