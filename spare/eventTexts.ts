/*
 * Turns recorded care events into short English texts: a value such as "37.0 ℃" and a title such
 * as "Water drink". Both start from the event's type: a switch handles the types whose text is put
 * together from several fields or words, and lookup tables handle the rest. Fields are read
 * through a loosely typed view, so what is absent leads to a shorter, fallback or empty text
 * rather than an exception. The remaining tables and functions word symptoms, concerns, inactivity
 * and the sections of a report.
 */
import { ConcernType } from '@/domain/concerns';
import { EventType } from '@/domain/eventTypes';
import { type ObservationGrouping, observationGroupingOrder } from '@/domain/observationGroupings';
import type { EventFieldName } from '@/domain/recordedEvents';
import { snomedConceptUri } from '@/domain/snomed';
import { writeNumber } from '@/i18n/language/writeNumber';
import texts from '@/i18n/tables/wellbeing_report/en';
import { capitalise } from '@/utils/capitalise';
import { formatDecimal } from '@/utils/formatDecimal';

/* What was recorded, in English whatever the app's language; only numbers are written as that has them. */

interface ObservationEvent {
  event_type: string;
}

/** Events of one type have their own fields, and services may leave any of them out. */
type Fields = Partial<Record<EventFieldName, string | number | null>>;
/**
 * Changes only the type and checks nothing at run time, so callers have to expect null, undefined,
 * and numbers that arrive as strings.
 */
const fieldsOf = (event: ObservationEvent) => event as unknown as Fields;

interface Measurement {
  field: EventFieldName;
  /**
   * Appended as it stands, so it brings its own space where one is wanted: 'ml' gives "250ml", '
   * ℃' gives "37.0 ℃".
   */
  unit: string;
  /** At least so many are shown where the record does not say how exactly was measured. */
  decimals?: number;
}

/**
 * For types whose value is a single number. A new one needs only an entry here; a type without an
 * entry gets an empty status, unless getStatusForEvent has a case for it.
 */
const measurements: Partial<Record<string, Measurement>> = {
  [EventType.fluid_intake_observation]: { field: 'consumed_volume_ml', unit: 'ml' },
  [EventType.weight_observation]: { field: 'weight_kg', unit: 'kg' },
  [EventType.heart_rate_observation]: { field: 'beats_per_minute', unit: ' beats/minute' },
  [EventType.blood_oxygen_saturation_observation]: { field: 'oxygen_saturation_percent', unit: '%' },
  [EventType.respiratory_rate_observation]: { field: 'breaths_per_minute', unit: ' breaths/minute' },
  [EventType.body_temperature_observation]: { field: 'temperature_degrees_celsius', unit: ' ℃', decimals: 1 },
  [EventType.exhaled_carbon_dioxide_observation]: { field: 'co2_partial_pressure_kpa', unit: ' kPa' },
  [EventType.blood_glucose_observation]: { field: 'glucose_mmol_per_litre', unit: ' mmol/litre' },
  [EventType.blood_ketones_observation]: { field: 'ketones_mmol_per_litre', unit: ' mmol/litre' },
  [EventType.urine_ketones_observation]: { field: 'ketones_mmol_per_litre', unit: ' mmol/litre' },
  [EventType.blood_coagulation_time_inr_observation]: { field: 'international_normalized_ratio', unit: '' },
};

/** The measured value, "37.0 ℃"; empty for what has none. */
export function getStatusForEvent(event: ObservationEvent): string {
  const fields = fieldsOf(event);
  switch (event.event_type) {
    case EventType.toilet_visit_recorded: {
      const count = fields.visit_count;
      // `== null` catches a missing field as well as null. A count of 1 gives "1 visit", 2 gives
      // "2 visits".
      return count == null ? '' : `${count} visit${Number(count) > 1 ? 's' : ''}`;
    }
    case EventType.blood_pressure_observation: {
      // 120 and 80 give "120/80 mmHg", 120 alone gives "120 mmHg", 80 alone gives "–/80 mmHg", and
      // neither gives an empty text.
      const { systolic_blood_pressure_mmhg: systolic, diastolic_blood_pressure_mmhg: diastolic } = fields;
      if (diastolic == null) return systolic == null ? '' : `${systolic} mmHg`;
      // A lower value alone would read as a dangerous upper one.
      return `${systolic ?? '–'}/${diastolic} mmHg`;
    }
  }
  const measurement = measurements[event.event_type];
  // Without a measurement for this type the value is undefined too. The check below compares with
  // null rather than testing for truth, so a measured 0 is still shown.
  const value = measurement && fields[measurement.field];
  if (!measurement || value == null) return '';
  const { decimals = 0, unit } = measurement;
  // The precision in the record goes before the table's decimals: 5.5 with a precision of 2
  // becomes "5.50". Without one, temperatures get at least one decimal, so 37 becomes "37.0" while
  // 38.05 keeps both of its own. The unit is added last, so writeNumber sees the number alone.
  return writeNumber(formatDecimal(Number(value), Number(fields.value_precision ?? decimals))) + unit;
}

/**
 * Titles that depend on the type alone, whatever the event's fields say.
 */
const titles: Partial<Record<string, string>> = {
  [EventType.general_observation]: '1 note',
  [EventType.mental_health_observation]: '1 note',
  [EventType.physical_health_observation]: '1 note',
  [EventType.regular_medication_taken]: 'Fully taken',
  [EventType.regular_medication_not_taken]: 'Not taken',
  [EventType.regular_medication_partially_taken]: 'Partially taken',
  [EventType.regular_medication_maybe_taken]: 'Maybe taken',
  [EventType.regular_medication_not_observed]: 'Not observed',
  [EventType.additional_medication_taken]: 'PRN taken',
  [EventType.no_medication_observation_received]: 'No record of administration',
  [EventType.stoma_bag_observation]: 'Stoma bag status added',
  [EventType.weight_observation]: 'Weight',
};

/**
 * Knows only the table above: for a heart rate it gives an empty text, while getTitleForEvent
 * gives "Heart rate".
 */
export const getTitleForEventType = (eventType: string): string => titles[eventType] ?? '';

/**
 * Looked up by getTitleForEvent before the other titles, so an entry here wins over one for the
 * same type there.
 */
const namesOfMeasurements: Partial<Record<string, string>> = {
  [EventType.heart_rate_observation]: 'Heart rate',
  [EventType.blood_pressure_observation]: 'Blood pressure',
  [EventType.blood_oxygen_saturation_observation]: 'Blood oxygen saturation',
  [EventType.respiratory_rate_observation]: 'Respiratory rate',
  [EventType.body_temperature_observation]: 'Body temperature',
  [EventType.exhaled_carbon_dioxide_observation]: 'Exhaled carbon dioxide',
  [EventType.blood_glucose_observation]: 'Blood glucose',
  [EventType.blood_ketones_observation]: 'Blood ketones',
  [EventType.urine_ketones_observation]: 'Urine ketones',
  [EventType.blood_coagulation_time_inr_observation]: 'International normalized ratio (INR)',
  [EventType.bowel_movement_observation_recorded]: 'Bowel Movement',
  [EventType.urination_observation_recorded]: 'Urination',
};

export function getTitleForEvent(event: ObservationEvent): string {
  const fields = fieldsOf(event);
  switch (event.event_type) {
    case EventType.fluid_intake_observation:
      // Water gives "Water drink"; without a fluid the second word stands alone, as "Drink".
      return sentence(fields.fluid, 'drink');
    case EventType.toilet_visit_recorded:
      return sentence(fields.visit_type);
    case EventType.catheter_observation:
      return `${fields.volume_ml ?? 0}ml observed in catheter bag`;
    case EventType.incontinence_pad_observation:
      return sentence(fields.pad_condition, 'incontinence pad observed');
    case EventType.mood_observation:
      return sentence(fields.mood);
    case EventType.food_intake_observation:
      return sentence(fields.meal);
    case EventType.concern_raised:
      // `||` passes over empty strings as well as missing ones. A description wins, so the
      // category "other" described as "Fall" reads "Fall"; without one, "skin_integrity" reads
      // "Skin integrity", and with neither it is "Concern raised".
      return String(
        fields.concern_category_description ||
          sentence(fields.concern_category || 'Concern raised').replace('_', ' '),
      );
    case EventType.covid_19_symptoms_observed:
      // Symptoms are a list, which the type Fields does not allow for, hence the separate cast.
      return `Symptoms: ${formatSymptomsToText((event as { symptoms?: string[] | null }).symptoms)}`;
  }
  return namesOfMeasurements[event.event_type] ?? getTitleForEventType(event.event_type);
}

/**
 * Leaves out empty and missing words before joining, so that no stray space remains; with no words
 * left the result rests on capitalise of an empty text.
 */
const sentence = (...words: (string | number | null | undefined)[]) =>
  capitalise(words.filter(Boolean).join(' '));

export const Covid19SymptomMap: Readonly<Partial<Record<string, string>>> = {
  [snomedConceptUri('386661006')]: 'Fever',
  [snomedConceptUri('11833005')]: 'Dry cough',
  [snomedConceptUri('267036007')]: 'Shortness of breath',
  [snomedConceptUri('82991003')]: 'Aches and pains',
  [snomedConceptUri('162397003')]: 'Sore throat',
  [snomedConceptUri('224960004')]: 'Tiredness',
  [snomedConceptUri('44169009')]: 'Loss of sense of smell',
  [snomedConceptUri('36955009')]: 'Loss of taste',
};

/** "Fever, dry cough and loss of taste". */
export function formatSymptomsToText(symptoms?: readonly string[] | null): string {
  // Null, undefined and an empty list all leave `first` undefined, which gives "None". An unknown
  // URI keeps its place in the sentence instead of being dropped.
  const [first, ...others] = (symptoms ?? []).map((uri) => Covid19SymptomMap[uri] ?? 'Unknown symptom');
  if (!first) return 'None';
  // Takes the last name out of `others`, so that it is not repeated before the "and". With one
  // symptom there is nothing to take, and that name is returned alone.
  const last = others.pop();
  if (!last) return first;
  // Only the first name keeps its capital: Fever, Dry cough and Loss of taste become "Fever, dry
  // cough" and then " and loss of taste". With two names the middle is empty and no comma appears.
  return `${[first, ...others.map((name) => name.toLowerCase())].join(', ')} and ${last.toLowerCase()}`;
}

/** @public */
export const ConcernTypeTitle: Readonly<Record<ConcernType, string>> = {
  accident: 'Accident',
  incident: 'Incident',
  skin_integrity: 'Skin integrity',
  medication: 'Medication',
  other: 'Other',
};

/**
 * Both kinds of "other" read the same, so the text cannot be turned back into its code.
 */
const inactivityReasons: Partial<Record<string, string>> = {
  deceased: 'Deceased',
  left_service: 'Left service',
  admitted_to_hospital: 'Hospitalised',
  on_holiday: 'On holiday',
  respite: 'Respite',
  permanent_other: 'Other',
  temporary_other: 'Other',
};

/** @public */
export function describeReasonForInactivity(recipient: {
  is_activated?: boolean;
  inactivity_reason?: string | null;
}): string | null {
  // An activated person has no reason, even if the record still holds one. A missing is_activated
  // counts as not activated.
  if (recipient.is_activated || !recipient.inactivity_reason) return null;
  // A reason that the table does not know is shown as its raw code rather than hidden.
  return inactivityReasons[recipient.inactivity_reason] ?? recipient.inactivity_reason;
}

/**
 * The sections of a wellbeing report.
 * @public
 */
export const ObservationLabels = Object.fromEntries(
  observationGroupingOrder.map((grouping) => [grouping, texts[`wellbeing_report.section_name.${grouping}`]]),
) as Readonly<Record<ObservationGrouping, string>>;

/** @public */
export const ObservationsEmptyStateDescriptions: Readonly<Partial<Record<ObservationGrouping, string>>> = {
  general: 'Nothing added',
  concern_raised: 'None reported',
  food_intake: 'Nothing eaten',
  fluid_intake: 'No drinks added',
  mood: 'Not updated',
  medication_taken: 'None taken',
  toilet_visit_recorded: 'Not reported',
  weight: 'Not measured',
  mental_health: 'Not reported',
  physical_health: 'Not reported',
  vital_signs: 'None reported',
  blood_tests: 'None reported',
  urine_tests: 'None reported',
  seizures: 'None reported',
};
