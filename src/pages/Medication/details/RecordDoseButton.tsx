import { useTranslation } from 'react-i18next';
import { useMayRecordDose } from '@/modules/Medication/useMayRecordDose';
import { Button } from '@/ui/buttons/Button';

interface Props {
  careRecipientId?: string;
  accessibilityLabel: string;
  /** Opens the record; not called while none may be begun. */
  onRecord(): void;
}

/** The next step below a prescription. */
export function RecordDoseButton({ careRecipientId, accessibilityLabel, onRecord }: Props) {
  const { t } = useTranslation();
  const mayRecord = useMayRecordDose(careRecipientId);
  return (
    <Button
      primary
      floating
      testID="medication-record-dose"
      text={t('medication.medication_details.record_dose')}
      accessibilityLabel={accessibilityLabel}
      clickHandler={() => {
        if (mayRecord()) onRecord();
      }}
    />
  );
}
