/*
 * Lists the values that describe alerts and anomalies, as constant objects whose keys equal their
 * values. `as const` keeps each value a literal, and the type of the same name is derived from the
 * object, so a new entry widens the type without a second edit. Nothing here runs beyond creating
 * these objects.
 */
import type { ValueOf } from '@/utils/ValueOf';

export const AlertStatus = {
  action_needed: 'action_needed',
  in_progress: 'in_progress',
  resolved: 'resolved',
} as const;
/**
 * Shares its name with the object, so a single import serves for the value AlertStatus.resolved
 * and for the type of a parameter.
 */
export type AlertStatus = ValueOf<typeof AlertStatus>;

/**
 * Written in capitals, unlike the statuses: a comparison with 'high' does not match.
 */
export const AlertSeverity = {
  HIGH: 'HIGH',
  MEDIUM: 'MEDIUM',
  LOW: 'LOW',
} as const;
export type AlertSeverity = ValueOf<typeof AlertSeverity>;

export const AlertType = {
  ALERT_RAISED: 'ALERT_RAISED',
  REGULAR_MEDICATION_NOT_TAKEN: 'REGULAR_MEDICATION_NOT_TAKEN',
  REGULAR_MEDICATION_PARTIALLY_TAKEN: 'REGULAR_MEDICATION_PARTIALLY_TAKEN',
  NO_MEDICATION_OBSERVATION_RECEIVED: 'NO_MEDICATION_OBSERVATION_RECEIVED',
  ADDITIONAL_MEDICATION_TAKEN: 'ADDITIONAL_MEDICATION_TAKEN',
  HIGH_SEVERITY_CONCERN: 'HIGH_SEVERITY_CONCERN',
  MEDIUM_SEVERITY_CONCERN: 'MEDIUM_SEVERITY_CONCERN',
  LOW_SEVERITY_CONCERN: 'LOW_SEVERITY_CONCERN',
  FALL_DETECTED: 'FALL_DETECTED',
  EMERGENCY_BUTTON_PRESSED: 'EMERGENCY_BUTTON_PRESSED',
  VISIT_NOT_STARTED_IN_TIME: 'VISIT_NOT_STARTED_IN_TIME',
  VISIT_PLAN_NOT_COMPLETED: 'VISIT_PLAN_NOT_COMPLETED',
  CAREGIVER_NOT_CHECKED_IN_TO_VISIT_ON_TIME: 'CAREGIVER_NOT_CHECKED_IN_TO_VISIT_ON_TIME',
  FORCED_CHECK_IN_OR_OUT: 'FORCED_CHECK_IN_OR_OUT',
  COVID_19_SYMPTOMS: 'COVID_19_SYMPTOMS',
  THIRD_PARTY_ACCESS_REQUESTED: 'THIRD_PARTY_ACCESS_REQUESTED',
  NEWS2_SCORE_RECORDED: 'NEWS2_SCORE_RECORDED',
  UNPLANNED_TASK_COMPLETED: 'UNPLANNED_TASK_COMPLETED',
} as const;
export type AlertType = ValueOf<typeof AlertType>;

/**
 * In small letters like the statuses, and a set of its own: none of these is an AlertType.
 */
export const AnomalyType = {
  caregiver_synchronisation_failed: 'caregiver_synchronisation_failed',
  inactive_caregivers_with_visits: 'inactive_caregivers_with_visits',
  inactive_care_recipients_with_visits: 'inactive_care_recipients_with_visits',
  care_recipients_with_missing_coordinates: 'care_recipients_with_missing_coordinates',
} as const;
export type AnomalyType = ValueOf<typeof AnomalyType>;
