import { useRoute } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import type { PageRoute } from '@/navigation/routeParams';
import { useScreenView } from '@/services/useScreenView';
import type { RootState } from '@/state/rootState';
import { getNoteForShift } from '@/state/shifts/shiftsSelectors';
import { Card } from '@/ui/Card';
import { PageContainer } from '@/ui/PageContainer';
import { PageHeading } from '@/ui/PageHeading';
import { ReadingScrollView } from '@/ui/ReadingScrollView';
import { theme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';

/** The office's note for a shift, whole. */
export default function Notes() {
  const { t } = useTranslation();
  const { shiftId } = useRoute<PageRoute<'ShiftNotes'>>().params;
  const note = useSelector((state: RootState) => getNoteForShift(state, shiftId));
  useScreenView('Shift notes viewed', () => ({ shift_id: shiftId }), { useV2: true });
  return (
    <PageContainer>
      <ReadingScrollView>
        <PageHeading title={t('shifts.notes')} />
        {note ? (
          <Card>
            <ThemedText regular selectable color={theme.neutral[5]}>
              {note}
            </ThemedText>
          </Card>
        ) : null}
      </ReadingScrollView>
    </PageContainer>
  );
}
