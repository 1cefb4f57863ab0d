/*
 * Fixed vocabularies for a client's status, risk, funding and legal decisions. Each is a constant
 * object with a type of the same name made from its values, so one import serves both as value and
 * as type, and a new entry widens the type by itself. Without "as const" the values would widen to
 * plain strings.
 */
import type { ValueOf } from '@/utils/ValueOf';

export const TypeOfInactivity = {
  temporary: 'temporary',
  permanent: 'permanent',
} as const;
export type TypeOfInactivity = ValueOf<typeof TypeOfInactivity>;

export const PermanentlyInactiveReasons = {
  deceased: 'deceased',
  left_service: 'left_service',
  permanent_other: 'permanent_other',
} as const;
export type PermanentlyInactiveReasons = ValueOf<typeof PermanentlyInactiveReasons>;

/**
 * Shares no value with the permanent reasons: even "other" is spelt apart, so a reason alone tells
 * which kind of inactivity it belongs to.
 */
export const TemporarilyInactiveReasons = {
  admitted_to_hospital: 'admitted_to_hospital',
  on_holiday: 'on_holiday',
  respite: 'respite',
  temporary_other: 'temporary_other',
} as const;
export type TemporarilyInactiveReasons = ValueOf<typeof TemporarilyInactiveReasons>;

export const LeftServiceReason = {
  increased_care_needs: 'increased_care_needs',
  decreased_care_needs: 'decreased_care_needs',
  price: 'price',
  relocation: 'relocation',
  service_quality: 'service_quality',
  other: 'other',
} as const;
export type LeftServiceReason = ValueOf<typeof LeftServiceReason>;

export const CareRecipientRiskLevel = {
  RED: 'RED',
  AMBER: 'AMBER',
  GREEN: 'GREEN',
} as const;
export type CareRecipientRiskLevel = ValueOf<typeof CareRecipientRiskLevel>;

export const FundingType = {
  NHS: 'NHS',
  LOCAL_AUTHORITY: 'LOCAL_AUTHORITY',
  PRIVATE: 'PRIVATE',
  OTHER: 'OTHER',
} as const;
export type FundingType = ValueOf<typeof FundingType>;

/**
 * Here the values are lower case and the keys are not: compare data with the value, 'has_granted',
 * not with the key.
 */
export const GrantedLastingPowerOfAttorney = {
  HAS_GRANTED: 'has_granted',
  HAS_NOT_GRANTED: 'has_not_granted',
  UNKNOWN: 'unknown',
} as const;
export type GrantedLastingPowerOfAttorney = ValueOf<typeof GrantedLastingPowerOfAttorney>;

export const AdvanceCarePlanningDecisionInPlace = {
  IN_PLACE: 'in_place',
  NOT_IN_PLACE: 'not_in_place',
  UNKNOWN: 'unknown',
} as const;
export type AdvanceCarePlanningDecisionInPlace = ValueOf<typeof AdvanceCarePlanningDecisionInPlace>;
