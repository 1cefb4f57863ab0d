import type { ValueOf } from '@/utils/ValueOf';

export const RiskLevel = {
  high: 'high',
  medium: 'medium',
  low: 'low',
} as const;
export type RiskLevel = ValueOf<typeof RiskLevel>;

/** The coding system of the kinds of assessment, as the services write it. */
export const ORVANE_CARE_PLAN_CATEGORY_SYSTEM =
  'https://orvane.example/identifiers/2018-09/care-plan-categories';
