/*
 * Lists the doses of one day as cards under the date. The doses are read from the store as
 * recorded and then arranged in two ways: into groups, which decide the cards, and into slots,
 * from which a pack gets its number. A pack becomes one card for its medicines, any other group a
 * card for its single dose. Pressing a card opens the matching details page with the ids of the
 * doses.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { countRecorders, getDecidingRecord } from '@/domain/decidingRecord';
import {
  getBlisterPackCount,
  getMedicationTimeSlotWithSplitNight,
  groupBySlotAndHour,
} from '@/domain/medicationTimeSlots';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { timeOfDay } from '@/i18n/texts/plannedTimes';
import { formatDate } from '@/i18n/times/agencyTimes';
import { describePack } from '@/modules/Medication/BlisterPackCardWithAmendmentDetails';
import { MedicationCard } from '@/modules/Medication/MedicationCard';
import { getMedicationLabelWithIcon } from '@/modules/Medication/outcomeLabels';
import { nameDoses } from '@/modules/Medication/openDetails';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import type { RootState } from '@/state/rootState';
import { getDosesAsRecorded } from '@/state/tasks/tasksSelectors';
import { ListHeading } from '@/ui/text/ListHeading';
import { aggregateTasksForCards, type CardGroup, isPack } from './cardGroups';

/**
 * The outcome and the time come from the deciding record alone, while the amendment mark and the
 * recorders look at all events: one event leaves the card unmarked, two mark it as amended.
 */
function MedicationHistoryCard({ medication }: { medication: MedicationTaskInstance }) {
  const { t } = useTranslation();
  // There may be no such record. Spreading the undefined result then adds no label, and the card
  // gets no recorded time.
  const latest = getDecidingRecord(medication.events);
  return (
    <MedicationCard
      title={medication.product.full_name}
      accessibilityLabel={t('spoken.medication_history_card')}
      {...(latest && getMedicationLabelWithIcon(latest.event_type))}
      time={timeOfDay(medication)}
      recordedAt={latest?.timestamp}
      hasBeenAmended={medication.events.length > 1}
      recorders={countRecorders(medication.events)}
      onSelected={() =>
        void NavigationService.navigate(MainStackScreen.TAKEN_MEDICATION_DETAILS, nameDoses([medication]))
      }
    />
  );
}

/**
 * The same count goes to the card and into the route, so the details page can show the number that
 * was pressed. The first medicine stands for the time of the pack, so the group must not be empty.
 */
function BlisterPackHistoryCard({ medications, count }: { medications: CardGroup; count: number }) {
  const { t } = useTranslation();
  return (
    <MedicationCard
      title={t('medication.blister_pack_history_card.title')}
      count={count}
      time={timeOfDay(medications[0]!)}
      accessibilityLabel={t('spoken.blister_history_card')}
      {...describePack(medications)}
      onSelected={() =>
        void NavigationService.navigate(MainStackScreen.TAKEN_BLISTER_PACK_DETAILS, {
          ...nameDoses(medications),
          count,
        })
      }
    />
  );
}

/** What was given on one day. Its packs have the numbers that they had in the list of that day. */
export const DailyTaskHistory = memo(function DailyTaskHistory({
  taskInstances,
}: {
  /**
   * The heading takes its date from the first one, so they must all belong to the same day.
   */
  taskInstances: readonly MedicationTaskInstance[];
}) {
  // Groups and slots are both built from this result, not from the prop, so that cards and pack
  // numbers rest on the same doses.
  const doses = useSelector((state: RootState) => getDosesAsRecorded(state, taskInstances));
  const groups = aggregateTasksForCards(doses);
  // Grouped with the same function that finds the slot of a pack below. With two different ones, a
  // dose at night could be filed under one slot and its number looked up under another.
  const slots = groupBySlotAndHour(doses, getMedicationTimeSlotWithSplitNight);
  return (
    <>
      <ListHeading>{formatDate(taskInstances[0]?.timestamp, 'dd MMMM yyyy')}</ListHeading>
      {groups.map((group) =>
        isPack(group) ? (
          <BlisterPackHistoryCard
            key={group[0]!.id}
            medications={group}
            count={getBlisterPackCount(slots, getMedicationTimeSlotWithSplitNight(group[0]!))}
          />
        ) : (
          <MedicationHistoryCard key={group[0]!.id} medication={group[0]!} />
        ),
      )}
    </>
  );
});
