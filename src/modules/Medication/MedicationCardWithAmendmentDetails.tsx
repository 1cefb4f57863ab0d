import { memo } from 'react';
import { codeableConceptToString } from '@/domain/codeableConcepts';
import { doseWasRecorded, MedicationScheduleType, MedicationTimingType } from '@/domain/medication';
import { countRecorders, getDecidingRecord } from '@/domain/medicationOutcomes';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { MedicationCard } from './MedicationCard';
import { getMedicationLabelWithIcon } from './outcomeLabels';
import { PRNCard } from './PRNCard';

/** A dose shows its time only where the plan is that exact. */
export const getExactTime = (dose?: MedicationTaskInstance): string | undefined =>
  dose?.timing_type === MedicationTimingType.EXACT_TIME ? dose.timestamp : undefined;

interface Props {
  medication: MedicationTaskInstance;
  slot?: string;
  onMedicationSelected(medication: MedicationTaskInstance): void;
}

export const MedicationCardWithAmendmentDetails = memo(function MedicationCardWithAmendmentDetails({
  medication,
  slot,
  onMedicationSelected,
}: Props) {
  const { product, type, as_needed, events } = medication;
  const card = {
    title: product.full_name,
    testID: product.full_name,
    accessibilityLabel: 'Regular medication card',
    onSelected: () => onMedicationSelected(medication),
  };
  if (type === MedicationScheduleType.PRN)
    return <PRNCard {...card} subtitle={as_needed && codeableConceptToString(as_needed)} />;
  const latest = getDecidingRecord(events);
  return (
    <MedicationCard
      {...card}
      {...(latest && getMedicationLabelWithIcon(latest.event_type))}
      slot={slot}
      timestamp={getExactTime(medication)}
      recordedAt={latest?.timestamp}
      hasBeenAmended={events.length > 1}
      recorders={countRecorders(events)}
      isOpen={!events.some(doseWasRecorded)}
    />
  );
});
