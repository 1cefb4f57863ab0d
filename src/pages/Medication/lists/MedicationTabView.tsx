/*
 * Draws one tab of today's medication: cards under the headings of their time slots, or a message
 * where there are none. The medicines come in as a prop, while the client, the loading state and
 * what is known of today are read from the store. Each slot is turned into card groups by
 * groupSlotForCards, and each group becomes either a pack card or a single card. Without
 * medicines, NoMedication decides between loading, a failed download and a day that really is
 * empty.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { omitInactivePRN } from '@/domain/medicationOutcomes';
import {
  getBlisterPackCount,
  hasMedication,
  type MedicationsBySlot,
  sortedTimeSlotsWithSplitNight,
  toMedicationsWithSplitNightSlot,
} from '@/domain/medicationTimeSlots';
import { AgencyPermissions } from '@/domain/permissions';
import { getFirstname } from '@/domain/personNames';
import { titleOfSlot } from '@/i18n/texts/plannedTimes';
import type { TranslationKey } from '@/i18n/i18n';
import { BlisterPackCardWithAmendmentDetails } from '@/modules/Medication/BlisterPackCardWithAmendmentDetails';
import { MedicationCardWithAmendmentDetails } from '@/modules/Medication/MedicationCardWithAmendmentDetails';
import { openBlisterPack, openMedication } from '@/modules/Medication/openDetails';
import { NotLoaded } from '@/modules/NotLoaded/NotLoaded';
import { PartlyLoaded } from '@/modules/NotLoaded/PartlyLoaded';
import { useHasPermission } from '@/modules/PermissionControl/useHasPermission';
import { getRecipientById } from '@/state/careRecipients/careRecipientsSelectors';
import type { RootState } from '@/state/rootState';
import { getResidentTasks } from '@/state/tasks/tasksActions';
import { areRecipientTasksLoading, isTodayKnown } from '@/state/tasks/tasksSelectors';
import { LoadingIndicator } from '@/ui/buttons/LoadingIndicator';
import { Mascot } from '@/ui/drawings/Mascot';
import { EmptyState } from '@/ui/page/EmptyState';
import { ListHeading } from '@/ui/text/ListHeading';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { type CardGroup, groupSlotForCards, isPack } from './cardGroups';

/** The key of a tab is that of its medicines in the store. */
export type TabKey = 'SCHEDULED' | 'PRN';

interface SlotProps {
  /** Absent where the cards follow the day without saying so. */
  title?: TranslationKey;
  /**
   * Each group holds at least one dose, since the cards read the first without checking.
   */
  groups: readonly CardGroup[];
  /**
   * One number for the whole slot: if it has several pack cards, all of them receive this one.
   */
  packNumber: number;
  /**
   * Handed on when a single medicine is opened; packs open without it.
   */
  canViewBodyMaps: boolean;
}

/**
 * The first dose decides what a group becomes. A pack card gets the whole group, a single card
 * just that dose, whose id also serves as the key.
 */
function MedicationAdministrationTimeSlot({ title, groups, packNumber, canViewBodyMaps }: SlotProps) {
  const { t } = useTranslation();
  return (
    <>
      {title ? <ListHeading>{t(title)}</ListHeading> : null}
      {groups.map((group) =>
        isPack(group) ? (
          <BlisterPackCardWithAmendmentDetails
            key={group[0]!.id}
            blisterPackMedications={group}
            count={packNumber}
            slot={title && t(title)}
            onBlisterPackSelected={openBlisterPack}
          />
        ) : (
          <MedicationCardWithAmendmentDetails
            key={group[0]!.id}
            medication={group[0]!}
            slot={title && t(title)}
            onMedicationSelected={(medication) => openMedication(medication, canViewBodyMaps)}
          />
        ),
      )}
    </>
  );
}

/** There is nothing, or nobody knows. */
function NoMedication({ tab, recipientId }: { tab: TabKey; recipientId: string }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isLoading = useSelector((state: RootState) => areRecipientTasksLoading(state, recipientId));
  const isKnown = useSelector((state: RootState) => isTodayKnown(state, recipientId));
  const name = getFirstname(useSelector((state: RootState) => getRecipientById(state, recipientId)));
  // The order of these checks matters. Loading comes first, so that a retry shows progress instead
  // of the error, and "nothing planned" comes last, because an empty list proves nothing until
  // today is known.
  if (isLoading) return <EmptyState loading title={t('medication.today.loading')} />;
  if (!isKnown)
    return (
      <NotLoaded
        text={t('tasks.download.error')}
        onRetry={() => dispatch(getResidentTasks(recipientId, true))}
      />
    );
  const kind = tab === 'PRN' ? 'prn' : 'scheduled';
  // The key is put together from two choices: a PRN tab for a client without a name gives
  // medication.today.anon_empty_prn_title, a scheduled tab with a name gives
  // medication.today.empty_scheduled_title. All four combinations need a translation.
  return (
    <EmptyState
      image={<Mascot mood="up" />}
      title={t(`medication.today.${name ? '' : 'anon_'}empty_${kind}_title`, { name })}
      subtitle={tab === 'PRN' ? undefined : t('medication.today.empty_subtitle')}
    />
  );
}

interface Props {
  tab: TabKey;
  recipientId: string;
  /**
   * May be absent when the store has no medicines of this kind; it then counts as an empty day.
   */
  medications?: MedicationsBySlot;
  /** In a low window: what else would leave the list no room. */
  head?: ReactNode;
}

/** One kind of today's medication, in the order of the day. */
export function MedicationTabView({ tab, recipientId, medications = {}, head }: Props) {
  const { t } = useTranslation();
  const recipient = useSelector((state: RootState) => getRecipientById(state, recipientId));
  const isLoading = useSelector((state: RootState) => areRecipientTasksLoading(state, recipientId));
  const canViewBodyMaps = !!useHasPermission(AgencyPermissions.MEDICATION_BODY_MAP_VIEW);
  // Splits the night before anything is drawn. The loop below and the pack numbers must both use
  // these slots, as sortedTimeSlotsWithSplitNight names the slots after the split.
  const slots = toMedicationsWithSplitNightSlot(medications);
  // The empty object stands in until the client is in the store, so that the filter can be built
  // on the first render, too.
  const isOffered = omitInactivePRN(recipient ?? {});
  const hasCards = hasMedication(medications);
  return (
    <ScrollView
      // Without a card a keyboard scrolls the page itself.
      tabIndex={hasCards ? undefined : 0}
      testID={`medication-scroll-${tab.toLowerCase()}`}
      contentContainerStyle={styles.list}
    >
      {head}
      {hasCards ? (
        <>
          {isLoading ? <LoadingIndicator size="large" /> : null}
          <PartlyLoaded recipientId={recipientId} />
          {tab === 'PRN' ? (
            <>
              <ListHeading>{t('medication.today.as_required')}</ListHeading>
              <ThemedText regular color="darkGray" style={styles.protocol}>
                {t('medication.today.prn_read_protocol')}
              </ThemedText>
            </>
          ) : null}
          {sortedTimeSlotsWithSplitNight.map((slot) => {
            // A slot without medicines becomes an empty object and yields no groups.
            const groups = groupSlotForCards(slots[slot] ?? {}, isOffered);
            // Filtering may leave a slot without cards; it then gets no heading either.
            return groups.length ? (
              <MedicationAdministrationTimeSlot
                key={slot}
                title={tab === 'PRN' ? undefined : titleOfSlot(slot)}
                groups={groups}
                packNumber={getBlisterPackCount(slots, slot)}
                canViewBodyMaps={canViewBodyMaps}
              />
            ) : null;
          })}
        </>
      ) : (
        <NoMedication tab={tab} recipientId={recipientId} />
      )}
    </ScrollView>
  );
}

/**
 * flexGrow lets short content fill the height of the scroll view, which gives the empty state the
 * whole room.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingBottom: theme.space.lg },
  protocol: { marginHorizontal: 18, marginBottom: theme.space.sm },
});
