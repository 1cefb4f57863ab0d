import type { Action } from 'redux';
import { buffers } from 'redux-saga';
import { actionChannel, call, delay, race, select, take } from 'typed-redux-saga';
import { goodbyes } from '@/services/records/goodbyes';
import { registerPushToken } from '@/services/records/pushRegistration';
import { types as appTypes } from '../app/appActions';
import { isNetworkAvailable } from '../app/appSelectors';
import { pauseAfterFailures } from '../pauseAfterFailures';
import { types as userTypes } from '../user/userActions';
import { isUserLoggedIn } from '../user/userSelectors';

/** Tells the services of logouts that they have not heard of. What a locked store holds is still to be told. */
export const sayGoodbyes = () => goodbyes.say().catch(() => ({ left: 1, said: 0 }));

/** Whoever is signed in by then, also after a restart. */
export function* goodbyeSaga() {
  const triggers = yield* actionChannel(
    [appTypes.CHANGE_CONNECTION_STATUS, userTypes.LOGOUT_COMPLETE],
    buffers.sliding<Action>(1),
  );
  let failures = 0;
  for (;;) {
    const isOnline = !!(yield* select(isNetworkAvailable));
    const { left, said } = isOnline ? yield* call(sayGoodbyes) : { left: 0, said: 0 };
    // That may have ended the notifications of the present carer.
    if (said && (yield* select(isUserLoggedIn))) yield* call(registerPushToken);
    failures = left ? failures + 1 : 0;
    yield* race([take(triggers), ...(left ? [delay(pauseAfterFailures(failures))] : [])]);
  }
}
