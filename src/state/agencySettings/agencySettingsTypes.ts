export interface AgencySettingsState {
  /** Minutes before its planned start from which on a visit may be started without a warning. */
  threshold: number;
}
