/*
 * Shows the instructions for one medication and a button that leads on to recording the dose. The
 * medication arrives whole in the route parameters and is passed on the same way, so nothing is
 * looked up here. The view is reported along with details from the tracking hook.
 */
import { useRoute } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { useMayRecordDose } from '@/modules/Medication/useMayRecordDose';
import { NavigationService } from '@/navigation/navigationService';
import type { PageRoute } from '@/navigation/routeParams';
import { MainStackScreen } from '@/navigation/routes';
import { useScreenView } from '@/services/useScreenView';
import { withProfiler } from '@/services/withProfiler';
import { Button } from '@/ui/Button';
import { PageContainer } from '@/ui/PageContainer';
import { DoseInstructions } from './DoseInstructions';
import { useMedicationTracking } from './useMedicationTracking';

/** What to know before a dose is given. */
function MedicationDetails() {
  const { t } = useTranslation();
  const { medication } = useRoute<PageRoute<'MedicationDetails'>>().params;
  // Gives back a function, so the check is made at the press and not when the page opens.
  const mayRecord = useMayRecordDose(medication.care_recipient_id);
  const about = useMedicationTracking([medication]);
  useScreenView('View Medication Details - Medication Management', () => about);
  const record = () => {
    // If the check says no, this page does nothing further and the carer stays on the
    // instructions.
    if (mayRecord()) NavigationService.navigate(MainStackScreen.RECORD_DOSE, { medication });
  };
  return (
    <PageContainer>
      <DoseInstructions hasButton medication={medication} />
      <Button
        primary
        floating
        testID="medication-record-dose"
        text={t('medication.medication_details.record_dose')}
        accessibilityLabel="Record scheduled dose"
        clickHandler={record}
      />
    </PageContainer>
  );
}

/**
 * The name is given as text, so it does not depend on the function's own name.
 */
export default withProfiler(MedicationDetails, { name: 'MedicationDetails' });
