/**
 * Turns records into a flat object of counts for analytics: the total, and one entry for each
 * counter that occurs. The table leads from event type to counter, and types may share one, as the
 * four that end in "toilet" do. A toilet visit, a catheter record and a mood thus give
 * number_of_observations 3, toilet_observation_count 2 and mood_observation_count 1.
 */
const counters: Partial<Record<string, string>> = {
  general_observation: 'general_notes',
  covid_19_symptoms_observed: 'coronavirus',
  fluid_intake_observation: 'drinks',
  food_intake_observation: 'food',
  physical_health_observation: 'physical_health',
  toilet_visit_recorded: 'toilet',
  catheter_observation: 'toilet',
  stoma_bag_observation: 'toilet',
  incontinence_pad_observation: 'toilet',
  mood_observation: 'mood',
  mental_health_observation: 'mental_health',
  blood_glucose_observation: 'blood_glucose',
  blood_ketones_observation: 'blood_ketones',
  blood_coagulation_time_inr_observation: 'inr',
  urine_ketones_observation: 'urine_ketones',
  heart_rate_observation: 'heart_rate',
  blood_pressure_observation: 'blood_pressure',
  respiratory_rate_observation: 'respiratory_rate',
  blood_oxygen_saturation_observation: 'oxygen_saturation',
  body_temperature_observation: 'body_temperature',
  exhaled_carbon_dioxide_observation: 'exhaled_co2',
  seizure_observation: 'seizures',
  weight_observation: 'weight',
};

/** Of what none was recorded, there is no count. */
export function countObservationEventsForAnalytics(records: readonly { event_type: string }[]) {
  // The total includes records whose type has no counter in the table, so it can be higher than
  // the sum of the other counts.
  const counts: Record<string, number> = { number_of_observations: records.length };
  for (const { event_type } of records) {
    const counter = counters[event_type];
    if (counter) counts[`${counter}_observation_count`] = (counts[`${counter}_observation_count`] ?? 0) + 1;
  }
  return counts;
}
