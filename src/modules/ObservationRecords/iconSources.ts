import { EventType } from '@/domain/eventTypes';
import { ObservationGrouping } from '@/domain/observationGroupings';
import { observationIcons, type ObservationIconName } from './observationIcons';

/** Any kind of record, with what its icon may depend on. */
export interface IconEvent {
  event_type: string;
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

type Name = ObservationIconName;
type Choice = (event: IconEvent) => Name | undefined;

const by =
  (field: keyof IconEvent, names: Partial<Record<string, Name>>): Choice =>
  (event) =>
    names[event[field] ?? ''];

const physicalHealth = ({ trend, metric }: IconEvent): Name => {
  if (trend === 'new') return metric === 'skin' ? 'newIssuesskin' : 'newIssuespain';
  if (trend === 'deteriorating' && metric === 'pain') return 'issuesExacerbatedpain';
  if (trend === 'deteriorating' && metric === 'skin') return 'issuesExacerbatedskin';
  return trend && ['deteriorating', 'unchanged', 'improving'].includes(trend) ? 'newIssuespain' : 'physical';
};

const mentalHealth = by('metric', {
  anxiety: 'anxiety',
  confusion: 'confusion',
  hallucination: 'hallucination',
  memory: 'memory',
});

const eventIcons: Partial<Record<string, Name | Choice>> = {
  [EventType.general_observation]: 'note',
  [EventType.manager_observation_added]: 'note',
  [EventType.concern_raised]: by('severity', { HIGH: 'high', MEDIUM: 'medium', LOW: 'low' }),
  [EventType.mood_observation]: by('mood', { happy: 'happy', okay: 'okay', bored: 'bored', sad: 'sad' }),
  [EventType.physical_health_observation]: physicalHealth,
  [EventType.mental_health_observation]: (event) => (event.metric ? mentalHealth(event) : 'cognitive'),
  [EventType.fluid_intake_observation]: by('fluid', {
    regular: 'regularDrink',
    caffeinated: 'caffeinatedDrink',
    alcoholic: 'alcoholicDrink',
  }),
  [EventType.food_intake_observation]: by('meal', {
    breakfast: 'breakfast',
    lunch: 'lunch',
    dinner: 'dinner',
    meal: 'lunch',
    snack: 'snack',
  }),
  [EventType.regular_medication_taken]: 'regularTaken',
  [EventType.regular_medication_not_taken]: 'regularNotTaken',
  [EventType.regular_medication_partially_taken]: 'partiallyTaken',
  [EventType.regular_medication_maybe_taken]: 'notObserved',
  [EventType.regular_medication_not_observed]: 'notObserved',
  [EventType.additional_medication_taken]: 'additionalTaken',
  [EventType.toilet_visit_recorded]: by('visit_type', { bowel: 'bowel', urine: 'urine' }),
  [EventType.catheter_observation]: 'catheter',
  [EventType.incontinence_pad_observation]: by('pad_condition', {
    wet: 'wetPad',
    soiled: 'soiledPad',
    dry: 'incontinencePad',
  }),
  [EventType.stoma_bag_observation]: 'stoma',
  [EventType.weight_observation]: 'weight',
  [EventType.covid_19_symptoms_observed]: 'covid19Symptoms',
  [EventType.nhs_covid_19_assessment_note_added]: 'nhsLogo',
  [EventType.nhs_covid_19_assessment_completed]: 'nhsLogo',
  [EventType.news2_score_recorded]: 'news2',
  [EventType.sbard_concern_raised]: 'accident',
  [EventType.heart_rate_observation]: 'pulse_rate',
  [EventType.blood_pressure_observation]: 'blood_pressure',
  [EventType.respiratory_rate_observation]: 'respiration_rate',
  [EventType.blood_oxygen_saturation_observation]: 'oxygen_saturation',
  [EventType.body_temperature_observation]: 'temperature',
  [EventType.exhaled_carbon_dioxide_observation]: 'exhaled_carbon_dioxide',
  [EventType.blood_glucose_observation]: 'blood_glucose',
  [EventType.blood_ketones_observation]: 'blood_ketones',
  [EventType.blood_coagulation_time_inr_observation]: 'blood_coagulation_time_inr',
  [EventType.urine_ketones_observation]: 'urine_ketones',
  [EventType.seizure_observation]: 'seizure',
};

/** Nothing for a record whose values say too little. */
export function iconSourceForEvent(event: IconEvent): string | undefined {
  const icon = eventIcons[event.event_type];
  const name = typeof icon === 'function' ? icon(event) : icon;
  return name && observationIcons[name];
}

/** Sections of the report, and readings of the early-warning score. */
export const sectionIcons = {
  [ObservationGrouping.general]: 'note',
  [ObservationGrouping.concern_raised]: 'accident',
  [ObservationGrouping.mood]: 'okay',
  [ObservationGrouping.food_intake]: 'lunch',
  [ObservationGrouping.medication_taken]: 'medication',
  [ObservationGrouping.fluid_intake]: 'regularDrink',
  [ObservationGrouping.toilet_visit_recorded]: 'toilet',
  [ObservationGrouping.weight]: 'weight',
  [ObservationGrouping.mental_health]: 'cognitive',
  [ObservationGrouping.physical_health]: 'physical',
  [ObservationGrouping.covid_19_symptoms]: 'covid19Symptoms',
  [ObservationGrouping.nhs_covid_19_symptom_checker]: 'nhsLogo',
  [ObservationGrouping.vital_signs]: 'pulse_rate',
  [ObservationGrouping.blood_tests]: 'blood_tests',
  [ObservationGrouping.urine_tests]: 'urine_tests',
  [ObservationGrouping.seizures]: 'seizure',
  news2: 'news2',
  respiration_rate: 'respiration_rate',
  oxygen_saturation: 'oxygen_saturation',
  air_or_oxygen: 'air_or_oxygen',
  blood_pressure: 'blood_pressure',
  pulse_rate: 'pulse_rate',
  level_of_consciousness: 'level_of_consciousness',
  temperature: 'temperature',
} as const satisfies Partial<Record<string, Name>>;

/** A section that holds one record shows that record's icon. */
export function iconSourceForSection(
  key: keyof typeof sectionIcons,
  records: readonly IconEvent[] = [],
): string | undefined {
  const [record] = records;
  return record && records.length === 1 ? iconSourceForEvent(record) : observationIcons[sectionIcons[key]];
}
