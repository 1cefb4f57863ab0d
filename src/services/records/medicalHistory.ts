/*
 * Loads a client's diagnoses once per client id while online, and drops entries whose term is
 * empty, so that a screen gets no blank lines to show.
 */
import { fetchList } from '@/services/requests/fetchList';
import { buildPath } from '@/services/requests/http';
import { useFetchedOnce } from '@/services/requests/useFetchedOnce';

interface MedicalHistoryEntry {
  id: string;
  selected_term: string;
}

/** What a client was diagnosed with. It waits for a connection. */
export const useMedicalHistory = (recipientId: string, isOnline: boolean) =>
  useFetchedOnce(
    ['medical history', recipientId],
    async () =>
      (await fetchList<MedicalHistoryEntry>(buildPath`/resident/${recipientId}/medical-history`)).filter(
        ({ selected_term }) => selected_term,
      ),
    { enabled: isOnline },
  );
