/*
 * Takes one photo through a single attempt: get a signed target, send the file, note the target in
 * the state, then have the records service file the photo under its visit. A photo that was stored
 * by an earlier attempt starts at the last step. Errors end in handleFailure, except a 409, which
 * counts as success. The state is read again between steps, since the entry can vanish while a
 * call is running, and a photo that can't be saved is removed after the carer has been told.
 */
import { call, put, select } from 'typed-redux-saga';
import { i18n } from '@/i18n/i18n';
import { files } from '@/services/disk/files';
import { fileIsMissing } from '@/services/disk/filesTypes';
import { HttpError, isRefusal } from '@/services/HttpError';
import {
  downloadUrlOf,
  getSignedUploadUrl,
  uploadFile,
  type UploadTarget,
  verifyAndComplete,
} from '@/services/records/mediaUploads';
import AnalyticsService from '@/services/vendors/analytics';
import { captureException } from '@/services/vendors/errorReporting';
import { ErrorWithContext } from '@/utils/ErrorWithContext';
import { reportError } from '../errorStore/errorStoreActions';
import { getRecipientById } from '../careRecipients/careRecipientsSelectors';
import { showGenericPopup } from '../popup/popupActions';
import { isGivenUp } from '../refusals';
import type { RootState } from '../rootState';
import { getCurrentUserAgencyId } from '../user/userSelectors';
import { mediaUploadFailure, mediaUploadSuccess, removeMedia, setUploadUrl } from './mediaSenderActions';
import { getMediaSender } from './mediaSenderSelectors';
import type { MediaEntry, MediaUploadRequest, UploadRecord } from './mediaSenderTypes';
import { extractTrackInfo, reportable, uploadConfig, withoutFileScheme } from './uploadRecord';

/** How the platforms' file layers put it. */
const missingFileMessages = [fileIsMissing, 'NSInvalidArgumentException'];

/** Sent once the file's size is known; without it when it can't be read. */
export async function trackWithFileSize(name: string, filePath: string, properties: object) {
  const bytes = await files.sizeInBytes(filePath).catch(() => undefined);
  // Rounded to whole kilobytes: 1536 bytes give 2, and 400 bytes give 0. An unreadable size leaves
  // the property out, so it can't be mistaken for an empty file.
  const size = bytes === undefined ? {} : { file_size_kilobytes: Math.round(bytes / 1024) };
  await AnalyticsService.track(name, { ...properties, ...size });
}

/**
 * Used both to file a photo just sent and to ask about an earlier one, so the question itself
 * files the photo if the file has arrived.
 */
const complete = (photo: MediaUploadRequest, target: UploadTarget) =>
  verifyAndComplete({
    recipientId: photo.care_recipient_id,
    fileId: photo.file_id,
    filename: photo.filename,
    visitId: photo.visit_id,
    mimeType: photo.mime_type,
    url: downloadUrlOf(target),
  });

/**
 * A 409 means that the photo was filed before, for instance when the answer to an earlier attempt
 * got lost.
 */
const isAlreadyComplete = (error: unknown) => error instanceof HttpError && error.status === 409;

/** Asks whether what was sent before had reached the server. */
async function hasFileBeenUploaded(photo: MediaUploadRequest, target: UploadTarget): Promise<boolean> {
  try {
    await complete(photo, target);
    return true;
  } catch (error) {
    // Only a 404 leads to a new upload. Anything else, a 409 included, goes on to the catch in
    // uploadMedia, which tells success from failure.
    if ((error as HttpError).status === 404) return false;
    throw error;
  }
}

const obtainTarget = ({ file_id, care_recipient_id, filename, mime_type }: MediaUploadRequest) =>
  getSignedUploadUrl({
    recipientId: care_recipient_id,
    fileId: file_id,
    filename,
    contentType: mime_type,
  });

const textsOfMissing = {
  ofClient: 'media_sender_saga.generate_snackbar_message.error_message_with_client_name',
  ofNobody: 'media_sender_saga.generate_snackbar_message.error_message',
} as const;
const textsOfRefused = {
  ofClient: 'media_sender_saga.photo_refused_with_client_name',
  ofNobody: 'media_sender_saga.photo_refused',
} as const;

/** The carer may still have the wound, or the empty fridge, before their eyes. */
export function* tellOfLostPhoto({ care_recipient_id }: MediaUploadRequest, isRefused = false) {
  // A client who is no longer in the state gives no name, so the text without one is used.
  const recipient = yield* select(getRecipientById, care_recipient_id);
  const texts = isRefused ? textsOfRefused : textsOfMissing;
  yield* put(
    showGenericPopup({
      title: recipient
        ? i18n.t(texts.ofClient, { firstname: recipient.firstname, lastname: recipient.lastname })
        : i18n.t(texts.ofNobody),
      confirmText: i18n.t('global.ok'),
      dismissText: null,
    }),
  );
}

type Failure = Error & { status?: number; context?: unknown };

/**
 * Expects the entry as it stands after the failure was put, so that the number of attempts in the
 * message is current. The later steps work from this copy and don't need the entry that
 * removeMedia takes away.
 */
function* giveUp(photo: MediaEntry) {
  const message = `Could not upload media after ${photo.uploadAttempts} attempts`;
  yield* put(reportError(new ErrorWithContext(message, reportable(photo))));
  yield* call(tellOfLostPhoto, photo, true);
  yield* put(removeMedia(photo.file_id));
  const record = extractTrackInfo(photo, null, uploadConfig());
  void AnalyticsService.track('MEDIA_COLLECTION_MAX_ATTEMPTS_REACHED', { ...record });
}

function* handleFailure(
  photo: MediaUploadRequest,
  { message, status, context }: Failure,
  record: UploadRecord,
) {
  const { file_id } = photo;
  const report = { ...withoutFileScheme(record), message, status, context };
  // Not waited for: reading the file's size must not delay the change of state below.
  void trackWithFileSize('MEDIA_COLLECTION_FAILED', photo.file_path, report);
  // Has to come before the entry is read below, as the refusal that decides about giving up is
  // looked up in the state. The agency is the one at the moment of failure.
  yield* put(mediaUploadFailure(file_id, isRefusal(status), yield* select(getCurrentUserAgencyId)));
  // Without its file no further attempt can succeed, so the photo goes at once, whatever the
  // number of attempts.
  if (missingFileMessages.some((text) => message.includes(text))) {
    yield* call(tellOfLostPhoto, photo);
    yield* put(removeMedia(file_id));
    captureException(new Error(message), report);
    return;
  }
  // Read afresh, since the photo passed in dates from before this failure. The entry may also have
  // been deleted meanwhile, which leaves nothing to give up.
  const entry = yield* select(getEntry, file_id);
  if (entry?.refusal && isGivenUp(entry.refusal)) yield* call(giveUp, entry);
}

/**
 * Gives undefined once a photo has been removed; both callers allow for that.
 */
const getEntry = (state: RootState, fileId: string) => getMediaSender(state)[fileId];

/** The carer may delete a photo at any moment: what was deleted must not be filed under the visit. */
function* isStillWanted({ file_id }: MediaUploadRequest) {
  return !!(yield* select(getEntry, file_id));
}

/** One attempt. It goes on where the one before failed: a photo that has arrived is not sent again. */
export function* uploadMedia(photo: MediaEntry) {
  let startedAt: number | undefined;
  // Null until the sending begins, so a photo that only had to be filed, or that failed to get a
  // target, reports null rather than 0 milliseconds.
  const elapsed = () => (startedAt === undefined ? null : Math.round(performance.now() - startedAt));
  try {
    const { upload_details, isStored } = photo;
    // The server is asked only if a target is known and the file was stored; a target alone
    // doesn't prove that the file arrived. If the server answers 404, the photo is sent again to a
    // new target.
    if (!upload_details || !isStored || !(yield* call(hasFileBeenUploaded, photo, upload_details))) {
      const target = yield* call(obtainTarget, photo);
      // Leaves without putting success or failure, as there is no entry left to change.
      if (!(yield* isStillWanted(photo))) return;
      startedAt = performance.now();
      const start = withoutFileScheme(extractTrackInfo(photo));
      void AnalyticsService.track('MEDIA_UPLOAD_START', { ...start });
      yield* call(uploadFile, { ...target, filepath: photo.file_path, mime_type: photo.mime_type });
      // Put only after uploadFile has returned. Earlier, a broken upload would leave a target in
      // the state for a file that never arrived.
      yield* put(setUploadUrl(photo.file_id, target.url, target.fields));
      // Checked a second time because sending can take long, and the next call files the photo
      // under the visit.
      if (!(yield* isStillWanted(photo))) return;
      yield* call(complete, photo, target);
    }
    yield* put(mediaUploadSuccess(extractTrackInfo(photo, elapsed(), uploadConfig())));
  } catch (error) {
    const record = extractTrackInfo(photo, elapsed(), uploadConfig());
    if (isAlreadyComplete(error)) yield* put(mediaUploadSuccess(record));
    else yield* handleFailure(photo, error as Failure, record);
  }
}
