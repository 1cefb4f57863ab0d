/*
 * Fits ReasonPage to the care plan pages by putting the client above the reason and the offline
 * status of the plan below it.
 */
import type { ComponentProps } from 'react';
import { OfflineCarePlanStatus } from '@/modules/CarePlan/OfflineCarePlanStatus';
import { CareRecipientContent } from '@/modules/VisitPageHeading/CareRecipientContent';
import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';
import { ReasonPage } from '@/ui/page/ReasonPage';

/**
 * Title, mood and retry keep the types of ReasonPage and are passed on untouched; subtitle becomes
 * its reason.
 */
interface Props extends Pick<ComponentProps<typeof ReasonPage>, 'title' | 'mood' | 'onRetry'> {
  careRecipient: CareRecipientRecord;
  subtitle: string;
}

/** A page that says why there is nothing to read. */
export const NoContent = ({ careRecipient, subtitle, ...rest }: Props) => (
  <ReasonPage {...rest} above={<CareRecipientContent careRecipient={careRecipient} />} reason={subtitle}>
    <OfflineCarePlanStatus />
  </ReasonPage>
);
