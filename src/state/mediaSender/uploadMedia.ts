import { call, delay, put, select, spawn, take } from 'typed-redux-saga';
import { i18n } from '@/i18n/i18n';
import { files } from '@/services/disk/files';
import { fileIsMissing } from '@/services/disk/filesTypes';
import { HttpError } from '@/services/HttpError';
import {
  downloadUrlOf,
  getSignedUploadUrl,
  uploadFile,
  type UploadTarget,
  verifyAndComplete,
} from '@/services/records/mediaUploads';
import { NetworkRequestFailed } from '@/services/requests/http';
import AnalyticsService from '@/services/vendors/analytics';
import { captureException } from '@/services/vendors/errorReporting';
import { getRecipientById } from '../careRecipients/careRecipientsSelectors';
import { types as passcodeTypes } from '../passcode/passcodeActions';
import { shouldShowPasscodeScreen } from '../passcode/passcodeSelectors';
import { showSnackbar } from '../snackbar/snackbarActions';
import { runUntilLogout } from '../watchers';
import {
  mediaUploadFailure,
  mediaUploadSuccess,
  removeMedia,
  requestMediaUpload,
  setUploadUrl,
  startMediaUpload,
} from './mediaSenderActions';
import { getMediaSender } from './mediaSenderSelectors';
import type { MediaUploadRequest, UploadRecord } from './mediaSenderTypes';
import { extractTrackInfo, reportable, uploadConfig, withoutFileScheme } from './uploadRecord';

const pauseAfterFailureInMs = 15_000;
/** How the platforms' file layers put it. */
const missingFileMessages = [fileIsMissing, 'NSInvalidArgumentException'];

/** Sent once the file's size is known; without it when it can't be read. */
export async function trackWithFileSize(name: string, filePath: string, properties: object) {
  const bytes = await files.sizeInBytes(filePath).catch(() => undefined);
  const size = bytes === undefined ? {} : { file_size_kilobytes: Math.round(bytes / 1024) };
  await AnalyticsService.track(name, { ...properties, ...size });
}

const complete = (photo: MediaUploadRequest, target: UploadTarget) =>
  verifyAndComplete({
    recipientId: photo.care_recipient_id,
    fileId: photo.file_id,
    filename: photo.filename,
    visitId: photo.visit_id,
    mimeType: photo.mime_type,
    url: downloadUrlOf(target),
  });

const isAlreadyComplete = (error: unknown) => error instanceof HttpError && error.status === 409;

/** Asks whether an upload that was cut off had reached the server. */
export async function hasFileBeenUploaded(photo: MediaUploadRequest, target: UploadTarget): Promise<boolean> {
  try {
    await complete(photo, target);
    return true;
  } catch (error) {
    if (isAlreadyComplete(error)) return true;
    const { message, status } = error as HttpError;
    if (status !== 404 && !message.includes(NetworkRequestFailed)) captureException(error, reportable(photo));
    return false;
  }
}

function* obtainTarget({ file_id, care_recipient_id, filename, mime_type }: MediaUploadRequest) {
  const { url, fields } = yield* call(getSignedUploadUrl, {
    recipientId: care_recipient_id,
    fileId: file_id,
    filename,
    contentType: mime_type,
  });
  yield* put(setUploadUrl(file_id, url, fields));
  return { url, fields };
}

function* showLoss({ care_recipient_id }: MediaUploadRequest) {
  // Over the passcode it would name the client to whoever holds the phone, and be gone before the carer is in.
  while (yield* select(shouldShowPasscodeScreen)) yield* take(passcodeTypes.HIDE_PASSCODE_SCREEN);
  const recipient = yield* select(getRecipientById, care_recipient_id);
  const text = 'media_sender_saga.generate_snackbar_message.error_message';
  yield* put(
    showSnackbar({
      message: recipient
        ? i18n.t(`${text}_with_client_name`, { firstname: recipient.firstname, lastname: recipient.lastname })
        : i18n.t(text),
      error: true,
    }),
  );
}

/** The carer may still have the wound, or the empty fridge, before their eyes. */
export function* tellOfLostPhoto(photo: MediaUploadRequest) {
  yield* spawn(runUntilLogout, showLoss, photo);
}

type Failure = Error & { status?: number; context?: unknown };

function* handleFailure(
  photo: MediaUploadRequest,
  { message, status, context }: Failure,
  record: UploadRecord,
) {
  const { file_id } = photo;
  const report = { ...withoutFileScheme(record), message, status, context };
  void trackWithFileSize('MEDIA_COLLECTION_FAILED', photo.file_path, report);
  // Neither a dead connection nor a sign-in that ran out may use up a photo's attempts.
  yield* put(mediaUploadFailure(file_id, status !== undefined && status !== 401));
  if (missingFileMessages.some((text) => message.includes(text))) {
    yield* call(tellOfLostPhoto, photo);
    yield* put(removeMedia(file_id));
    captureException(new Error(message), report);
    return;
  }
  yield* delay(pauseAfterFailureInMs);
  if (yield* isStillWanted(photo)) yield* put(requestMediaUpload(photo));
}

/** The carer may delete a photo at any moment: what was deleted must not be filed under the visit. */
function* isStillWanted({ file_id }: MediaUploadRequest) {
  return !!(yield* select(getMediaSender))[file_id];
}

/** One attempt, and the pause after a failed one. */
export function* uploadMedia(photo: MediaUploadRequest, storedTarget?: UploadTarget) {
  let startedAt: number | undefined;
  const elapsed = () => (startedAt === undefined ? null : Math.round(performance.now() - startedAt));
  try {
    yield* put(startMediaUpload(photo.file_id));
    const target = storedTarget ?? (yield* obtainTarget(photo));
    if (!(yield* isStillWanted(photo))) return;
    startedAt = performance.now();
    const start = withoutFileScheme(extractTrackInfo(photo));
    void AnalyticsService.track('MEDIA_UPLOAD_START', { ...start });
    yield* call(uploadFile, { ...target, filepath: photo.file_path, mime_type: photo.mime_type });
    const uploadTime = elapsed();
    if (!(yield* isStillWanted(photo))) return;
    yield* call(complete, photo, target);
    yield* put(mediaUploadSuccess(extractTrackInfo(photo, uploadTime, uploadConfig())));
  } catch (error) {
    const record = extractTrackInfo(photo, elapsed(), uploadConfig());
    if (isAlreadyComplete(error)) yield* put(mediaUploadSuccess(record));
    else yield* handleFailure(photo, error as Failure, record);
  }
}
