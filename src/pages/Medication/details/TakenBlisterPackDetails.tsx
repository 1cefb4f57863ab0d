/*
 * Shows a pack that has been dealt with, and leads to a further record of its medicines. The doses
 * arrive through `withNewestDoses`, while the number of the pack is read from the route. The
 * header button and the contents share one `recordAgain`, so both ways to a record pass the same
 * permission check and the same question; they differ only in the doses they hand over.
 */
import { useRoute } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { PageRoute } from '@/navigation/routeParams';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { ReadingScrollView } from '@/ui/page/ReadingScrollView';
import { theme } from '@/ui/theme';
import { useMedicationTracking } from '../useMedicationTracking';
import { type DosePageProps, withNewestDoses } from '../withNewestDoses';
import { BlisterPackContents } from './BlisterPackContents';
import { PlannedTime } from './PlannedTime';
import { useRecordAgainButton } from './useRecordAgainButton';
import { useRecordPackAgain } from './useRecordPackAgain';

/** What became of the medicines of a pack. */
function TakenBlisterPackDetails({ medications }: DosePageProps) {
  const { t } = useTranslation();
  // A count of 0, or none, leaves the number out: the title falls back to that of the pack card.
  const { count } = useRoute<PageRoute<'TakenBlisterPackDetails'>>().params;
  const about = useMedicationTracking(medications);
  useScreenView('View Medication Details - Medication Management', () => about);
  // The pack and its number are fixed here, but the doses are named at the call, so one medicine
  // can go without the rest.
  const recordAgain = useRecordPackAgain(medications, count);
  // The button passes no doses itself, so the whole pack is handed over here.
  useRecordAgainButton(medications, () => recordAgain(medications));
  return (
    <PageContainer>
      <ReadingScrollView contentContainerStyle={styles.page}>
        <PageHeading
          showActiveVisitInfo
          title={
            count
              ? t('medication.blister_taken_details.title', { count })
              : t('medication.blister_pack_card.title')
          }
          subtitle={
            <PlannedTime dose={medications[0]}>{t('medication.blister_taken_details.subtitle')}</PlannedTime>
          }
        />
        <BlisterPackContents medications={medications} onRecordAgain={recordAgain} />
      </ReadingScrollView>
    </PageContainer>
  );
}

export default withProfiler(withNewestDoses(TakenBlisterPackDetails), { name: 'TakenBlisterPackDetails' });

const styles = StyleSheet.create({ page: { paddingBottom: theme.space.lg } });
