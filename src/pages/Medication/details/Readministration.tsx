/*
 * Puts a button into the navigation header and asks for confirmation before a recorded dose is
 * given again. A press passes the mayRecord check, is tracked and sets isAsking, which opens the
 * popup. Confirming tracks a second event, closes the popup and calls onConfirm; dismissing only
 * closes it. The popup stays in the page while the button lives in the header, so the two meet
 * only through that state.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { useMayRecordDose } from '@/modules/Medication/useMayRecordDose';
import AnalyticsService from '@/services/vendors/analytics';
import { IconButton } from '@/ui/buttons/IconButton';
import { Popup } from '@/ui/popups/Popup';
import { useMedicationTracking } from '../useMedicationTracking';

interface Props {
  medications: readonly MedicationTaskInstance[];
  /**
   * Selects the group of texts for the popup: 'taken_details' reads
   * medication.taken_details.readminister and its siblings.
   */
  texts: 'taken_details' | 'blister_taken_details';
  /** Leads to the record. */
  onConfirm(): void;
}

function ReadministerButton({ medications, onPress }: Pick<Props, 'medications'> & { onPress(): void }) {
  const mayRecord = useMayRecordDose(medications[0]?.care_recipient_id);
  const about = useMedicationTracking(medications);
  const press = () => {
    // When recording is not allowed, the press ends here, with neither tracking nor a question.
    if (!mayRecord()) return;
    void AnalyticsService.track('Click Re-administer Medication - Medication Management', about);
    onPress();
  };
  return (
    <IconButton
      testID="medication-re-administer-button"
      icon="FlipCamera"
      color="darkPurple"
      accessibilityLabel="Readminister medication"
      onPress={press}
    />
  );
}

/** In the header of a dose that has its record: gives it once more, after a question. */
export function Readministration({ medications, texts, onConfirm }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const about = useMedicationTracking(medications);
  const [isAsking, setIsAsking] = useState(false);
  useLayoutEffect(() => {
    const button = () => <ReadministerButton medications={medications} onPress={() => setIsAsking(true)} />;
    // The header keeps the button it was given, so medications must be a dependency, or the button
    // would go on checking and tracking the old doses. A parent that passes a new array on each
    // render sets the option anew each time.
    navigation.setOptions({ headerRight: button });
  }, [navigation, medications]);

  const confirm = () => {
    void AnalyticsService.track('Re-administer Medication Confirmation - Medication Management', about);
    // Closes the question before onConfirm leads away, so that it is not still open on return.
    setIsAsking(false);
    onConfirm();
  };
  return (
    <Popup
      isHarmful
      show={isAsking}
      title={t(`medication.${texts}.readminister`)}
      confirmText={t(`medication.${texts}.confirm_readminister`)}
      dismissText={t(`medication.${texts}.cancel_readminister`)}
      onConfirm={confirm}
      onDismiss={() => setIsAsking(false)}
    />
  );
}
