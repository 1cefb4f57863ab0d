/*
 * Shows the upcoming visits of the client given by the route; without parameters the id passed on
 * is undefined.
 */
import { useRoute } from '@react-navigation/native';
import { UpcomingVisits } from '@/modules/UpcomingVisits/UpcomingVisits';
import type { PageRoute } from '@/navigation/routeParams';
import { PageContainer } from '@/ui/page/PageContainer';

export default function UpcomingVisitsPage() {
  const { params } = useRoute<PageRoute<'UpcomingVisits'>>();
  return (
    <PageContainer hasLip>
      <UpcomingVisits careRecipientId={params?.careRecipientId} />
    </PageContainer>
  );
}
