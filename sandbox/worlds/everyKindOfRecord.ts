/*
 * Lists 29 sample observations of a care visit, with their times counted from `visitStart`: the
 * seizure begins five minutes after it, and the edit of the second note comes three hours after
 * it. An entry holds just an event type and its own fields. When the list is handed to
 * `reportPastVisits`, `record` there puts id, timestamp, carer, client and visit around each
 * entry, and an entry field of the same name would win. More than ten entries also make that
 * function space its events 30 seconds apart instead of two minutes. The four assessment entries
 * belong together by their equal `assessment_id`, so change it in all four.
 */
import type { DateTime } from 'luxon';

import { EventType } from '@/domain/eventTypes';
import { snomedConceptUri } from '@/domain/snomed';

import type { Observation } from './pastVisits';

/**
 * Makes an object with a single key, the event type, so that several results can be spread into
 * one score record; a second call with the same type would replace the first. The type also stands
 * inside `observation`, while `more` lands beside `partial_score`, as `scale` does. A respiratory
 * rate of 21 with 2 points becomes `{ partial_score: 2, observation: { event_type,
 * breaths_per_minute: 21 } }` under its type. Nothing adds up the points: the `total_score` of 3
 * below is written by hand as 2 + 0 + 0 + 1, so whoever changes a partial score must change the
 * total too.
 */
const scored = (event_type: string, partial_score: number, fields: object, more: object = {}) => ({
  [event_type]: { partial_score, observation: { event_type, ...fields }, ...more },
});

/** One of each kind that a report can hold, in no order that a carer would choose. */
export const everyKindOfRecord = (visitStart: DateTime): Observation[] => [
  {
    event_type: EventType.general_observation,
    note: 'Edith slept well and was in good spirits. She ate all of her porridge and asked for a second cup of tea.',
  },
  {
    event_type: EventType.general_observation,
    note: 'Her niece rang at half past nine.',
    edited_at: visitStart.plus({ hours: 3 }).toISO(),
    edited_by: 'the office',
  },
  { event_type: EventType.weight_observation, weight_kg: 61.5 },
  {
    event_type: EventType.seizure_observation,
    started_at: visitStart.plus({ minutes: 5 }).toISO(),
    duration: 'PT2M30S',
    observations_pre_seizure: 'She was reading.',
    observations_during_seizure: 'Both arms shook.',
    observations_post_seizure: 'Tired, but she knew her name.',
    treatment: '',
  },
  { event_type: EventType.heart_rate_observation, beats_per_minute: 72 },
  {
    event_type: EventType.blood_pressure_observation,
    systolic_blood_pressure_mmhg: 120,
    diastolic_blood_pressure_mmhg: 80,
    note: 'Sitting, left arm.',
  },
  { event_type: EventType.blood_glucose_observation, glucose_mmol_per_litre: 5.5, value_precision: 1 },
  { event_type: EventType.urine_ketones_observation, ketones_mmol_per_litre: 0.5, value_precision: 1 },
  { event_type: EventType.mental_health_observation, note: 'A little forgetful this morning.' },
  { event_type: EventType.physical_health_observation, note: 'Her knee hurts when she stands up.' },
  { event_type: EventType.mood_observation, mood: 'happy', note: 'She sang.' },
  { event_type: EventType.toilet_visit_recorded, visit_type: 'urine', visit_count: 2, note: '' },
  { event_type: EventType.catheter_observation, volume_ml: 300, note: 'Clear.' },
  { event_type: EventType.incontinence_pad_observation, pad_condition: 'dry' },
  { event_type: EventType.stoma_bag_observation, note: 'Half full, changed.' },
  {
    event_type: EventType.food_intake_observation,
    meal: 'breakfast',
    observed: true,
    consumed_percent: 75,
    note: 'Porridge.',
  },
  {
    event_type: EventType.fluid_intake_observation,
    fluid: 'caffeinated',
    consumed_volume_ml: 250,
    observed: true,
  },
  {
    event_type: EventType.concern_raised,
    concern_category: 'skin_integrity',
    privacy: 'private',
    note: 'A red patch on the left heel.',
  },
  {
    event_type: EventType.covid_19_symptoms_observed,
    symptoms: ['386661006', '11833005', '224960004'].map(snomedConceptUri),
  },
  {
    event_type: EventType.nhs_covid_19_assessment_question_answered,
    assessment_id: 'assessment',
    question: 'Do they have a new cough?',
    answer: 'Yes',
  },
  {
    event_type: EventType.nhs_covid_19_assessment_recommendation_given,
    assessment_id: 'assessment',
    recommendation: 'Stay at home=Do not leave home for five days.',
  },
  {
    event_type: EventType.nhs_covid_19_assessment_note_added,
    assessment_id: 'assessment',
    note: 'Took 2*500mg paracetamol at 8, then 1*500mg at noon.',
  },
  { event_type: EventType.nhs_covid_19_assessment_completed, assessment_id: 'assessment' },
  {
    event_type: EventType.soft_signs_of_deterioration_observed,
    note: '**Eating or drinking less**\n\n- Left her lunch\n- Drank 5~10 ml every 3~4 hours',
  },
  { event_type: EventType.inspired_oxygen_observation, inspired_oxygen: 'breathing_room_air' },
  {
    event_type: EventType.news2_score_recorded,
    ...scored(EventType.respiratory_rate_observation, 2, { breaths_per_minute: 21 }),
    ...scored(
      EventType.blood_oxygen_saturation_observation,
      0,
      { oxygen_saturation_percent: 97 },
      { scale: 'scale1' },
    ),
    ...scored(EventType.inspired_oxygen_observation, 0, { inspired_oxygen: 'breathing_room_air' }),
    ...scored(EventType.heart_rate_observation, 1, { beats_per_minute: 94 }),
    completed: false,
    total_score: 3,
  },
  {
    event_type: EventType.sbard_concern_raised,
    situation: 'She breathes fast.',
    background: 'A cold since Monday.',
    assessment: 'NEWS2 score of 3.',
    recommendation: 'A call of her doctor today.',
    decision: '',
  },
  {
    event_type: EventType.task_recorded_as_not_completed,
    task_instance_id: 'walk',
    task_definition_description: 'Walk around the garden',
    task_schedule_note: 'With the frame.',
    reason: 'refused',
    note: 'Too cold for her.',
  },
  { event_type: 'hologram_observation', note: 'A kind of record that this version does not know.' },
];
