import type { CareCircleMember } from '@/domain/user';
import { files } from '@/services/disk/files';
import { apiClient } from '@/services/requests/apiClient';
import { fetchMiddleware } from '@/services/requests/fetchMiddleware';
import { withTimeLimit } from '@/utils/withTimeLimit';

interface Signature {
  policy: string;
  key: string;
  signature: string;
  AWSAccessKeyId: string;
  /** Where the form goes. */
  host: string;
}

const uploadTimeLimitInMs = 300_000;

async function store({ host, ...signed }: Signature, content: string): Promise<string> {
  const form = new FormData();
  // The object store reads them in this order, and the picture as text.
  const fields = {
    Policy: signed.policy,
    key: signed.key,
    acl: 'public-read',
    Signature: signed.signature,
    'Content-Encoding': 'base64',
    AWSAccessKeyId: signed.AWSAccessKeyId,
    file: content,
  };
  for (const [name, value] of Object.entries(fields)) form.append(name, value);
  const { status, statusText, headers } = await withTimeLimit(uploadTimeLimitInMs, (signal) =>
    fetchMiddleware(host, { method: 'POST', body: form, signal }),
  ).catch((cause: unknown) => {
    throw new Error('No internet connection', { cause });
  });
  const location = headers.get('location');
  if (status === 204 && location) return location.replace('base64', 'media');
  throw new Error((status !== 204 && statusText) || 'Something went wrong with the media upload');
}

/** Puts a picture that lies on the phone into the object store, and gives its address there. */
export async function upload(path: string, { id }: CareCircleMember): Promise<string> {
  if (!id) throw new Error('Nobody is known whose picture this is');
  const content = await files.readAsBase64(path);
  const random = Math.random().toString(36).slice(2);
  const signature = await apiClient.request<Signature>('/family/upload-signature', 'post', {
    name: `${id}_${random}_${path.slice(path.lastIndexOf('/') + 1)}`,
    size: content.length,
    type: 'aac',
  });
  return store(signature, content);
}

/** From now on the picture is that of the client, else of the signed-in person. */
export const announceProfilePicture = (imageUrl: string, residentId?: string) =>
  residentId
    ? apiClient.request('/resident/change-profile-picture', 'post', { imageUrl, residentId })
    : apiClient.request('/user/change-profile-picture', 'post', { imageUrl });
