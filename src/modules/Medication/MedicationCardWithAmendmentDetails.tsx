/*
 * Turns one medication task into the card that a list shows for it. A PRN task goes to PRNCard
 * before its events are read. Any other task takes its label, icon and recorded time from the
 * deciding event, while the number of events and of recorders sets the amended foot.
 */
import { useTranslation } from 'react-i18next';
import { memo } from 'react';
import { codeableConceptToString } from '@/domain/codeableConcepts';
import { countRecorders, getDecidingRecord, isRecorded } from '@/domain/decidingRecord';
import { MedicationScheduleType, MedicationTimingType } from '@/domain/medication';

import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { plannedTimeOf } from '@/i18n/texts/plannedTimes';
import { getTime } from '@/i18n/times/agencyTimes';
import { MedicationCard, type MedicationCardProps } from './MedicationCard';
import { getMedicationLabelWithIcon } from './outcomeLabels';
import { PRNCard } from './PRNCard';

/** Below the name of its part of the day a card tells the hour alone, and only where the plan is that exact. */
export function timeOnCard(dose: MedicationTaskInstance | undefined, slot: string | undefined) {
  const isExactTime = dose?.timing_type === MedicationTimingType.EXACT_TIME;
  if (!slot) return { time: plannedTimeOf(dose), isExactTime };
  // Under the slot "Evening" an exact dose yields both the slot and its hour. Otherwise the time
  // stays undefined, so MedicationCard draws no CardTime and its spoken label falls back to the
  // slot.
  return { slot, time: isExactTime ? getTime(dose.timestamp) : undefined, isExactTime };
}

interface Props extends Pick<MedicationCardProps, 'isAmongTasks'> {
  medication: MedicationTaskInstance;
  /** The part of the day that stands above the card. */
  slot?: string;
  /**
   * Pass a function that stays the same between renders, as a new one makes the memo render every
   * card again.
   */
  onMedicationSelected(medication: MedicationTaskInstance): void;
}

export const MedicationCardWithAmendmentDetails = memo(function MedicationCardWithAmendmentDetails({
  medication,
  slot,
  isAmongTasks,
  onMedicationSelected,
}: Props) {
  const { t } = useTranslation();
  const { product, type, as_needed, events } = medication;
  const card = {
    title: product.full_name,
    testID: product.full_name,
    accessibilityLabel: t('spoken.medication_card'),
    isAmongTasks,
    onSelected: () => onMedicationSelected(medication),
  };
  if (type === MedicationScheduleType.PRN)
    return <PRNCard {...card} subtitle={as_needed && codeableConceptToString(as_needed)} />;
  // For a dose with nothing but a "Not recorded" notice this is the notice itself: the card shows
  // its label and time, while isOpen keeps it from looking past.
  const latest = getDecidingRecord(events);
  return (
    <MedicationCard
      {...card}
      {...(latest && getMedicationLabelWithIcon(latest.event_type))}
      {...timeOnCard(medication, slot)}
      recordedAt={latest?.timestamp}
      hasBeenAmended={events.length > 1}
      recorders={countRecorders(events)}
      isOpen={!isRecorded(medication)}
    />
  );
});
