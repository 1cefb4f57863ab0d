let loading: Promise<typeof import('./parsePhoneNumber')> | undefined;

/**
 * Knows the numbers of every country, and weighs as much. What two pages import is loaded with the first screen, so
 * every page gets it from here.
 */
export const loadPhoneNumbers = () =>
  (loading ??= import('./parsePhoneNumber').catch((error: unknown) => {
    loading = undefined;
    throw error;
  }));
