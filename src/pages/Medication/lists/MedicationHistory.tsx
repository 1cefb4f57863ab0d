/*
 * Shows one client's medication history as a list of days, latest first, fetched page by page.
 * Opening the page, returning to it, refreshing the list and retrying all run through refresh,
 * which asks for page 1; reaching the end of the list asks for the page after those already
 * counted in the store. No days are kept here: requests are dispatched, and the selector hands
 * back the items, the loading state and the page count.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useMemo, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { getNow, readISO } from '@/i18n/times/dates';
import { instant } from '@/i18n/times/agencyTimes';
import { NotLoaded } from '@/modules/NotLoaded/NotLoaded';
import { useOnReturn } from '@/modules/OnReturn/useOnReturn';
import type { PageRoute } from '@/navigation/routeParams';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { getResidentMedicationTaskHistory } from '@/state/medicationTaskHistory/medicationTaskHistoryActions';
import { getMedicationTaskHistory } from '@/state/medicationTaskHistory/medicationTaskHistorySelectors';
import type { HistoryDay } from '@/state/medicationTaskHistory/medicationTaskHistoryTypes';
import type { RootState } from '@/state/rootState';
import { getOngoingVisitId } from '@/state/visit/visitSelectors';
import { Mascot } from '@/ui/drawings/Mascot';
import { ScrollableList } from '@/ui/lists/ScrollableList';
import { EmptyState } from '@/ui/page/EmptyState';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { useIsLow } from '@/ui/screen/useStickyHead';
import { DailyTaskHistory } from './DailyTaskHistory';

/**
 * The windows meet without overlap or gap. Page 1 runs from midnight seven days ago until now;
 * page 2 runs from midnight 14 days ago to the end of the day eight days ago.
 */
const daysPerPage = 7;
const pauseInMs = 1000;

const startOfDay = (daysAgo: number) => getNow().startOf('day').minus({ days: daysAgo });

/** Today and the seven days before it, then seven days a page. */
const windowOf = (page: number) => ({
  beginFilterDate: startOfDay(daysPerPage * page),
  endFilterDate: page === 1 ? getNow() : startOfDay(daysPerPage * (page - 1) + 1).endOf('day'),
});

const renderDay = ({ item }: { item: HistoryDay }) => <DailyTaskHistory taskInstances={item.item} />;

/** What a client was given in the last days, also by others. */
function MedicationHistory() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { recipientId } = useRoute<PageRoute<'MedicationHistory'>>().params;
  const { items, loading, lastSyncAt, pages } = useSelector((state: RootState) =>
    getMedicationTaskHistory(state, { recipientId }),
  );
  const visit_id = useSelector(getOngoingVisitId);
  useScreenView('View Medication History - Medication Management', () => ({
    care_recipient_id: recipientId,
    visit_id,
  }));

  const getHistory = (page: number) =>
    dispatch(getResidentMedicationTaskHistory(page, { recipientId, ...windowOf(page) }));
  // Minus infinity lets the first refresh through, whatever the clock says.
  const refreshedAt = useRef(-Infinity);
  const refresh = () => {
    // Opening, returning, refreshing and retrying share this ref, so two of them within a second
    // send one request.
    if (Date.now() - refreshedAt.current < pauseInMs) return;
    refreshedAt.current = Date.now();
    getHistory(1);
  };
  const goBackFurther = () => {
    // Where the pages so far brought nothing, the next would not either.
    const known = startOfDay(daysPerPage * pages).toMillis();
    // One dose later than the start of the oldest day fetched is enough to go on. With no items at
    // all, nothing more is asked for.
    if (items.some(({ date }) => instant(date) > known)) getHistory(pages + 1);
  };
  // Reads the current refresh without being a dependency, so the effect runs again for another
  // client but not after each render.
  const open = useEffectEvent(refresh);
  useEffect(() => open(), [recipientId]);

  useOnReturn(() => {
    // Whoever has gone back further would lose the place.
    if (pages <= 1) refresh();
  });

  // Sorts a copy, because sort works in place and the items belong to the store.
  const latestFirst = useMemo(() => [...items].sort((a, b) => instant(b.date) - instant(a.date)), [items]);
  const isLow = useIsLow();
  // Stands in one of two places: fixed above the list, or in a low window handed to the list as
  // its banner.
  const heading = <PageHeading showActiveVisitInfo />;
  return (
    <PageContainer>
      {isLow ? null : heading}
      <ScrollableList
        AgencyBanner={isLow ? heading : null}
        data={latestFirst}
        renderItem={renderDay}
        keyExtractor={({ date }) => date}
        loading={loading}
        lastSyncAt={readISO(lastSyncAt)}
        onRefresh={refresh}
        onScrollEnd={goBackFurther}
        emptyStateComponent={
          lastSyncAt ? (
            <EmptyState image={<Mascot mood="up" />} title={t('medication.task_history.empty_state')} />
          ) : (
            <NotLoaded text={t('tasks.download.error')} onRetry={refresh} />
          )
        }
      />
    </PageContainer>
  );
}

export default withProfiler(MedicationHistory, { name: 'MedicationHistory' });
