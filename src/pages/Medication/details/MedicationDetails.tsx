import { useRoute } from '@react-navigation/native';
import { NavigationService } from '@/navigation/navigationService';
import type { PageRoute } from '@/navigation/routeParams';
import { MainStackScreen } from '@/navigation/routes';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { PageContainer } from '@/ui/page/PageContainer';
import { useMedicationTracking } from '../useMedicationTracking';
import { DoseInstructions } from './DoseInstructions';
import { RecordDoseButton } from './RecordDoseButton';
import { useDoseOnPage } from './useDosesOnPage';

/** What to know before a dose is given. */
function MedicationDetails() {
  const { params } = useRoute<PageRoute<'MedicationDetails'>>();
  const { medication, isStopped } = useDoseOnPage(params.medication);
  const about = useMedicationTracking([medication]);
  useScreenView('View Medication Details - Medication Management', () => about);
  return (
    <PageContainer>
      <DoseInstructions hasButton medication={medication} isStopped={isStopped} />
      <RecordDoseButton
        careRecipientId={medication.care_recipient_id}
        accessibilityLabel="Record scheduled dose"
        onRecord={() => void NavigationService.navigate(MainStackScreen.RECORD_DOSE, { medication })}
      />
    </PageContainer>
  );
}

export default withProfiler(MedicationDetails, { name: 'MedicationDetails' });
