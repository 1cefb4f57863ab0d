import { traceSelector } from '@/services/vendors/tracing';
import { hasEventsOrMediaInBuffer } from './eventSender/eventSenderSelectors';
import { needRelogin } from './relogin/reloginActions';
import type { RootState } from './rootState';
import { hasUnsentActuals } from './shifts/shiftsSelectors';
import { logout } from './user/userActions';
import { isUserLoggedIn } from './user/userSelectors';
import { LogoutReason } from './user/userTypes';
import {
  getAllStartedOngoingVisits,
  getCareRecipientsForAllStartedOngoingVisits,
} from './visit/startedVisitsSelectors';

/** Records that only this phone holds. */
export const hasUnsentWork = traceSelector(
  'hasUnsentWork',
  (state: RootState): boolean => hasEventsOrMediaInBuffer(state) || hasUnsentActuals(state),
);

export type LogoutObstacle =
  | { kind: 'visits'; careRecipients: ReturnType<typeof getCareRecipientsForAllStartedOngoingVisits> }
  | { kind: 'visit_events' | 'shift_times' };

/** The one test of what a logout, or a switch of agency, would lose. */
export const getLogoutObstacle = traceSelector(
  'getLogoutObstacle',
  (state: RootState, isSwitching?: boolean): LogoutObstacle | null => {
    if (getAllStartedOngoingVisits(state).length) {
      return { kind: 'visits', careRecipients: getCareRecipientsForAllStartedOngoingVisits(state) };
    }
    if (hasEventsOrMediaInBuffer(state, isSwitching)) return { kind: 'visit_events' };
    return hasUnsentActuals(state) ? { kind: 'shift_times' } : null;
  },
);

/** What a token that is really gone calls for: the same carer signs in again while anything waits, else a logout. */
export function missingTokenAction(state: RootState) {
  if (!isUserLoggedIn(state)) return null;
  return getLogoutObstacle(state) ? needRelogin() : logout(true, LogoutReason.TOKEN_NOT_FOUND);
}
