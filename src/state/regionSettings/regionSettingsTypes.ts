/**
 * The slice that holds the region and outlives a logout.
 */
export interface RegionSettingsState {
  region: string;
}
