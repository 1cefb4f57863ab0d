import type * as native from './analyticsClient';

const nothing = async () => undefined;

/** The client knows phones only. */
export const analyticsClient: typeof native.analyticsClient = {
  identify: nothing,
  group: nothing,
  track: nothing,
  reset: nothing,
};
