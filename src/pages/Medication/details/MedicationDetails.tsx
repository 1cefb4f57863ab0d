/*
 * Shows the prescription of a single dose with a floating button that leads to its record. The
 * newest doses arrive through withNewestDoses, and the same names made from them serve both ways
 * out: to the record when the button is pressed, or to the screen for a taken dose once it has
 * been given meanwhile.
 */
import { useTranslation } from 'react-i18next';
import { nameDoses } from '@/modules/Medication/openDetails';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { PageContainer } from '@/ui/page/PageContainer';
import { useMedicationTracking } from '../useMedicationTracking';
import { type DosePageProps, withNewestDoses } from '../withNewestDoses';
import { DoseInstructions } from './DoseInstructions';
import { RecordDoseButton } from './RecordDoseButton';
import { useGivenMeanwhile } from './useGivenMeanwhile';

/** What to know before a dose is given. */
function MedicationDetails({ medications, areStopped }: DosePageProps) {
  const { t } = useTranslation();
  // The page is about the first dose only, and reads it without a check, so the list must not be
  // empty.
  const [medication] = medications;
  const named = nameDoses(medications);
  useGivenMeanwhile(
    medications,
    () => void NavigationService.replace(MainStackScreen.TAKEN_MEDICATION_DETAILS, named),
  );
  const about = useMedicationTracking(medications);
  useScreenView('View Medication Details - Medication Management', () => about);
  // hasButton leaves room at the end of the scrolling text, which the floating button would
  // otherwise cover. The button asks whether recording is allowed at the press, before it calls
  // onRecord.
  return (
    <PageContainer>
      <DoseInstructions hasButton medication={medication} isStopped={areStopped} />
      <RecordDoseButton
        careRecipientId={medication.care_recipient_id}
        accessibilityLabel={t('spoken.record_dose')}
        onRecord={() => void NavigationService.navigate(MainStackScreen.RECORD_DOSE, named)}
      />
    </PageContainer>
  );
}

export default withProfiler(withNewestDoses(MedicationDetails), { name: 'MedicationDetails' });
