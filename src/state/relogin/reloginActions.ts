export const types = { NEED_RELOGIN: 'NEED_RELOGIN' } as const;

/**
 * The same carer must sign in again; everything on the phone stays. `isLocked`: the passcode can't tell any more whose
 * hand the phone is in, so nothing but the sign-in opens the app. `chosenAgencyId`: where the carer wanted to switch to.
 */
export const needRelogin = (isLocked = false, chosenAgencyId?: string) =>
  ({ type: types.NEED_RELOGIN, isLocked, chosenAgencyId }) as const;
