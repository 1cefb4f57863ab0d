import { fetchRecord } from './fetchRecord';
import { buildPath } from './http';
import { useFetchedOnce } from './useFetchedOnce';

/** Where a document of a care plan can be loaded from, for a short while. */
export const useFile = (careRecipientId: string, fileId: string) =>
  useFetchedOnce(['care plan file', careRecipientId, fileId], () =>
    fetchRecord<{ download_url?: string }>(buildPath`/resident/${careRecipientId}/files/${fileId}`),
  );
