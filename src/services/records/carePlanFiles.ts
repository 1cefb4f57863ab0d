import { fetchRecord } from '@/services/requests/fetchRecord';
import { buildPath } from '@/services/requests/http';
import { useFetchedOnce } from '@/services/requests/useFetchedOnce';

/** Where a document of a care plan can be loaded from, for a short while. */
export const useFile = (careRecipientId: string, fileId: string) =>
  useFetchedOnce(
    ['care plan file', careRecipientId, fileId],
    () => fetchRecord<{ download_url?: string }>(buildPath`/resident/${careRecipientId}/files/${fileId}`),
    { isFixed: true },
  );
