import { useCallback, useEffect, useLayoutEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { getFullname } from '@/domain/personNames';
import type { RotaVisit } from '@/domain/rotas';
import { readISO } from '@/i18n/dates';
import { VisitsNotLoaded } from '@/modules/VisitsNotLoaded/VisitsNotLoaded';
import AnalyticsService from '@/services/analytics';
import { withProfiler } from '@/services/withProfiler';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import { getCareRecipientRota } from '@/state/careRecipientRota/careRecipientRotaActions';
import { getCareRecipientRotaValues, maySeeRota } from '@/state/careRecipientRota/careRecipientRotaSelectors';
import { getAllRecipients } from '@/state/careRecipients/careRecipientsSelectors';
import { getMultipleCareRecipientRotas } from '@/state/multipleCareRecipientsRotas/multipleCareRecipientsRotasActions';
import { getMultipleCareRecipientRotasValues } from '@/state/multipleCareRecipientsRotas/multipleCareRecipientsRotasSelectors';
import type { RootState } from '@/state/rootState';
import { Card } from '@/ui/Card';
import { EmptyState } from '@/ui/EmptyState';
import { Mascot } from '@/ui/Mascot';
import { ScrollableList } from '@/ui/ScrollableList';
import { Select } from '@/ui/Select';
import { theme } from '@/ui/theme';
import { NextVisit } from './NextVisit';

interface Props {
  /** Without it, of everybody whose coming visits may be seen. */
  careRecipientId?: string;
}

/** Downloads the rota when the list opens, when the connection comes back, and when it is pulled. */
function useRota(careRecipientId: string | undefined, recipientIds: string) {
  const dispatch = useDispatch();
  const isOnline = useSelector(isNetworkAvailable);
  const refresh = useCallback(() => {
    dispatch(
      careRecipientId
        ? getCareRecipientRota(careRecipientId)
        : getMultipleCareRecipientRotas(recipientIds.split(',').filter(Boolean)),
    );
  }, [dispatch, careRecipientId, recipientIds]);
  // Before anything is drawn: it would say for a moment that nothing could be loaded.
  useLayoutEffect(() => {
    if (isOnline) refresh();
  }, [isOnline, refresh]);
  const rota = useSelector((state: RootState) =>
    careRecipientId
      ? getCareRecipientRotaValues(state, careRecipientId)
      : getMultipleCareRecipientRotasValues(state),
  );
  return { rota, refresh };
}

function List({ careRecipientId }: Props) {
  const { t } = useTranslation();
  const recipients = useSelector(
    (state: RootState) => getAllRecipients(state).filter(({ id }) => maySeeRota(state, id)),
    shallowEqual,
  );
  const { rota, refresh } = useRota(careRecipientId, recipients.map(({ id }) => id).join());
  const { visits, loading, error, lastSyncAt } = rota;
  const [chosenId, setChosenId] = useState<string>();
  const shown = recipients.find(({ id }) => id === chosenId) ?? recipients[0];
  useEffect(() => void AnalyticsService.trackV2('View - Tamsel Upcoming Visits Tab'), []);

  const picker = !careRecipientId && recipients.length > 1 && (
    <Select
      accessibilityLabel={t('navigation.tabs.care_recipients')}
      items={recipients.map((recipient) => ({ label: getFullname(recipient), value: recipient.id }))}
      value={shown?.id}
      onChange={setChosenId}
      style={styles.picker}
    />
  );
  const nothing = visits.length
    ? { subtitle: t('log_page.zero_state_placeholder_message.nothing_to_display') }
    : { title: t('log_page.tabs.upcoming_visits.no_visits') };
  return (
    <ScrollableList
      data={careRecipientId ? visits : visits.filter(({ careRecipient }) => careRecipient?.id === shown?.id)}
      renderItem={drawVisit}
      keyExtractor={idOf}
      onRefresh={refresh}
      loading={loading}
      lastSyncAt={readISO(lastSyncAt)}
      ListBanner={picker}
      emptyStateComponent={
        lastSyncAt && !error ? (
          <EmptyState image={<Mascot mood="up" />} {...nothing} style={styles.middle} />
        ) : (
          <VisitsNotLoaded onRetry={refresh} style={styles.middle} />
        )
      }
    />
  );
}

const idOf = ({ id }: RotaVisit) => id;

const drawVisit = ({ item }: { item: RotaVisit }) => (
  <Card>
    <NextVisit visit={item} isUpcomingVisitsTab />
  </Card>
);

const styles = StyleSheet.create({
  picker: { marginHorizontal: theme.space.med, marginBottom: theme.space.sm },
  middle: { flexGrow: 1, justifyContent: 'center' },
});

/** The coming visits of one client, or of all whom a family member cares about. */
export const UpcomingVisits = withProfiler(List, { name: 'UpcomingVisits' });
