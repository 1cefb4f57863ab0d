/**
 * Actions that ask for a picture upload and tell how it ended. One request leads to one of two
 * successes, kept apart because the picture belongs either to the signed-in person or to a client,
 * or to a failure.
 */
export const types = {
  UPLOAD_PROFILE_PICTURE: 'UPLOAD_PROFILE_PICTURE',
  CHANGE_PROFILE_PICTURE_SUCCESS: 'CHANGE_PROFILE_PICTURE_SUCCESS',
  CHANGE_PROFILE_PICTURE_SUCCESS_RECIPIENT: 'CHANGE_PROFILE_PICTURE_SUCCESS_RECIPIENT',
  CHANGE_PROFILE_PICTURE_FAILURE: 'CHANGE_PROFILE_PICTURE_FAILURE',
} as const;

/** The picture at `path` on this phone becomes that of the client, else of the signed-in person. */
export const uploadProfilePicture = (payload: { path: string; residentId?: string }) =>
  ({ type: types.UPLOAD_PROFILE_PICTURE, payload }) as const;
export const changeProfilePictureSuccess = (payload: { imageUrl: string }) =>
  ({ type: types.CHANGE_PROFILE_PICTURE_SUCCESS, payload }) as const;
export const changeProfilePictureSuccessRecipient = (payload: { imageUrl: string }) =>
  ({ type: types.CHANGE_PROFILE_PICTURE_SUCCESS_RECIPIENT, payload }) as const;
/**
 * `error` is whatever was thrown, hence `unknown`.
 */
export const changeProfilePictureFailure = (error: unknown) =>
  ({ type: types.CHANGE_PROFILE_PICTURE_FAILURE, error }) as const;
