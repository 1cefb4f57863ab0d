/*
 * Shows the full note of the shift named by the route, in selectable text. The shift page shows
 * the same note cut to one line and leads here.
 */
import { useRoute } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import type { PageRoute } from '@/navigation/routeParams';
import { useScreenView } from '@/services/vendors/useScreenView';
import { Card } from '@/ui/lists/Card';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { ReadingScrollView } from '@/ui/page/ReadingScrollView';
import { ThemedText } from '@/ui/text/ThemedText';
import { useOpenedShift } from './useOpenedShift';

/** The office's note for a shift, whole. */
export default function Notes() {
  const { t } = useTranslation();
  const { shiftId } = useRoute<PageRoute<'ShiftNotes'>>().params;
  // Undefined if the shift isn't found or has no note; the page then shows its heading alone.
  const note = useOpenedShift(shiftId)?.note;
  // The view is reported with the shift's id, whether or not there is a note.
  useScreenView('Shift notes viewed', () => ({ shift_id: shiftId }), { useV2: true });
  return (
    <PageContainer>
      <ReadingScrollView>
        <PageHeading title={t('shifts.notes')} />
        {note ? (
          <Card>
            <ThemedText regular selectable>
              {note}
            </ThemedText>
          </Card>
        ) : null}
      </ReadingScrollView>
    </PageContainer>
  );
}
