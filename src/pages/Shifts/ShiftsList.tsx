/*
 * Shows the shifts of one day on a scrolling page with a date picker at its head. `useSelectedDay`
 * turns the date in the store into a day in the user's time zone and starts a download if that day
 * is missing. The page reads the entry of that day from the store and hands it to `ShiftsOfDay`. A
 * new choice goes the same way round: `pick` writes it to the store, the selector returns it, and
 * the effect asks for its shifts.
 */
import { DateTime } from 'luxon';
import { useEffect, useLayoutEffect, useMemo } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { readISO } from '@/i18n/times/dates';
import { InProgressActivitiesBanner } from '@/modules/InProgressVisits/InProgressActivitiesBanner';
import { OfflineStatus } from '@/modules/NetworkStatus/OfflineStatus';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import type { RootState } from '@/state/rootState';
import { getShifts, selectDate } from '@/state/shifts/shiftsActions';
import { getShiftsPerDay, isDayMissing } from '@/state/shifts/shiftsSelectors';
import { getCurrentTimezone } from '@/state/user/userSelectors';
import { toDayKey } from '@/ui/dates/calculateMarkedDates';
import { DatePickerFilter } from '@/ui/dates/DatePickerFilter';
import { trackDatePickerFilter } from '@/ui/dates/trackDatePickerFilter';
import { InvisibleRefreshControl } from '@/ui/lists/InvisibleRefreshControl';
import { RefreshBanner } from '@/ui/lists/RefreshBanner';
import { HeadSheet } from '@/ui/page/HeadSheet';
import { PageContainer } from '@/ui/page/PageContainer';
import { useStickyHead } from '@/ui/screen/useStickyHead';
import { theme } from '@/ui/theme';
import { useToday } from '@/ui/timing/useToday';
import { ShiftsOfDay } from './ShiftsOfDay';

/** The chosen day; asks for it when it opens unless it was downloaded since it began. */
function useSelectedDay() {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const zone = useSelector(getCurrentTimezone);
  // The effect below clears the choice on mounting and whenever `today` is another object. It must
  // therefore stay the same object within a day, or a render would throw away what the user
  // picked.
  const today = useToday(zone);
  // Else the day chosen yesterday would be taken for today.
  useLayoutEffect(() => void dispatch(selectDate()), [today, dispatch]);
  // No date in the store means today, so the page moves on with the calendar by itself.
  const date = useSelector((state: RootState) => state.shifts.selectedDate) ?? toDayKey(today);
  const day = useMemo(() => DateTime.fromISO(date, { zone }), [date, zone]);
  useEffect(() => {
    // Read at the moment the effect runs, without subscribing. A failed download or a returning
    // network doesn't start the effect again; another date does.
    const state = getState();
    if (isDayMissing(state, date) && isNetworkAvailable(state)) dispatch(getShifts(date));
  }, [date, getState, dispatch]);
  return { today, date, day };
}

function ShiftsList() {
  const dispatch = useDispatch();
  const { today, date, day } = useSelectedDay();
  const entry = useSelector((state: RootState) => getShiftsPerDay(state, date));
  const lastSyncAt = useMemo(() => readISO(entry.lastSyncAt), [entry.lastSyncAt]);
  const isOnline = !!useSelector(isNetworkAvailable);
  useScreenView('Shifts viewed', () => ({}), { useV2: true });

  const refresh = () => {
    // Pulling the list down while offline asks for nothing.
    if (isOnline) dispatch(getShifts(date));
  };
  const pick = (picked: DateTime) => {
    const key = toDayKey(picked);
    // Today is stored as no choice at all. On 12 May, picking 12 May stores `undefined` and
    // picking 14 May stores its key.
    dispatch(selectDate(key === toDayKey(today) ? undefined : key));
  };

  return (
    <PageContainer>
      <ScrollView
        style={styles.list}
        contentContainerStyle={styles.content}
        stickyHeaderIndices={useStickyHead()}
        refreshControl={<InvisibleRefreshControl refreshing={entry.loading} onRefresh={refresh} />}
      >
        <HeadSheet style={styles.head}>
          <DatePickerFilter
            allowSingleDate
            hideInfo
            beginFilterDate={day}
            onChange={pick}
            onPress={() => trackDatePickerFilter('Shifts')}
          />
        </HeadSheet>
        <OfflineStatus />
        {isOnline ? <RefreshBanner isFetching={entry.loading} lastSyncAt={lastSyncAt} /> : null}
        <ShiftsOfDay day={day} entry={entry} isOnline={isOnline} onRetry={refresh} />
      </ScrollView>
      <InProgressActivitiesBanner />
    </PageContainer>
  );
}

export default withProfiler(ShiftsList, { name: 'ShiftsList' });

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { flexGrow: 1 },
  head: { marginBottom: theme.space.xs },
});
