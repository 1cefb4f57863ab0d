/**
 * Carries a newly set region to the region settings reducer.
 */
export const SET_REGION = 'SET_REGION';

export const regionSettingsSetRegionAction = (region: string) => ({ type: SET_REGION, region }) as const;
