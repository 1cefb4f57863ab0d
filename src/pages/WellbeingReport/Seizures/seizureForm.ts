/*
 * Holds the route names of the seizure section and the type of the values its form collects,
 * shared by the router and the steps.
 */
import type { EventFields } from '@/domain/recordedEvents';

/**
 * The values are the names navigation goes by, so no two may be equal.
 */
export const SeizureObservationScreen = {
  SEIZURES_FLOW: 'SeizureObservation-SEIZURES_FLOW',
  LIST_OBSERVATIONS: 'SeizureObservation-LIST_OBSERVATIONS',
  SUMMARY: 'SeizureObservation-SUMMARY',
  WHAT_HAPPENED_BEFORE: 'SeizureObservation-WHAT_HAPPENED_BEFORE',
  WHAT_HAPPENED_DURING: 'SeizureObservation-WHAT_HAPPENED_DURING',
  DURATION: 'SeizureObservation-DURATION',
  WHAT_HAPPENED_AFTER: 'SeizureObservation-WHAT_HAPPENED_AFTER',
  WHAT_TREATMENT_WAS_PROVIDED: 'SeizureObservation-WHAT_TREATMENT_WAS_PROVIDED',
  WHEN_DID_IT_OCCUR: 'SeizureObservation-WHEN_DID_IT_OCCUR',
} as const;

/**
 * Taken from the recorded event, so form and record cannot drift apart.
 */
export type SeizureValues = EventFields['seizure_observation'];
