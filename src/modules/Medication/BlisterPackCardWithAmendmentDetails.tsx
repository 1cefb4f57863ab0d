import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { doseWasRecorded } from '@/domain/medication';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { getExactTime, getLatestEvent } from './MedicationCardWithAmendmentDetails';
import { MedicationCard } from './MedicationCard';
import { getBlisterPackLabelWithIcon } from './outcomeLabels';

interface Props {
  blisterPackMedications: readonly MedicationTaskInstance[];
  /** The number that the pack has today. */
  count: number;
  slot?: string;
  onBlisterPackSelected(medications: readonly MedicationTaskInstance[], count: number): void;
}

/** One card for all medicines of a pack that are taken together. */
export const BlisterPackCardWithAmendmentDetails = memo(function BlisterPackCardWithAmendmentDetails({
  blisterPackMedications: medications,
  count,
  slot,
  onBlisterPackSelected,
}: Props) {
  const { t } = useTranslation();
  const latest = medications.flatMap(({ events }) => getLatestEvent(events) ?? []);
  return (
    <MedicationCard
      title={t('medication.blister_pack_card.title')}
      count={count}
      testID="Blister pack"
      accessibilityLabel="Blister pack card"
      {...(latest.length > 0 && getBlisterPackLabelWithIcon(latest, medications))}
      slot={slot}
      timestamp={getExactTime(medications[0])}
      recordedAt={latest.at(-1)?.timestamp}
      hasBeenAmended={medications.some(({ events }) => events.length > 1)}
      isOpen={!latest.some(doseWasRecorded)}
      onSelected={() => onBlisterPackSelected(medications, count)}
    />
  );
});
