/*
 * Picks the drawing for a section of the report or for a reading of the early-warning score. The
 * table maps each key to an icon name, and the type check demands an entry for every
 * ObservationGrouping. iconSourceForSection uses that name unless there is exactly one record,
 * which is then passed on to iconSourceForEvent.
 */
import { ObservationGrouping } from '@/domain/observationGroupings';
import { observationIcons, type ObservationIconName } from './observationIcons';
import { iconSourceForEvent, type IconEvent } from './observationKinds';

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
} as const satisfies Record<ObservationGrouping, ObservationIconName> &
  Partial<Record<string, ObservationIconName>>;

/** A section that holds one record shows that record's icon. */
export function iconSourceForSection(
  key: keyof typeof sectionIcons,
  records: readonly IconEvent[] = [],
): string | undefined {
  // Undefined for an empty list, which then takes the section's icon.
  const [record] = records;
  // A single record's answer is final: one mood_observation with sad gives the sad face, and a
  // record whose kind yields no icon gives undefined, not the section's icon.
  return record && records.length === 1 ? iconSourceForEvent(record) : observationIcons[sectionIcons[key]];
}
