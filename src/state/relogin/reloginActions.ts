export const types = { NEED_RELOGIN: 'NEED_RELOGIN' } as const;

/** The same carer must sign in again; everything on the phone stays. */
export const needRelogin = () => ({ type: types.NEED_RELOGIN }) as const;
