/*
 * Shows a carer's visits for one day, with a week summary to change the day and notices around the
 * list. The selected day and week live in the store: useDays sets them from today's date or a
 * link, and the page reads visits, loading state and last sync time for that day back through
 * selectors. Choosing a day dispatches an action, and choosing a visit dispatches the attempt to
 * start it. Regaining the network fetches the day if it has not been synced yet, and the end of
 * each loading sends the screen view.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import type { DateTime } from 'luxon';
import { useCallback, useLayoutEffect, useMemo, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { ScheduledVisit } from '@/domain/scheduledVisits';
import { getVisitStatus } from '@/domain/visits';
import { daysDifference, readISO, readISOSetZone } from '@/i18n/times/dates';
import { writeDate } from '@/i18n/times/writeDate';
import { AgencyNotice } from '@/modules/AgencyNotice/AgencyNotice';
import { UnsentEscalationNotice, UnsentConcernNotice } from '@/modules/Escalation/officeNotices';
import { InProgressActivitiesBanner } from '@/modules/InProgressVisits/InProgressActivitiesBanner';
import { OfflineStatus } from '@/modules/NetworkStatus/OfflineStatus';
import type { PageRoute } from '@/navigation/routeParams';
import { invalidateVisitBookings } from '@/services/records/visitBookings';
import AnalyticsService from '@/services/vendors/analytics';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import type { RootState } from '@/state/rootState';
import { getCurrentTimezone, getCurrentUser } from '@/state/user/userSelectors';
import { stripVisitObservations } from '@/state/visit/stripVisitObservations';
import { attemptStartVisit } from '@/state/visit/visitActions';
import { getOngoingVisit } from '@/state/visit/visitSelectors';
import { attemptGetVisits, selectDate, selectWeek } from '@/state/visits/visitsActions';
import {
  getFutureVisitVisibilityDate,
  getLastVisitsSynchronisationTime,
  getSelectedDate,
  getVisitsToExecute,
  isLoadingVisits,
} from '@/state/visits/visitsSelectors';
import { InvisibleRefreshControl } from '@/ui/lists/InvisibleRefreshControl';
import { RefreshBanner } from '@/ui/lists/RefreshBanner';
import { PageContainer } from '@/ui/page/PageContainer';
import { useIsLow } from '@/ui/screen/useStickyHead';
import { useTitleSize } from '@/ui/screen/useTitleSize';
import { Heading } from '@/ui/text/Heading';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { Later } from '@/ui/timing/Later';
import { useChange } from '@/ui/timing/useChange';
import { useToday } from '@/ui/timing/useToday';
import { capitalise } from '@/utils/capitalise';
import { plannedHoursSum } from './plannedHours';
import { VisitBookingsSummary } from './VisitBookingsSummary';
import { VisitsList } from './VisitsList';
import { weekOf } from './weeks';
import { summaryHeight } from './weekSizes';

/**
 * Reduces a visit to ids and status for analytics. Missing caregivers count as an empty list.
 */
const analyticsPropertiesFromVisit = ({ id, status, caregivers = [] }: ScheduledVisit) => {
  // Collects the user ids of those caregivers for whom the given time is set. If one of two carers
  // has checked in and neither has left, the first list holds one id and the second is empty.
  const idsOf = (time: 'actual_start_at' | 'actual_end_at') =>
    caregivers.filter((caregiver) => caregiver[time]).map(({ user }) => user.id);
  return {
    id,
    status,
    caregivers_checked_in: idsOf('actual_start_at'),
    caregivers_checked_out: idsOf('actual_end_at'),
  };
};

/** "Friday, May 3". */
const titleOf = (day: DateTime) => capitalise(writeDate(day, 'title'));

/** The days of the page: it opens on today, or on the day that a link names. */
function useDays() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  // The page can be opened without parameters, in which case there is no date to follow.
  const { date } = useRoute<PageRoute<'Visits'>>().params ?? {};
  const zone = useSelector(getCurrentTimezone);
  const selectedDate = useSelector(getSelectedDate);
  const selectedWeek = useSelector((state: RootState) => state.visits.selectedWeek);
  const today = useToday(zone);
  // A stored date that is missing or can't be read falls back to today. The memo keeps the same
  // DateTime object between renders, which the effects and memos that depend on it rely on.
  const selectedDay = useMemo(
    () => readISO(selectedDate, zone)?.startOf('day') ?? today,
    [selectedDate, zone, today],
  );

  const showWeek = useCallback((day: DateTime) => void dispatch(selectWeek(weekOf(day))), [dispatch]);
  // Sets day and week together, so the summary shows the week that holds the day. showWeek alone
  // turns the week and leaves the selected day as it is.
  const showDay = useCallback(
    (day: DateTime) => {
      dispatch(selectDate(day));
      showWeek(day);
    },
    [dispatch, showWeek],
  );

  // Before anything is drawn: the store still holds the day of the last time.
  // A list that was left open over night shows the new day.
  useLayoutEffect(() => showDay(today), [showDay, today]);
  // A link is followed once, and again when it is tapped again.
  useLayoutEffect(() => {
    // Clearing the parameter below runs this effect again, and that run ends here. On opening, the
    // effect for today runs first and this one second, so a linked day wins. The two must keep
    // that order.
    if (date === undefined) return;
    // Services write a moment with an offset of their own, where it may be another day.
    const linked = readISOSetZone(date, zone);
    // A date that can't be read changes nothing, and the list stays on the day it has.
    if (linked) showDay(linked);
    // Cleared whether or not the date could be read. If it stayed, a second tap on the same link
    // would bring an equal value and the effect would not run.
    navigation.setParams({ date: undefined } as never);
  }, [date, zone, navigation, showDay]);

  return { zone, today, selectedDay, selectedWeek, showDay, showWeek };
}

function Visits() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { zone, today, selectedDay, selectedWeek, showDay, showWeek } = useDays();
  // The day as text, such as 2026-05-12. It is the key for loading state and sync time, and being
  // a string it compares by value where a DateTime would not.
  const date = selectedDay.toISODate();
  const me = useSelector(getCurrentUser)?.id ?? '';
  const visits = useSelector((state: RootState) => getVisitsToExecute(state, selectedDay));
  const isLoading = useSelector((state: RootState) => isLoadingVisits(state, date));
  const lastSyncAt = useSelector((state: RootState) => getLastVisitsSynchronisationTime(state, date));
  const latestVisibleText = useSelector(getFutureVisitVisibilityDate);
  // Without a readable limit from the store, today is the last visible day.
  const latestVisibleDay = useMemo(
    () => readISOSetZone(latestVisibleText, zone) ?? today,
    [latestVisibleText, zone, today],
  );
  const isOnline = !!useSelector(isNetworkAvailable);
  const { getState } = useStore<RootState>();
  // Tells an empty day from one that was not fetched yet: no visits and a sync time mean there are
  // none.
  const isDayKnown = !!lastSyncAt;
  // Stays empty until the day is known, so that no sum is shown for a list still to come. The
  // filter compares the written start with the day: a visit starting 2026-05-11T23:00 is listed on
  // the 12th if it runs on, but adds nothing to that day's hours.
  const plannedHours = useMemo(() => {
    if (!isDayKnown) return '';
    // The hours of a visit that runs on from yesterday count there.
    return plannedHoursSum(
      visits.filter(({ start_at }) => start_at.startsWith(date)),
      t,
    );
  }, [visits, date, isDayKnown, t]);

  // Nothing is sent at opening, since the list may still be loading. The properties are built when
  // the view is sent, and the ongoing visit is read from the store at that moment, so it causes no
  // renders here.
  const sendScreenView = useScreenView(
    'View Visits - Visits',
    () =>
      isLoading
        ? undefined
        : {
            number_of_visits: visits.length,
            visit_date_selected: selectedDay.toISO(),
            visits_displayed: visits.map(analyticsPropertiesFromVisit),
            visit: stripVisitObservations(getOngoingVisit(getState())),
            selected_date_days_difference_from_today: daysDifference(selectedDay),
          },
    { atOpening: false },
  );
  // Reacts to the end of loading, so a refresh of the same day sends the view again, with the
  // visits it brought.
  useChange(isLoading, () => {
    if (!isLoading) sendScreenView();
  });

  useChange(isOnline, () => {
    // The day was chosen without a signal.
    if (isOnline && !lastSyncAt) dispatch(attemptGetVisits(selectedDay, false));
  });

  const titleSize = useTitleSize();
  const isLow = useIsLow();
  const list = useRef<ScrollView>(null);
  // A new day starts at the top of the list. Refreshing the same day leaves the text of the date
  // as it was, so the scroll position stays.
  useChange(date, () => list.current?.scrollTo({ y: 0, animated: false }));

  // Serves both the pull on the list and the retry button. The bookings of the week are held apart
  // from the visits, so they are invalidated separately or the summary would keep its old figures.
  const refresh = () => {
    dispatch(attemptGetVisits(selectedDay, true));
    if (selectedWeek) void invalidateVisitBookings(me, selectedWeek);
  };

  // Kept stable between renders for the same user. The visit itself is not opened here: the action
  // gets the client, the carer and the visit id, and what follows is up to it.
  const selectVisit = useCallback(
    (visit: ScheduledVisit) => {
      void AnalyticsService.track('View Visits - Visit Selected', {
        visit_id: visit.id,
        visit: analyticsPropertiesFromVisit(visit),
        status_for_caregiver: getVisitStatus(visit, me),
      });
      dispatch(attemptStartVisit(visit.care_recipient_id, me, visit.id, null));
    },
    [dispatch, me],
  );

  // On a first opening the store may have no week yet. The layout effects in useDays still run
  // although nothing is drawn, and set one before the screen is painted. As above, this return
  // must come after the last hook.
  if (!me || !selectedWeek) return null;
  // Built once and placed in one of two spots below: fixed above the list, or scrolling with it on
  // a low screen. The placeholder has the height of the summary, so the list doesn't jump when the
  // summary replaces it.
  const head = (
    <>
      <View testID="network-banner" style={styles.offline}>
        <OfflineStatus isBrief message={isOnline ? undefined : t('visits_list.offline_alert')} />
      </View>
      <Later meanwhile={<View style={styles.week} />}>
        {() => (
          <VisitBookingsSummary
            caregiverId={me}
            selectedDay={selectedDay}
            today={today}
            selectedWeek={selectedWeek}
            latestVisibleDay={latestVisibleDay}
            onDateChange={showDay}
            onWeekChange={showWeek}
          />
        )}
      </Later>
    </>
  );
  // The refresh control is told that it is not refreshing, so progress shows in the RefreshBanner
  // instead. That banner is left out offline, where the head carries its own message.
  return (
    <PageContainer>
      {isLow ? null : head}
      <ScrollView
        ref={list}
        style={styles.list}
        contentContainerStyle={styles.content}
        refreshControl={<InvisibleRefreshControl refreshing={false} onRefresh={refresh} />}
      >
        {/* It would leave the visits no more than one card's room. */}
        {isLow ? head : null}
        <UnsentConcernNotice />
        <UnsentEscalationNotice />
        <AgencyNotice />
        {isOnline ? <RefreshBanner isFetching={isLoading} lastSyncAt={lastSyncAt} /> : null}
        <View style={[styles.heading, !isOnline && styles.lower]}>
          <Heading fontSize={titleSize} style={styles.day}>
            {date === today.toISODate() ? t('global.today') : titleOf(selectedDay)}
          </Heading>
          <ThemedText color="darkGray">{plannedHours}</ThemedText>
        </View>
        <VisitsList
          visits={visits}
          selectedDay={selectedDay}
          today={today}
          caregiverId={me}
          isOnline={isOnline}
          isLoading={isLoading}
          wasFetched={isDayKnown}
          plannedHours={plannedHours}
          onSelect={selectVisit}
          onRetry={refresh}
        />
      </ScrollView>
      <Later>{() => <InProgressActivitiesBanner />}</Later>
    </PageContainer>
  );
}

export default withProfiler(Visits, { name: 'page(Visits)' });

/**
 * The placeholder takes its height from the same constant as the summary sizes, so a change there
 * reaches both. The content grows to fill the list, which leaves its children the whole height
 * even when there are few visits.
 */
const styles = StyleSheet.create({
  week: {
    height: summaryHeight,
    backgroundColor: theme.brand[4],
    ...theme.hanging,
  },
  offline: { backgroundColor: theme.brand[4] },
  list: { flex: 1 },
  content: { flexGrow: 1 },
  heading: {
    flexDirection: 'row',
    alignItems: 'baseline',
    gap: theme.space.sm,
    paddingHorizontal: 18,
    paddingBottom: 10,
  },
  // Offline there is nothing to refresh.
  lower: { paddingTop: theme.space.sm },
  day: { flex: 1 },
});
