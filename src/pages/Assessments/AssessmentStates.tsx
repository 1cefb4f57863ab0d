import { useTranslation } from 'react-i18next';
import { LoadingRows } from '@/ui/LoadingRows';
import { PageContainer } from '@/ui/PageContainer';
import { PageHeading } from '@/ui/PageHeading';
import { ReasonPage } from '@/ui/ReasonPage';

/** While an assessment is being fetched. */
export const Loading = ({ title }: { title: string }) => (
  <PageContainer>
    <PageHeading title={title} />
    <LoadingRows />
  </PageContainer>
);

interface ErrorMessageProps {
  careRecipientName?: string;
  assessmentName: string;
}

/** When it could not be fetched. */
export function ErrorMessage({ careRecipientName = '', assessmentName }: ErrorMessageProps) {
  const { t } = useTranslation();
  const names = { careRecipientName, assessmentName };
  const reason = t('assessments.error_message.error_fetching_assessments', names);
  return <ReasonPage title={assessmentName} reason={reason} mood="think" />;
}
