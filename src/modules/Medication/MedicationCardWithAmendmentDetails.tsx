import { memo } from 'react';
import { codeableConceptToString } from '@/domain/codeableConcepts';
import {
  doseWasRecorded,
  MedicationScheduleType,
  MedicationTimingType,
  withoutOldNotices,
} from '@/domain/medication';
import type { MedicationEvent, MedicationTaskInstance } from '@/domain/taskInstances';
import { instant } from '@/i18n/times/deviceDates';
import { MedicationCard } from './MedicationCard';
import { getMedicationLabelWithIcon } from './outcomeLabels';
import { PRNCard } from './PRNCard';

/** The last to happen, whatever their order of arrival. */
export const getLatestEvent = (events: readonly MedicationEvent[]): MedicationEvent | undefined =>
  withoutOldNotices(events).reduce<MedicationEvent | undefined>(
    (latest, event) => (latest && instant(latest.timestamp) > instant(event.timestamp) ? latest : event),
    undefined,
  );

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
  const latest = getLatestEvent(events);
  return (
    <MedicationCard
      {...card}
      {...(latest && getMedicationLabelWithIcon(latest.event_type))}
      slot={slot}
      timestamp={getExactTime(medication)}
      recordedAt={latest?.timestamp}
      hasBeenAmended={events.length > 1}
      isOpen={!events.some(doseWasRecorded)}
    />
  );
});
