import { OfflineCarePlanStatus } from '@/modules/CarePlan/OfflineCarePlanStatus';
import { PageContainer } from '@/ui/PageContainer';
import { PageHeading } from '@/ui/PageHeading';

/** A page that says why there is nothing to read. */
export const NoContent = ({ title, subtitle }: { title: string; subtitle: string }) => (
  <PageContainer>
    <PageHeading title={title} subtitle={subtitle} />
    <OfflineCarePlanStatus />
  </PageContainer>
);
