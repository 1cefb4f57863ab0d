/*
 * Keeps what is known of each kind of record in one table, and answers questions about an event by
 * looking up its kind. The kinds that carers record and those that only arrive in reports are
 * merged into one map, which kindOf reads by event_type; an unknown type yields an empty or
 * undefined answer instead of an error. The functions for the carer's own lists read the table of
 * recorded kinds directly and so accept only an ObservationType. Since the table is built while
 * the module loads, it holds keys and functions, and texts are translated when asked for.
 */
import type { EventFieldName, ObservationType, RecordedEvent } from '@/domain/recordedEvents';
import { i18n, type TranslationKey } from '@/i18n/i18n';
import { writeNumber } from '@/i18n/language/writeNumber';
import {
  formatSymptomsToText,
  nameOfMeal,
  nameOfValue,
  titleOfConcern,
  type ReportedEvent,
} from '@/i18n/texts/observationTexts';
import { readLength } from '@/i18n/times/dates';
import { readableDateStringWithTime } from '@/i18n/times/agencyTimes';
import { formatDecimal } from '@/utils/formatDecimal';
import { observationIcons, type ObservationIconName } from './observationIcons';

/** Any kind of record, with what its icon may depend on. */
export interface IconEvent {
  /**
   * A plain string rather than an ObservationType, so that kinds outside the table can be asked
   * about too.
   */
  event_type: string;
  /**
   * Matched in capitals, as HIGH, MEDIUM or LOW; another spelling gives no icon.
   */
  severity?: string;
  mood?: string;
  fluid?: string;
  visit_type?: string;
  pad_condition?: string;
  meal?: string;
  /** Only in records of older versions. */
  trend?: string;
  metric?: string | null;
}

/**
 * A fixed name, or a function where the values of the record decide. Undefined means that no icon
 * is shown.
 */
type Icon = ObservationIconName | ((event: IconEvent) => ObservationIconName | undefined);
/**
 * A key is translated at each lookup; a function returns the finished text itself.
 */
type Title = TranslationKey | ((event: ReportedEvent) => string);

/** Where the care log shows what has no entry among the others. */
type Place = 'in its assessment' | 'in a section of its own';

/** What the app knows of one kind of record. */
interface Kind<Type extends ObservationType> {
  /** Nothing for a record whose values say too little. */
  icon: Icon;
  /** Of one record in a report; nothing where its note says all. */
  title: Title | null;
  /** The measured value; empty for a record without one. The services may leave out any field. */
  value?(event: ReportedEvent): string;
  /** In the report's line of its section, where it is the only record. */
  recorded?: TranslationKey;
  /** In the list in which the carer looks over a section: its name, and what stands below where that isn't the value. */
  listed: { name: TranslationKey; summary?(event: RecordedEvent<Type>): string } | null;
  /** What product analytics counts it as. */
  counter: string | null;
  /**
   * Left out for kinds that are listed among the others.
   */
  place?: Place;
}

/**
 * Makes an icon function that looks up the value of one field. For mood, sad gives the sad face; a
 * missing, null or unlisted value gives undefined and so no icon.
 */
const by =
  (field: keyof IconEvent, names: Partial<Record<string, ObservationIconName>>) => (event: IconEvent) =>
    names[event[field] ?? ''];

/**
 * The checks run from the special to the general. Only skin and pain have a worsening icon here:
 * deteriorating with confusion passes both checks and ends at newIssuespain. A record without a
 * trend, or with an unknown one, gets physical.
 */
function iconOfPhysicalHealth({ trend, metric }: IconEvent): ObservationIconName {
  if (trend === 'new') return metric === 'skin' ? 'newIssuesskin' : 'newIssuespain';
  if (trend === 'deteriorating' && metric === 'pain') return 'issuesExacerbatedpain';
  if (trend === 'deteriorating' && metric === 'skin') return 'issuesExacerbatedskin';
  return trend && ['deteriorating', 'unchanged', 'improving'].includes(trend) ? 'newIssuespain' : 'physical';
}

/**
 * Covers these four metrics only; another one gives no icon. A record without a metric does not
 * get here, as its entry in the table handles that first.
 */
const iconOfMentalHealth = by('metric', {
  anxiety: 'anxiety',
  confusion: 'confusion',
  hallucination: 'hallucination',
  memory: 'memory',
});

/**
 * The cast allows a read by field name that the event's own type may not offer. A field that was
 * left out comes back as undefined, so callers compare with == null to catch both forms of
 * absence.
 */
const fieldOf = (event: ReportedEvent, name: EventFieldName) =>
  (event as Partial<Record<EventFieldName, number | string | null>>)[name];

/**
 * A function, so that the unit is in the language of the moment of display and not of loading. The
 * leading space belongs to it, because measured joins number and unit without one.
 */
const mmolPerLitre = () => ` ${i18n.t('wellbeing_report.units.mmol_per_litre')}`;

/** At least so many decimals are shown where the record does not say how exactly was measured. */
const measured =
  (field: EventFieldName, unit: string | (() => string), decimals = 0) =>
  (event: ReportedEvent) => {
    const value = fieldOf(event, field);
    // The record's own precision wins; the kind's default steps in when it is null or missing. For
    // a temperature of 37 either way gives 37.0 when the precision is 1.
    const precision = Number(fieldOf(event, 'value_precision') ?? decimals);
    // Only an absent value is empty; 0 is a reading and is written out. The decimals are settled
    // first, then writeNumber puts the number into the carer's language, so 36.9 reads 36,9 in
    // German.
    return value == null
      ? ''
      : writeNumber(formatDecimal(Number(value), precision)) + (typeof unit === 'string' ? unit : unit());
  };

/**
 * For whole counts whose unit is part of the translated sentence, such as "72 beats/minute".
 */
const counted = (field: EventFieldName, key: TranslationKey) => (event: ReportedEvent) => {
  const number = fieldOf(event, field);
  // The text shows number, while count is the name by which i18next picks the plural form and has
  // to be numeric. A count of 0 still gives a text.
  return number == null ? '' : i18n.t(key, { number, count: Number(number) });
};

/**
 * Goes through four cases: 120 and 80 give "120/80 mmHg", 120 alone "120 mmHg", 80 alone "–/80
 * mmHg", and neither an empty string.
 */
function bloodPressure(event: ReportedEvent) {
  const systolic = fieldOf(event, 'systolic_blood_pressure_mmhg');
  const diastolic = fieldOf(event, 'diastolic_blood_pressure_mmhg');
  if (diastolic == null) return systolic == null ? '' : `${systolic} mmHg`;
  // A lower value alone would read as a dangerous upper one.
  return `${systolic ?? '–'}/${diastolic} mmHg`;
}

/**
 * Gives the start on one line and the length on a second one.
 */
function describeSeizure({ started_at, duration }: RecordedEvent<'seizure_observation'>) {
  // Falsy for a duration of zero, in which case the second line is left out rather than saying
  // that it lasted no time.
  const length = readLength(duration);
  return [
    i18n.t('wellbeing_report.seizures.started', { time: readableDateStringWithTime(started_at) }),
    ...(length ? [i18n.t('wellbeing_report.seizures.lasted', { ...length.toObject() })] : []),
  ].join('\n');
}

/**
 * Ties each entry to the record type of its own kind, so a summary function sees that kind's
 * fields, and makes a kind without an entry a compile error.
 */
type Kinds = { [Type in ObservationType]: Kind<Type> };

/** Every kind that carers record. */
const recordedKinds = {
  general_observation: {
    icon: 'note',
    title: 'wellbeing_report.report_section.one_note',
    listed: { name: 'wellbeing_report.event_selection.general_observation' },
    counter: 'general_notes',
  },
  physical_health_observation: {
    icon: iconOfPhysicalHealth,
    title: null,
    listed: { name: 'wellbeing_report.event_selection.physical_health_observation' },
    counter: 'physical_health',
  },
  mental_health_observation: {
    // Without a metric the general head is shown. An unlisted metric is not caught here and gives
    // no icon.
    icon: (event) => (event.metric ? iconOfMentalHealth(event) : 'cognitive'),
    title: null,
    listed: { name: 'wellbeing_report.event_selection.mental_health_observation' },
    counter: 'mental_health',
  },
  mood_observation: {
    icon: by('mood', { happy: 'happy', okay: 'okay', bored: 'bored', sad: 'sad' }),
    // Reads from a report, where mood may be missing; the summary below gets a record of the
    // carer's own.
    title: ({ mood }) => nameOfValue('wellbeing_report.mood', mood),
    listed: {
      name: 'wellbeing_report.event_selection.mood_observation',
      summary: ({ mood }) => i18n.t(`wellbeing_report.mood.${mood}`),
    },
    counter: 'mood',
  },

  heart_rate_observation: {
    icon: 'pulse_rate',
    title: 'wellbeing_report.vital_signs.heart_rate_observation',
    value: counted('beats_per_minute', 'wellbeing_report.heart_rate'),
    recorded: 'wellbeing_report.heart_rate_observation.recorded_title',
    listed: { name: 'wellbeing_report.event_selection.heart_rate_observation' },
    counter: 'heart_rate',
  },
  blood_pressure_observation: {
    icon: 'blood_pressure',
    title: 'wellbeing_report.vital_signs.blood_pressure_observation',
    value: bloodPressure,
    recorded: 'wellbeing_report.blood_pressure_observation.recorded_title',
    listed: { name: 'wellbeing_report.event_selection.blood_pressure_observation' },
    counter: 'blood_pressure',
  },
  body_temperature_observation: {
    icon: 'temperature',
    title: 'wellbeing_report.vital_signs.body_temperature_observation',
    value: measured('temperature_degrees_celsius', ' ℃', 1),
    recorded: 'wellbeing_report.body_temperature_observation.recorded_title',
    listed: { name: 'wellbeing_report.event_selection.body_temperature_observation' },
    counter: 'body_temperature',
  },
  respiratory_rate_observation: {
    icon: 'respiration_rate',
    title: 'wellbeing_report.vital_signs.respiratory_rate_observation',
    value: counted('breaths_per_minute', 'wellbeing_report.respiratory_rate'),
    recorded: 'wellbeing_report.respiratory_rate_observation.recorded_title',
    listed: { name: 'wellbeing_report.event_selection.respiratory_rate_observation' },
    counter: 'respiratory_rate',
  },
  blood_oxygen_saturation_observation: {
    icon: 'oxygen_saturation',
    title: 'wellbeing_report.vital_signs.blood_oxygen_saturation_observation',
    value: measured('oxygen_saturation_percent', '%'),
    recorded: 'wellbeing_report.blood_oxygen_saturation_observation.recorded_title',
    listed: { name: 'wellbeing_report.event_selection.blood_oxygen_saturation_observation' },
    counter: 'oxygen_saturation',
  },
  exhaled_carbon_dioxide_observation: {
    icon: 'exhaled_carbon_dioxide',
    title: 'wellbeing_report.vital_signs.exhaled_carbon_dioxide_observation',
    value: measured('co2_partial_pressure_kpa', ' kPa'),
    recorded: 'wellbeing_report.exhaled_carbon_dioxide_observation.recorded_title',
    listed: { name: 'wellbeing_report.event_selection.exhaled_carbon_dioxide_observation' },
    counter: 'exhaled_co2',
  },
  blood_glucose_observation: {
    icon: 'blood_glucose',
    title: 'wellbeing_report.blood_tests.blood_glucose_observation',
    value: measured('glucose_mmol_per_litre', mmolPerLitre),
    recorded: 'wellbeing_report.blood_glucose_observation.recorded_title',
    listed: { name: 'wellbeing_report.event_selection.blood_glucose_observation' },
    counter: 'blood_glucose',
  },
  blood_ketones_observation: {
    icon: 'blood_ketones',
    title: 'wellbeing_report.blood_tests.blood_ketones_observation',
    value: measured('ketones_mmol_per_litre', mmolPerLitre),
    recorded: 'wellbeing_report.blood_ketones_observation.recorded_title',
    listed: { name: 'wellbeing_report.event_selection.blood_ketones_observation' },
    counter: 'blood_ketones',
  },
  urine_ketones_observation: {
    icon: 'urine_ketones',
    title: 'wellbeing_report.urine_tests.urine_ketones_observation',
    value: measured('ketones_mmol_per_litre', mmolPerLitre),
    recorded: 'wellbeing_report.urine_ketones_observation.recorded_title',
    listed: { name: 'wellbeing_report.event_selection.urine_ketones_observation' },
    counter: 'urine_ketones',
  },
  blood_coagulation_time_inr_observation: {
    icon: 'blood_coagulation_time_inr',
    title: 'wellbeing_report.blood_tests.blood_coagulation_time_inr_observation',
    value: measured('international_normalized_ratio', ''),
    recorded: 'wellbeing_report.blood_coagulation_time_inr_observation.recorded_title',
    listed: { name: 'wellbeing_report.event_selection.blood_coagulation_time_inr_observation' },
    counter: 'inr',
  },
  weight_observation: {
    icon: 'weight',
    title: 'wellbeing_report.section_name.weight',
    value: measured('weight_kg', 'kg'),
    listed: null,
    counter: 'weight',
  },
  seizure_observation: {
    icon: 'seizure',
    title: null,
    recorded: 'wellbeing_report.seizures.recorded_title',
    listed: { name: 'wellbeing_report.event_selection.seizure_observation', summary: describeSeizure },
    counter: 'seizures',
  },

  fluid_intake_observation: {
    icon: by('fluid', {
      regular: 'regularDrink',
      caffeinated: 'caffeinatedDrink',
      alcoholic: 'alcoholicDrink',
    }),
    title: null,
    value: measured('consumed_volume_ml', 'ml'),
    listed: null,
    counter: 'drinks',
  },
  food_intake_observation: {
    icon: by('meal', {
      breakfast: 'breakfast',
      lunch: 'lunch',
      dinner: 'dinner',
      meal: 'lunch',
      snack: 'snack',
    }),
    title: ({ meal }) => nameOfMeal(meal),
    listed: null,
    counter: 'food',
  },
  toilet_visit_recorded: {
    icon: by('visit_type', { bowel: 'bowel', urine: 'urine' }),
    // The title says what kind of visit it was, while the value below counts the visits.
    title: ({ visit_type }) => nameOfValue('wellbeing_report.report_section', visit_type),
    value: counted('visit_count', 'wellbeing_report.report_section.toilet_visits'),
    listed: null,
    counter: 'toilet',
  },
  catheter_observation: {
    icon: 'catheter',
    // 300 reads "300ml observed in catheter bag". Without a volume a dash takes its place, and its
    // trailing space keeps it apart from the unit.
    title: ({ volume_ml }) =>
      i18n.t('wellbeing_report.toilet_visit_quantity.catheter_bag_volume', { volume: volume_ml ?? '– ' }),
    listed: null,
    counter: 'toilet',
  },
  incontinence_pad_observation: {
    icon: by('pad_condition', { wet: 'wetPad', soiled: 'soiledPad', dry: 'incontinencePad' }),
    // The suffix leads to the longer wording: wet becomes "Wet incontinence pad observed".
    title: ({ pad_condition }) =>
      nameOfValue('wellbeing_report.incontinence_pad', pad_condition, '_observed'),
    listed: null,
    counter: 'toilet',
  },
  stoma_bag_observation: {
    icon: 'stoma',
    title: 'wellbeing_report.stoma_bag.status_added',
    listed: null,
    counter: 'toilet',
  },

  regular_medication_taken: {
    icon: 'regularTaken',
    title: 'medication.medication_card.fully_taken',
    listed: null,
    counter: null,
  },
  regular_medication_partially_taken: {
    icon: 'partiallyTaken',
    title: 'medication.medication_card.partially_taken',
    listed: null,
    counter: null,
  },
  regular_medication_maybe_taken: {
    icon: 'notObserved',
    title: 'medication.medication_card.maybe_taken',
    listed: null,
    counter: null,
  },
  regular_medication_not_taken: {
    icon: 'regularNotTaken',
    title: 'medication.medication_card.not_taken',
    listed: null,
    counter: null,
  },
  regular_medication_not_observed: {
    icon: 'notObserved',
    title: 'medication.medication_card.not_observed',
    listed: null,
    counter: null,
  },
  additional_medication_taken: {
    icon: 'additionalTaken',
    title: 'medication.medication_card.prn_taken',
    listed: null,
    counter: null,
  },

  covid_19_symptoms_observed: {
    icon: 'covid19Symptoms',
    // An empty list still gives a sentence, "Symptoms: None".
    title: ({ symptoms }) =>
      i18n.t('wellbeing_report.covid_19_symptoms.symptoms_observed', {
        symptoms: formatSymptomsToText(symptoms),
      }),
    listed: null,
    counter: 'coronavirus',
  },
  nhs_covid_19_assessment_note_added: {
    icon: 'nhsLogo',
    title: null,
    listed: null,
    counter: null,
    place: 'in its assessment',
  },
  nhs_covid_19_assessment_completed: { icon: 'nhsLogo', title: null, listed: null, counter: null },

  concern_raised: {
    icon: by('severity', { HIGH: 'high', MEDIUM: 'medium', LOW: 'low' }),
    title: titleOfConcern,
    listed: null,
    counter: null,
  },
} satisfies Kinds;
/**
 * The same object under a wider type. recordedKinds keeps its exact shape, which ListedType needs
 * to see which entries have listed as null; here every entry has the same optional fields, so
 * value or recorded can be read from any kind.
 */
const kinds: Kinds = recordedKinds;

/** Those that the lists can name. */
export type ListedType = {
  /**
   * Each kind maps to its own name or to never, and the index at the end joins them into a union,
   * where never vanishes. So mood_observation is in and weight_observation is out. Giving a kind a
   * listed entry adds it to this type by itself.
   */
  [Type in ObservationType]: (typeof recordedKinds)[Type]['listed'] extends null ? never : Type;
}[ObservationType];

/**
 * Only the title must be stated, if only as null. The other fields may be missing, which is why
 * the lookups below use optional access.
 */
interface KindOfOthers extends Partial<Omit<Kind<ObservationType>, 'title'>> {
  title: Title | null;
}

/** What only the office or the services add to a report, and the scores that are sent with it. */
const kindsOfOthers: Record<string, KindOfOthers> = {
  manager_observation_added: { icon: 'note', title: null },
  no_medication_observation_received: { title: 'medication.medication_card.no_record_of_administration' },
  news2_score_recorded: { icon: 'news2', title: null, place: 'in a section of its own' },
  sbard_concern_raised: { icon: 'accident', title: null, place: 'in a section of its own' },
  soft_signs_of_deterioration_observed: { title: null, place: 'in a section of its own' },
  nhs_covid_19_assessment_question_answered: { title: null, place: 'in its assessment' },
  nhs_covid_19_assessment_recommendation_given: { title: null, place: 'in its assessment' },
};

/** The app may be too old to know a kind. */
const known = new Map(Object.entries({ ...kindsOfOthers, ...kinds } as typeof kindsOfOthers));
/**
 * The one way from an event to its kind for types that may be unknown. Being a Map, it finds only
 * the entries put in, not names that plain objects inherit.
 */
const kindOf = ({ event_type }: { event_type: string }) => known.get(event_type);

/**
 * An unknown kind lands among the others, so it still appears in the care log instead of
 * vanishing.
 */
export const placeInCareLog = (event: { event_type: string }): Place | 'among the others' =>
  kindOf(event)?.place ?? 'among the others';

/**
 * Works in two steps, from the event to an icon name and from the name to its drawing.
 */
export function iconSourceForEvent(event: IconEvent): string | undefined {
  const icon = kindOf(event)?.icon;
  // A function gets the whole event, since the icon may depend on two fields, as trend and metric
  // do for physical health.
  const name = typeof icon === 'function' ? icon(event) : icon;
  return name && observationIcons[name];
}

export function getTitleForEvent(event: ReportedEvent): string {
  const title = kindOf(event)?.title;
  // Covers both an unknown kind and one whose title is null. Callers get an empty string, never
  // undefined.
  if (!title) return '';
  return typeof title === 'function' ? title(event) : i18n.t(title);
}

/** The measured value, "37.0 ℃"; empty for what has none. */
export const getStatusForEvent = (event: ReportedEvent): string => kindOf(event)?.value?.(event) ?? '';

/** "Heart rate observation recorded"; a kind that has no such words shows its value, or is named. */
export function getRecordedTitle(event: ReportedEvent): string {
  // Tries the kind's own sentence first, then the measured value, then the title.
  const key = kindOf(event)?.recorded;
  // The status is an empty string when there is nothing to show, so || is needed to reach the
  // title; ?? would stop at the empty string. A weight has no sentence and shows its value, a
  // concern has neither and shows its title.
  return key ? i18n.t(key) : getStatusForEvent(event) || getTitleForEvent(event);
}

/** As the lists name it in which carers look over what they recorded. */
export const nameInList = (eventType: ObservationType): string => {
  // Indexes the table directly, without a guard, which holds because the type admits only kinds
  // that have an entry.
  const { listed } = kinds[eventType];
  return listed ? i18n.t(listed.name) : '';
};

/** What was measured, in a line or two, for those lists. */
export function summaryForEvent<Type extends ObservationType>(event: RecordedEvent<Type>): string {
  // The cast keeps the generic Type for the lookup, so that the summary found accepts exactly this
  // event.
  const { listed, value } = kinds[event.event_type as Type];
  // A summary goes before the value: a seizure is described in words, a pulse falls through to its
  // value. A general note has neither and gives an empty string. Because of ??, an empty summary
  // would stand and not fall through.
  return listed?.summary?.(event) ?? value?.(event as ReportedEvent) ?? '';
}

/** Of what none was recorded, there is no count. */
export function countObservationEventsForAnalytics(records: readonly { event_type: string }[]) {
  // The total takes in every record, also those of unknown kinds and those without a counter, so
  // it can exceed the sum of the single counts.
  const counts: Record<string, number> = { number_of_observations: records.length };
  for (const record of records) {
    const counter = kindOf(record)?.counter;
    // Kinds may share a counter: two incontinence pads and one catheter record give
    // toilet_observation_count 3. The key is created at the first record, hence the fallback to 0.
    if (counter) counts[`${counter}_observation_count`] = (counts[`${counter}_observation_count`] ?? 0) + 1;
  }
  return counts;
}
