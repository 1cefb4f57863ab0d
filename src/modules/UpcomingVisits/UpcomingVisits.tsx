/*
 * Lists the visits still to come, of one given client or of the linked people whose rota may be
 * seen. useRota supplies the visits and their loading state; they are then filtered by time and,
 * without a given client, by the person chosen in the picker. The list is drawn anew with the
 * minute, so ended visits leave it. That there are no visits is said only after a sync without an
 * error.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { shallowEqual, useSelector } from 'react-redux';
import { getFullname } from '@/domain/personNames';
import type { RotaVisit } from '@/domain/rotas';
import { readISO } from '@/i18n/times/dates';
import { NotLoaded } from '@/modules/NotLoaded/NotLoaded';
import AnalyticsService from '@/services/vendors/analytics';
import { withProfiler } from '@/services/vendors/withProfiler';
import { maySeeRota } from '@/state/careRecipientRota/careRecipientRotaSelectors';
import { getAllRecipients } from '@/state/careRecipients/careRecipientsSelectors';
import type { RootState } from '@/state/rootState';
import { Mascot } from '@/ui/drawings/Mascot';
import { Select } from '@/ui/fields/Select';
import { Card } from '@/ui/lists/Card';
import { ScrollableList } from '@/ui/lists/ScrollableList';
import { EmptyState } from '@/ui/page/EmptyState';
import { Heading } from '@/ui/text/Heading';
import { theme } from '@/ui/theme';
import { useEveryMinute } from '@/ui/timing/useEveryMinute';
import { isStillToCome } from './isStillToCome';
import { NextVisit } from './NextVisit';
import { useRota } from './useRota';

interface Props {
  /** Without it, of everybody whose coming visits may be seen. */
  careRecipientId?: string;
}

function List({ careRecipientId }: Props) {
  const { t } = useTranslation();
  useEveryMinute();
  // The filter makes a new array each time, which by the default comparison would count as a
  // change after each action. shallowEqual compares the people in it one by one.
  const recipients = useSelector(
    (state: RootState) => getAllRecipients(state).filter(({ id }) => maySeeRota(state, id)),
    shallowEqual,
  );
  // Counts those with a hidden rota too: of two linked people with one visible, that one's name
  // still stands above the list, as a heading without a choice.
  const linkedCount = useSelector((state: RootState) => getAllRecipients(state).length);
  // Joined to one string, such as ann,bob, which stays equal between renders where a new array
  // would not.
  const { rota, refresh } = useRota(careRecipientId, recipients.map(({ id }) => id).join());
  const { visits, loading, error, lastSyncAt } = rota;
  const [chosenId, setChosenId] = useState<string>();
  // Only the id is remembered. Once that person is gone the search finds nobody and the first one
  // is shown, so the choice needs no reset.
  const shown = recipients.find(({ id }) => id === chosenId) ?? recipients[0];
  const coming = visits.filter(isStillToCome);
  useEffect(() => void AnalyticsService.trackV2('View - Tamsel Upcoming Visits Tab'), []);

  const picker =
    recipients.length > 1 ? (
      <Select
        accessibilityLabel={t('navigation.tabs.care_recipients')}
        items={recipients.map((recipient) => ({ label: getFullname(recipient), value: recipient.id }))}
        value={shown?.id}
        onChange={setChosenId}
        style={styles.picker}
      />
    ) : (
      <Heading style={styles.picker}>{getFullname(shown)}</Heading>
    );
  // Visits that are over, or that belong to another person, do not prove that none are planned, so
  // they get the neutral text. Only a rota without any visits is said to have none.
  const nothing = visits.length
    ? { subtitle: t('log_page.zero_state_placeholder_message.nothing_to_display') }
    : { title: t('log_page.tabs.upcoming_visits.no_visits') };
  // A given client's visits are not filtered by person. Otherwise everybody's are at hand, and
  // choosing another person only filters them differently.
  return (
    <ScrollableList
      data={careRecipientId ? coming : coming.filter(({ careRecipient }) => careRecipient?.id === shown?.id)}
      renderItem={drawVisit}
      keyExtractor={idOf}
      isForReading
      onRefresh={refresh}
      loading={loading}
      lastSyncAt={readISO(lastSyncAt)}
      // Whose visits these are, wherever they could be somebody else's.
      ListBanner={!careRecipientId && linkedCount > 1 && shown ? picker : undefined}
      emptyStateComponent={
        lastSyncAt && !error ? (
          <EmptyState image={<Mascot mood="up" />} {...nothing} />
        ) : (
          <NotLoaded text={t('visits.rota_navigation.planned_visits.error')} onRetry={refresh} />
        )
      }
    />
  );
}

/**
 * Kept outside the component, like drawVisit, so that the list is given the same functions on each
 * render.
 */
const idOf = ({ id }: RotaVisit) => id;

const drawVisit = ({ item }: { item: RotaVisit }) => (
  <Card>
    <NextVisit visit={item} isUpcomingVisitsTab />
  </Card>
);

const styles = StyleSheet.create({
  picker: { marginHorizontal: theme.space.med, marginBottom: theme.space.sm },
});

/** The coming visits of one client, or of all whom a family member cares about. */
export const UpcomingVisits = withProfiler(List, { name: 'UpcomingVisits' });
