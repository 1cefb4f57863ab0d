/** What an agency switches for all its carers. */
export enum OrvaneFeatureFlag {
  USE_BRISTOL_STOOL_CHART_FOR_TOILET_VISITS = 'USE_BRISTOL_STOOL_CHART_FOR_TOILET_VISITS',
  HIDE_RECIPIENT_PHONE_NUMBER = 'HIDE_RECIPIENT_PHONE_NUMBER',
}

export type OrvaneFeatureFlags = Partial<Record<OrvaneFeatureFlag, boolean | null>>;

export interface OrvaneFeatureFlagsState {
  /** The last answer; absent before the first one. */
  orvaneFeatureFlags?: OrvaneFeatureFlags;
}
