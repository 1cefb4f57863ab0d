import { call, put, select } from 'typed-redux-saga';
import { HttpError } from '@/services/HttpError';
import { Region, settings } from '@/services/requests/region';
import { regionSettingsSetRegionAction } from '../regionSettings/regionSettingsActions';
import { isUserLoggedIn } from '../user/userSelectors';

/**
 * Whoever signs in may not know where the agency's services are: a daughter in Berlin has a British agency. Those of the
 * other region are asked too, and the app stays with the ones that know the account.
 */
export function* askEitherRegion<Answer>(ask: () => Promise<Answer>, unknownStatus: number) {
  try {
    return yield* call(ask);
  } catch (error) {
    const isUnknown = error instanceof HttpError && error.status === unknownStatus;
    if (!isUnknown || (yield* select(isUserLoggedIn))) throw error;
    const region = settings.getRegion();
    yield* put(regionSettingsSetRegionAction(region === Region.GB ? Region.DE : Region.GB));
    try {
      return yield* call(ask);
    } catch {
      yield* put(regionSettingsSetRegionAction(region));
      throw error;
    }
  }
}
