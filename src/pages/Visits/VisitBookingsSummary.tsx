/*
 * Shows the planned hours of the selected week above a horizontal picker for its days. The summary
 * of the week comes from a query hook; its hours go to the header line and its days with bookings
 * to the picker. Choices of day or week are passed up through callbacks, and the new values return
 * as props. A failed download is announced by a snackbar, with a module-level timestamp shared
 * between mounts to keep the same failure from being announced twice.
 */
import { DateTime } from 'luxon';
import { useEffect, useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { NetworkStateValues } from '@/domain/networkState';
import { labelled } from '@/i18n/texts/labelled';
import { fromISOSetZone } from '@/i18n/times/dates';
import {
  invalidateVisitBookings,
  useVisitBookingsSummary,
  type VisitBookingsSummary as Summary,
} from '@/services/records/visitBookings';
import type { RootState } from '@/state/rootState';
import { showSnackbar } from '@/state/snackbar/snackbarActions';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { useChange } from '@/ui/timing/useChange';
import { HorizontalDatePicker } from './HorizontalDatePicker';
import { formatPlannedHoursTime } from './plannedHours';
import { getSelectableDateEnd, type Week } from './weeks';
import { hoursHeight } from './weekSizes';

interface Props {
  caregiverId: string;
  selectedDay: DateTime;
  today: DateTime;
  selectedWeek: Week;
  /** The last day whose visits the carer may see. */
  latestVisibleDay: DateTime;
  /**
   * The component doesn't hold the selection, so the parent has to answer with a new selectedDay
   * or selectedWeek for the change to show.
   */
  onDateChange(day: DateTime): void;
  onWeekChange(monday: DateTime): void;
}

const weeksBack = 6;

/** The cache remembers an error for longer than this page stays open. */
let lastErrorShownAt = 0;

function PlannedHours({ summary, isLoading }: { summary?: Summary; isLoading: boolean }) {
  const { t } = useTranslation();
  // Two kinds of nothing are kept apart: no summary, or one without the field, gives undefined and
  // shows "-", while a null total counts as 0 hours and is formatted.
  const hours = summary && 'totalPlannedHours' in summary ? (summary.totalPlannedHours ?? 0) : undefined;
  const text = hours === undefined ? '-' : formatPlannedHoursTime(hours, t);
  return (
    <View testID="shimmer-component" style={styles.hours}>
      <SvgIcon name="Clock" size="sm" iconColour="white" />
      {isLoading ? (
        <View style={styles.placeholder} />
      ) : (
        <ThemedText
          testID="totalPlannedHours"
          aria-label={labelled(t('visits_list_footer.total_planned_hours'), text)}
          fontSize="medium"
          color="white"
          maxFontSizeMultiplier={theme.maxFontScale}
        >
          {text}
        </ThemedText>
      )}
    </View>
  );
}

/** The week that the carer looks at: its hours, and its days to choose from. */
export function VisitBookingsSummary({
  caregiverId,
  selectedDay,
  today,
  selectedWeek,
  latestVisibleDay,
  onDateChange,
  onWeekChange,
}: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isOffline = useSelector(
    ({ networkState }: RootState) => networkState.networkStatus === NetworkStateValues.Offline,
  );
  const { data, isLoading, isFetching, isError, errorUpdatedAt } = useVisitBookingsSummary(
    caregiverId,
    selectedWeek,
  );
  // Zero stands for "no failure to announce". A retry under way counts as none, so the message
  // waits until that retry has failed too.
  const failedAt = isError && !isFetching ? errorUpdatedAt : 0;

  useEffect(() => {
    // With a last shown time of 1000, a remount that finds the same error (1000) stops here, while
    // a new failure at 5000 is announced. A failedAt of 0 stops here as well, as the stored time
    // is never below 0.
    if (failedAt <= lastErrorShownAt) return;
    // Set before dispatching, so a rerun of the effect for the same failure, for instance after a
    // change of t, shows nothing.
    lastErrorShownAt = failedAt;
    dispatch(
      showSnackbar({
        message: t('visits.rota_navigation.planned_visits.error'),
        error: true,
      }),
    );
  }, [failedAt, dispatch, t]);

  // A string compares by value, so a new DateTime for the same day isn't taken for another day.
  const date = selectedDay.toISODate();
  // Choosing another day marks the bookings of the selected week as out of date.
  useChange(date, () => void invalidateVisitBookings(caregiverId, selectedWeek));

  // Serves as a memo dependency in place of the DateTime object, whose identity may change while
  // the day stays the same.
  const latest = latestVisibleDay.toISODate();
  // Two ranges go to the picker: selectable is stretched to take in the selected day, enabled
  // isn't. With today at 15 June the first day is 4 May; a selected day of 1 May moves the
  // selectable start to 1 May, but the enabled range still begins on 4 May. Ending at endOf('day')
  // keeps the whole last visible day within it.
  const ranges = useMemo(() => {
    const first = today.minus({ weeks: weeksBack });
    const last = getSelectableDateEnd(today, latestVisibleDay);
    return {
      // A link, or a message about a changed rota, may name a day further away.
      selectable: { first: DateTime.min(first, selectedDay), last: DateTime.max(last, selectedDay) },
      enabled: { first, last: latestVisibleDay.endOf('day') },
    };
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the dates tell whether the days are others
  }, [today, latest, date]);

  // Offline, the hours are left out and the picker gets no booked days, even if the cache still
  // has a summary. The start of the week is read in today's time zone, falling back to UTC, so
  // that its days line up with today and the selected day.
  return (
    <View style={styles.ground}>
      {isOffline ? null : <PlannedHours summary={data} isLoading={isLoading} />}
      <HorizontalDatePicker
        {...ranges}
        selectedDay={selectedDay}
        today={today}
        selectedWeek={fromISOSetZone(selectedWeek.start, today.zoneName ?? 'utc')}
        daysWithVisitBookings={isOffline ? undefined : data?.daysWithVisitBookings}
        onDateChange={onDateChange}
        onWeekChange={onWeekChange}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  ground: {
    paddingBottom: theme.space.xxs,
    backgroundColor: theme.brand[4],
    ...theme.hanging,
  },
  hours: {
    minHeight: hoursHeight,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.space.xxs,
  },
  placeholder: {
    width: theme.space.xxl,
    height: theme.space.sm,
    borderRadius: theme.radii.rounded,
    backgroundColor: theme.brand[3],
  },
});
