import { FileType } from '@/domain/files';
import { files } from '@/services/disk/files';
import { apiClient } from '@/services/requests/apiClient';
import { fetchMiddleware } from '@/services/requests/fetchMiddleware';
import { buildPath, mayBePage, NetworkRequestFailed } from '@/services/requests/http';
import { ErrorWithContext } from '@/utils/ErrorWithContext';
import { withTimeLimit } from '@/utils/withTimeLimit';

/** Where a service lets one file be put. Whoever knows the fields may do it, so they reach no report. */
export interface UploadTarget {
  url: string;
  fields: Record<string, string>;
}

interface RecipientFile {
  recipientId: string;
  fileId: string;
  filename: string;
}

/** A photo has to get through a weak signal, but must not hold up all others for ever. */
const uploadTimeLimitInMs = 300_000;

export const getSignedUploadUrl = ({
  recipientId,
  fileId,
  filename,
  contentType,
}: RecipientFile & { contentType: string }) =>
  apiClient.request<UploadTarget>(buildPath`/resident/${recipientId}/files`, 'post', {
    file_id: fileId,
    filename,
    content_type: contentType,
  });

/** The object store did not take the file. */
export class UploadRefused extends ErrorWithContext {
  constructor(readonly status: number) {
    super('The photo was not stored', { status });
  }
}

export async function uploadFile({
  url,
  fields,
  filepath,
  mime_type,
}: UploadTarget & { filepath: string; mime_type: string }) {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) form.append(name, value);
  form.append('content-type', mime_type);
  // The store ignores what follows the file.
  form.append('file', (await files.asFormPart(filepath, mime_type)) as Blob);
  // The platform names the form's boundary in a header of its own.
  const answer = await withTimeLimit(uploadTimeLimitInMs, (signal) =>
    fetchMiddleware(url, { method: 'POST', body: form, signal }),
  );
  // The store sends no pages. What keeps the photo from it here may not do so elsewhere.
  if (mayBePage(answer)) throw new Error(NetworkRequestFailed);
  if (!answer.ok) throw new UploadRefused(answer.status);
}

type Fields = UploadTarget['fields'];

const isKeyAndBucket = (fields: Fields): fields is Fields & { key: string; bucket: string } =>
  !!fields.key && !!fields.bucket;

function decodeKey(key: string) {
  try {
    return decodeURIComponent(key);
  } catch {
    // A lone "%" belongs to the name.
    return key;
  }
}

function s3DownloadUrlFromUploadUrlAndKey(url: string, { key, bucket }: { key: string; bucket: string }) {
  const region = new URL(url).host.split('.')[1];
  const path = decodeKey(key).split('/').map(encodeURIComponent).join('/');
  return `https://${bucket}.s3.${region}.amazonaws.com/${path}`;
}

/** The address at which a file that was put to the target can be read. */
export const downloadUrlOf = ({ url, fields }: UploadTarget) =>
  isKeyAndBucket(fields) ? s3DownloadUrlFromUploadUrlAndKey(url, fields) : url;

/** Links an uploaded file to its visit. */
export const verifyAndComplete = ({
  recipientId,
  fileId,
  filename,
  url,
  visitId,
  mimeType,
}: RecipientFile & { url: string; visitId: string; mimeType: string }) =>
  apiClient.request(buildPath`/resident/${recipientId}/files/${fileId}/complete`, 'post', {
    file_type: FileType.VISIT_MEDIA,
    mime_type: mimeType,
    filename,
    visit_id: visitId,
    url,
  });
