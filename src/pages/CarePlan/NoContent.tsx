import type { ComponentProps } from 'react';
import { OfflineCarePlanStatus } from '@/modules/CarePlan/OfflineCarePlanStatus';
import { ReasonPage } from '@/ui/ReasonPage';

interface Props extends Pick<ComponentProps<typeof ReasonPage>, 'title' | 'mood'> {
  subtitle: string;
}

/** A page that says why there is nothing to read. */
export const NoContent = ({ title, subtitle, mood }: Props) => (
  <ReasonPage title={title} reason={subtitle} mood={mood}>
    <OfflineCarePlanStatus />
  </ReasonPage>
);
