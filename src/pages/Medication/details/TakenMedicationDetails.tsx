import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { isAsNeeded } from '@/domain/medication';
import { nameDoses } from '@/modules/Medication/openDetails';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { ReadingScrollView } from '@/ui/page/ReadingScrollView';
import { theme } from '@/ui/theme';
import { describeSites } from '../describeSites';
import { directionsOf, routeOf } from '../prescription';
import { useMedicationTracking } from '../useMedicationTracking';
import { type DosePageProps, withNewestDoses } from '../withNewestDoses';
import { Facts, missing } from './Facts';
import { MedicationTaskInstanceLog } from './MedicationTaskInstanceLog';
import { PlannedTime } from './PlannedTime';
import { useOpenAsNeeded } from './useOpenAsNeeded';
import { useRecordAgain } from './useRecordAgain';
import { useRecordAgainButton } from './useRecordAgainButton';

/** What became of a dose. */
function TakenMedicationDetails({ medications }: DosePageProps) {
  const { t } = useTranslation();
  // The page describes the first dose alone, so the list must not be empty; the hooks for tracking
  // and recording take the list as it came.
  const [medication] = medications;
  const about = useMedicationTracking(medications);
  useScreenView('View Medication Details - Medication Management', () => about);

  const recordAgain = useRecordAgain(medications);
  const openAsNeeded = useOpenAsNeeded(medication);
  // Which way to go is decided at the press, from the dose as it was last drawn.
  useRecordAgainButton(medications, () => {
    // This must come before the choice of a record page: a dose given as needed would otherwise
    // skip the page that tells of its interval and maximum.
    if (isAsNeeded(medication)) return openAsNeeded();
    // A medicine with sites passes the body map before its record. An empty list has length 0 and
    // counts as no sites, just like a missing one.
    const screen = medication.body_sites?.length
      ? MainStackScreen.BODY_MAP_MEDICATION_DETAILS
      : MainStackScreen.RECORD_DOSE;
    // Only prepared here. `recordAgain` runs it after a yes, or at once when nothing was recorded;
    // after a no, or without permission to record, it is not run.
    const open = () => void NavigationService.navigate(screen, nameDoses(medications));
    void recordAgain(medications, open);
  });
  return (
    <PageContainer>
      <ReadingScrollView contentContainerStyle={styles.page}>
        <PageHeading
          showActiveVisitInfo
          title={medication.product.full_name}
          subtitle={<PlannedTime dose={medication} />}
        />
        <MedicationTaskInstanceLog taskInstance={medication} />
        <Facts
          facts={[
            [t('medication.taken_details.directions'), directionsOf(medication) || missing],
            [t('medication.taken_details.route'), routeOf(medication)],
            // The same cream may be for the other leg as well.
            [t('medication.medication_details.sites'), describeSites(medication)],
            [t('medication.taken_details.dose'), medication.dose_size || missing],
            [t('medication.medication_details.dose_range_additional_details'), medication.dose_range?.text],
            [t('medication.taken_details.additional_information'), medication.note],
          ]}
        />
      </ReadingScrollView>
    </PageContainer>
  );
}

export default withProfiler(withNewestDoses(TakenMedicationDetails), { name: 'TakenMedicationDetails' });

const styles = StyleSheet.create({ page: { paddingBottom: theme.space.lg } });
