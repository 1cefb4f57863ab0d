import { useRoute } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { getFullname } from '@/domain/personNames';
import type { PageRoute } from '@/navigation/routeParams';
import { getRecipientById } from '@/state/careRecipients/careRecipientsSelectors';
import type { RootState } from '@/state/rootState';
import { PageContainer } from '@/ui/PageContainer';
import { PageHeading } from '@/ui/PageHeading';
import { placeholder } from '@/utils/placeholder';
import { CarePlanLinks } from './CarePlanLinks';

placeholder('Clients: pages', "a client's details");

export default function CareRecipientDetails() {
  const { careRecipientId } = useRoute<PageRoute<'CareRecipientDetails'>>().params;
  const careRecipient = useSelector((state: RootState) => getRecipientById(state, careRecipientId));
  if (!careRecipient) return null;
  return (
    <PageContainer>
      <PageHeading title={getFullname(careRecipient)} />
      <CarePlanLinks careRecipient={careRecipient} />
    </PageContainer>
  );
}
