import { useRoute } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import type { PageRoute } from '@/navigation/routeParams';
import { getRecipientById } from '@/state/careRecipients/careRecipientsSelectors';
import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';
import type { RootState } from '@/state/rootState';

/** The client whom the page's route names, as the phone knows them by now: an allergy may have become known meanwhile. */
export function useClientOnPage(): CareRecipientRecord {
  const { careRecipientId } = useRoute<PageRoute<'Highlights'>>().params;
  return (
    useSelector((state: RootState) => getRecipientById(state, careRecipientId)) ?? { id: careRecipientId }
  );
}
