import { EventType } from '@/domain/eventTypes';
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
const nameOf = (keyStart: string, value = '', keyEnd = ''): string =>
  textOrElse(`${keyStart}.${value}${keyEnd}`, capitalise(value.replaceAll('_', ' ')));

const titleKeys: Partial<Record<string, TranslationKey>> = {
  [EventType.general_observation]: 'wellbeing_report.report_section.one_note',
  [EventType.regular_medication_taken]: 'medication.medication_card.fully_taken',
  [EventType.regular_medication_not_taken]: 'medication.medication_card.not_taken',
  [EventType.regular_medication_partially_taken]: 'medication.medication_card.partially_taken',
  [EventType.regular_medication_maybe_taken]: 'medication.medication_card.maybe_taken',
  [EventType.regular_medication_not_observed]: 'medication.medication_card.not_observed',
  [EventType.additional_medication_taken]: 'medication.medication_card.prn_taken',
  [EventType.no_medication_observation_received]: 'medication.medication_card.no_record_of_administration',
  [EventType.stoma_bag_observation]: 'wellbeing_report.stoma_bag.status_added',
  [EventType.weight_observation]: 'wellbeing_report.section_name.weight',
  [EventType.heart_rate_observation]: 'wellbeing_report.vital_signs.heart_rate_observation',
  [EventType.blood_pressure_observation]: 'wellbeing_report.vital_signs.blood_pressure_observation',
  [EventType.body_temperature_observation]: 'wellbeing_report.vital_signs.body_temperature_observation',
  [EventType.blood_oxygen_saturation_observation]:
    'wellbeing_report.vital_signs.blood_oxygen_saturation_observation',
  [EventType.exhaled_carbon_dioxide_observation]:
    'wellbeing_report.vital_signs.exhaled_carbon_dioxide_observation',
  [EventType.respiratory_rate_observation]: 'wellbeing_report.vital_signs.respiratory_rate_observation',
  [EventType.blood_glucose_observation]: 'wellbeing_report.blood_tests.blood_glucose_observation',
  [EventType.blood_ketones_observation]: 'wellbeing_report.blood_tests.blood_ketones_observation',
  [EventType.blood_coagulation_time_inr_observation]:
    'wellbeing_report.blood_tests.blood_coagulation_time_inr_observation',
  [EventType.urine_ketones_observation]: 'wellbeing_report.urine_tests.urine_ketones_observation',
};

/** Empty for what is named by its values, or not at all. */
export function getTitleForEventType(eventType: string): string {
  const key = titleKeys[eventType];
  return key ? i18n.t(key) : '';
}

export function getTitleForEvent(event: ReportedEvent): string {
  switch (event.event_type) {
    case EventType.toilet_visit_recorded:
      return nameOf('wellbeing_report.report_section', event.visit_type);
    case EventType.catheter_observation:
      return i18n.t('wellbeing_report.toilet_visit_quantity.catheter_bag_volume', {
        volume: event.volume_ml ?? '– ',
      });
    case EventType.incontinence_pad_observation:
      return nameOf('wellbeing_report.incontinence_pad', event.pad_condition, '_observed');
    case EventType.mood_observation:
      return nameOf('wellbeing_report.mood', event.mood);
    case EventType.food_intake_observation:
      return nameOfMeal(event.meal);
    case EventType.concern_raised:
      return titleOfConcern(event);
    case EventType.covid_19_symptoms_observed:
      return i18n.t('wellbeing_report.covid_19_symptoms.symptoms_observed', {
        symptoms: formatSymptomsToText(event.symptoms),
      });
    default:
      return getTitleForEventType(event.event_type);
  }
}

/** Why a task was not done. */
export const nameOfReason = (reason?: string | null) => nameOf('tasks.essential.outcome', reason ?? '');

export const nameOfMeal = (meal?: string) => nameOf('wellbeing_report.food', meal?.toLowerCase());

function titleOfConcern({ concern_category_description: description, concern_category }: ReportedEvent) {
  const category = concern_category || i18n.t('wellbeing_report.report_section.concern_raised');
  return description || capitalise(category).replace('_', ' ');
}

const vitalSigns: readonly string[] = [
  EventType.body_temperature_observation,
  EventType.blood_oxygen_saturation_observation,
  EventType.heart_rate_observation,
  EventType.blood_pressure_observation,
  EventType.respiratory_rate_observation,
  EventType.exhaled_carbon_dioxide_observation,
];

/** "Heart rate observation recorded"; empty for what is no vital sign. */
export const getVitalSignEventTitle = ({ event_type }: ReportedEvent): string =>
  vitalSigns.includes(event_type)
    ? i18n.t(`wellbeing_report.${event_type}.recorded_title` as TranslationKey)
    : '';

/** "Reason: Nausea and vomiting", in English whatever the app's language. */
export function getReasonForEvent({
  reason,
  medication_failure_reason,
}: Pick<ReportedEvent, 'reason' | 'medication_failure_reason'>): string | undefined {
  const value = reason || medication_failure_reason;
  if (!value) return undefined;
  const words = value.replace(/([a-z])([A-Z])/g, '$1 $2').split(/[\s_-]+/);
  return `Reason: ${capitalise(words.filter(Boolean).join(' ').toLowerCase())}`;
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
