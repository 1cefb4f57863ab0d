import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { useMayRecordDose } from '@/modules/Medication/useMayRecordDose';
import { dismissSnackbar } from '@/state/snackbar/snackbarActions';
import { Button } from '@/ui/Button';

interface Props {
  careRecipientId?: string;
  accessibilityLabel: string;
  /** Opens the record; not called while none may be begun. */
  onRecord(): void;
}

/** The next step below a prescription. */
export function RecordDoseButton({ careRecipientId, accessibilityLabel, onRecord }: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const mayRecord = useMayRecordDose(careRecipientId);
  return (
    <Button
      primary
      floating
      testID="medication-record-dose"
      text={t('medication.medication_details.record_dose')}
      accessibilityLabel={accessibilityLabel}
      clickHandler={() => {
        if (!mayRecord()) return;
        // "Dose recorded.", said of the last one, would lie over the question about this one.
        dispatch(dismissSnackbar());
        onRecord();
      }}
    />
  );
}
