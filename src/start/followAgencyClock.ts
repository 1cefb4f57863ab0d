import type { Store } from 'redux';
import { readClock, tellTimesBy } from '@/i18n/times/zoneClock';
import { agencyClockRead } from '@/state/i18nSettings/i18nSettingsActions';
import type { RootState } from '@/state/rootState';
import { getCurrentTimezone, isUserLoggedIn } from '@/state/user/userSelectors';

/** For the first screen: as it was read at the last opening. */
export function tellTimesByStoredClock({ getState }: Store<RootState>) {
  const { agencyClock } = getState().i18nSettings;
  // Told first, it also spares the platform the question whether there is such a zone.
  tellTimesBy(agencyClock);
  const zone = getCurrentTimezone(getState());
  if (agencyClock?.zone === zone) return;
  tellTimesBy(isUserLoggedIn(getState()) ? readClock(zone) : undefined);
}

/** The clock goes with the carer, from sign-in to sign-in and from agency to agency. */
export function followAgencyClock({ dispatch, getState, subscribe }: Store<RootState>) {
  let followed: string | undefined;
  const follow = () => {
    const zone = getCurrentTimezone(getState());
    if (zone === followed) return;
    followed = zone;
    const agencyClock = readClock(zone);
    tellTimesBy(agencyClock);
    dispatch(agencyClockRead(agencyClock));
  };
  follow();
  subscribe(follow);
}
