import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { getOpenDoses } from '@/domain/blisterPacks';
import { countRecorders, getDecidingRecord } from '@/domain/decidingRecord';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { i18n } from '@/i18n/i18n';
import { timeOnCard } from './MedicationCardWithAmendmentDetails';
import { MedicationCard, type MedicationCardProps } from './MedicationCard';
import { getBlisterPackLabelWithIcon } from './outcomeLabels';

interface Props extends Pick<MedicationCardProps, 'isAmongTasks'> {
  blisterPackMedications: readonly MedicationTaskInstance[];
  /** The number that the pack has on its day. */
  count: number;
  /** The part of the day that stands above the card. */
  slot?: string;
  onBlisterPackSelected(medications: readonly MedicationTaskInstance[], count: number): void;
}

/** What a card says of the pack: its outcome, or how many of its medicines have one. */
export function describePack(medications: readonly MedicationTaskInstance[]): Partial<MedicationCardProps> {
  const total = medications.length;
  const completed = total - getOpenDoses(medications).length;
  const foot = {
    hasBeenAmended: medications.some(({ events }) => events.length > 1),
    recorders: Math.max(0, ...medications.map(({ events }) => countRecorders(events))),
  };
  if (completed && completed < total)
    return {
      ...foot,
      subtitle: i18n.t('tasks.visit_tasks_list.progress_recorded', { completed, total }),
    };
  const latest = medications.flatMap(({ events }) => getDecidingRecord(events) ?? []);
  return {
    ...foot,
    ...(latest.length > 0 && getBlisterPackLabelWithIcon(latest, medications)),
    recordedAt: latest.at(-1)?.timestamp,
  };
}

/** One card for all medicines of a pack that are taken together. */
export const BlisterPackCardWithAmendmentDetails = memo(function BlisterPackCardWithAmendmentDetails({
  blisterPackMedications: medications,
  count,
  slot,
  isAmongTasks,
  onBlisterPackSelected,
}: Props) {
  const { t } = useTranslation();
  return (
    <MedicationCard
      title={t('medication.blister_pack_card.title')}
      count={count}
      testID="Blister pack"
      accessibilityLabel={t('spoken.blister_card')}
      isAmongTasks={isAmongTasks}
      {...describePack(medications)}
      {...timeOnCard(medications[0], slot)}
      isOpen={getOpenDoses(medications).length > 0}
      onSelected={() => onBlisterPackSelected(medications, count)}
    />
  );
});
