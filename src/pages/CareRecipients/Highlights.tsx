/*
 * Shows a client's highlights as one card of reading text under the client's heading. The client
 * comes from a hook, not from a prop, and both the heading and the card draw from that same
 * record. The heading is the scroll view's first child, and the indices for what sticks come from
 * a hook as well.
 */
import { useTranslation } from 'react-i18next';
import { useClientOnPage } from '@/modules/ClientAccess/useClientOnPage';
import { CareRecipientHeading } from '@/modules/VisitPageHeading/CareRecipientHeading';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { Card } from '@/ui/lists/Card';
import { PageContainer } from '@/ui/page/PageContainer';
import { ReadingScrollView } from '@/ui/page/ReadingScrollView';
import { useStickyHead } from '@/ui/screen/useStickyHead';
import { ReadingText } from '@/ui/text/ReadingText';
import { textOf } from './clientFacts';

/** What the agency wants everybody to know about a client. */
function Highlights() {
  const { t } = useTranslation();
  const careRecipient = useClientOnPage();
  // Only the client's id goes along with the screen view, none of the text.
  useScreenView('View highlights tab - About me', () => ({ care_recipient_id: careRecipient.id }));
  return (
    <PageContainer>
      <ReadingScrollView stickyHeaderIndices={useStickyHead()}>
        <CareRecipientHeading careRecipient={careRecipient} title={t('care_plan.highlights.title')} />
        <Card>
          <ReadingText>{textOf(careRecipient.highlights)}</ReadingText>
        </Card>
      </ReadingScrollView>
    </PageContainer>
  );
}

export default withProfiler(Highlights, { name: 'Highlights' });
