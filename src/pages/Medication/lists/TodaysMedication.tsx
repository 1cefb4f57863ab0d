/*
 * Shows what a client takes today in two tabs, scheduled and as needed, that can be switched by
 * the tab bar or in the pager. The position held here drives the tab bar, the pager and the
 * tracking. Medicines are read from the store, grouped by type, and each group is handed to its
 * own MedicationTabView. A press on a tab goes to the pager first, and the position changes once
 * the pager reports it.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { MedicationTab } from '@/domain/medication';
import { omitInactivePRN } from '@/domain/medicationOutcomes';
import { countMedications } from '@/domain/medicationTimeSlots';
import { OfflineCarePlanStatus } from '@/modules/CarePlan/OfflineCarePlanStatus';
import type { PageRoute } from '@/navigation/routeParams';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { getRecipientById } from '@/state/careRecipients/careRecipientsSelectors';
import type { RootState } from '@/state/rootState';
import {
  getRecipientMedicationTasksGroupedBySession,
  type MedicationsByType,
} from '@/state/tasks/tasksOfDaySelectors';
import { getLastSyncAt, getRecipientTasks, isWholeDayKnown } from '@/state/tasks/tasksSelectors';
import { getOngoingVisitId } from '@/state/visit/visitSelectors';
import { SegmentedTabs } from '@/ui/lists/SegmentedTabs';
import { Pager, type PagerHandle } from '@/ui/media/Pager';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { useIsLow } from '@/ui/screen/useStickyHead';
import { LastSync } from '@/ui/text/LastSync';
import { theme } from '@/ui/theme';
import { MedicationTabView } from './MedicationTabView';

/**
 * The index in this list is the position of a tab. The titles, the tracked properties and the
 * numbers of MedicationTab used as initialTab have to keep the same order.
 */
const tabs = ['SCHEDULED', 'PRN'] as const satisfies (keyof MedicationsByType)[];

const properties = ['number_of_required_medications', 'number_of_additional_medications'];

/**
 * Drops the hours and keeps the slots: { MORNING: { 8: [a], 9: [b, c] } } becomes MORNING with the
 * ids of a, b and c. Missing medicines give an empty object, a missing hour adds nothing.
 */
const idsBySlot = (medications: MedicationsByType[keyof MedicationsByType] = {}) =>
  Object.fromEntries(
    Object.entries(medications).map(([slot, hours]) => [
      slot,
      Object.values(hours).flatMap((doses = []) => doses.map(({ id }) => id)),
    ]),
  );

/** What a client takes today, and what was given already: by the clock, and as needed. */
function TodaysMedication() {
  const { t } = useTranslation();
  const { recipientId, initialTab = MedicationTab.SCHEDULED } =
    useRoute<PageRoute<'TodaysMedication'>>().params;
  // The route only sets the tab at the start; after that the pager decides.
  const [position, setPosition] = useState<number>(initialTab);
  const pager = useRef<PagerHandle>(null);
  const medications = useSelector((state: RootState) =>
    getRecipientMedicationTasksGroupedBySession(state, recipientId, getRecipientTasks(state, recipientId)),
  );
  const recipient = useSelector((state: RootState) => getRecipientById(state, recipientId));
  const lastSyncAt = useSelector((state: RootState) => getLastSyncAt(state, recipientId));
  const isWhole = useSelector((state: RootState) => isWholeDayKnown(state, recipientId));
  const visit_id = useSelector(getOngoingVisitId);
  const isLow = useIsLow();

  const isOffered = omitInactivePRN(recipient ?? {});
  // A number appears only when the whole day is known, since a count of a part would read as the
  // total: with 3 medicines, the title ends in "(3)" or has no number at all.
  const withCount = (title: string, count: number) => (isWhole ? `${title} (${count})` : title);
  // As-needed medicines are counted through the same filter that MedicationTabView applies to its
  // cards, so inactive ones do not raise the number.
  const titles = [
    withCount(t('medication.today.scheduled'), countMedications(medications.SCHEDULED)),
    withCount(
      t('medication.today.as_needed'),
      countMedications(medications.PRN, (doses) => doses.filter(isOffered)),
    ),
  ];
  // A position outside the list falls back to the scheduled medicines.
  const shown = medications[tabs[position] ?? 'SCHEDULED'];
  const trackTabView = useScreenView(
    `View ${titles[position]} Medications - Medication Management`,
    () => ({
      [properties[position] ?? '']: countMedications(shown),
      medication_instance_ids_by_timeslot: idsBySlot(shown),
      care_recipient_id: recipientId,
      visit_id,
    }),
    { atOpening: false },
  );
  // Sees the medicines and titles of the latest render, while the effect depends on the position
  // alone. New data from a sync therefore does not count as another view.
  const trackTab = useEffectEvent(() => trackTabView());
  // Runs after the first render as well, so the opening tab is tracked from here; that is why the
  // hook is given atOpening: false.
  useEffect(() => trackTab(), [position]);

  // Built once and placed by height: above the pager, or in a low window inside both pages, where
  // it scrolls away with the cards.
  const head = (
    <>
      <PageHeading showActiveVisitInfo />
      <OfflineCarePlanStatus />
      {lastSyncAt ? <LastSync lastSyncAt={lastSyncAt} style={styles.sync} /> : null}
      <SegmentedTabs
        tabs={tabs.map((key, index) => ({
          key,
          title: titles[index] ?? '',
          testID: `medication-tab-${key.toLowerCase()}`,
        }))}
        position={position}
        onSelect={(index) => pager.current?.show(index)}
      />
    </>
  );
  return (
    <PageContainer>
      {isLow ? null : <View>{head}</View>}
      <Pager
        ref={pager}
        position={position}
        onPositionChange={setPosition}
        pages={tabs.map((tab) => (
          <MedicationTabView
            key={tab}
            tab={tab}
            recipientId={recipientId}
            medications={medications[tab]}
            head={isLow ? head : null}
          />
        ))}
      />
    </PageContainer>
  );
}

export default withProfiler(TodaysMedication, { name: 'TodaysMedication' });

const styles = StyleSheet.create({
  sync: { marginHorizontal: 18, marginBottom: theme.space.xs },
});
