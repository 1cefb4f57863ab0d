/*
 * Draws what an assessment page shows while it has no assessment to show: placeholder rows, or a
 * page with a reason. ErrorMessage builds a sentence from the client's and the assessment's names
 * and hands it to NoAssessment, so both share one layout with the client's details above the
 * reason.
 */
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { getCallName } from '@/domain/personNames';
import { CareRecipientContent } from '@/modules/VisitPageHeading/CareRecipientContent';
import { CareRecipientHeading } from '@/modules/VisitPageHeading/CareRecipientHeading';
import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';
import { LoadingRows } from '@/ui/lists/LoadingRows';
import { PageContainer } from '@/ui/page/PageContainer';
import { ReasonPage } from '@/ui/page/ReasonPage';

interface Page {
  careRecipient: CareRecipientRecord;
  title: string;
}

/** While an assessment is being fetched. */
export const Loading = (page: Page) => (
  <PageContainer>
    <CareRecipientHeading {...page} />
    <LoadingRows />
  </PageContainer>
);

/** When there is nothing to read. */
export const NoAssessment = ({ careRecipient, ...rest }: Page & ComponentProps<typeof ReasonPage>) => (
  <ReasonPage {...rest} above={<CareRecipientContent careRecipient={careRecipient} />} />
);

/** When it could not be fetched. */
export function ErrorMessage(page: Page & { onRetry(): void }) {
  const { t } = useTranslation();
  const { careRecipient, title: assessmentName } = page;
  const careRecipientName = getCallName(careRecipient);
  const names = { careRecipientName, assessmentName };
  const reason = t('assessments.error_message.error_fetching_assessments', names);
  // Spreading page also carries onRetry and title through NoAssessment's remaining props to
  // ReasonPage; only careRecipient is taken out on the way, to be drawn above.
  return <NoAssessment {...page} reason={reason} mood="think" />;
}
