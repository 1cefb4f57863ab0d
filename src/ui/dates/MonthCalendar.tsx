import { DateTime } from 'luxon';
import { useMemo, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import Calendar from 'react-native-calendars/src/calendar';
import { configureTranslations } from '@/i18n/times/calendarNames';
import type { KitProps } from '@/ui/kitProps';
import { theme } from '@/ui/theme';
import { toDayKey, type MarkedDates } from './calculateMarkedDates';
import { CalendarDay, type JoinedMarking } from './CalendarDay';
import { CalendarHeader } from './CalendarHeader';

export interface CalendarDate {
  year: number;
  month: number;
  day: number;
  /** "yyyy-MM-dd", as every day of a calendar is named. */
  dateString: string;
}

export interface MonthCalendarProps extends KitProps {
  /** A day of the month that shows first; today's without it. */
  current?: string;
  minDate?: string;
  maxDate?: string;
  markedDates?: MarkedDates;
  /** Presses outside `minDate` to `maxDate` are ignored. */
  onDayPress(day: CalendarDate): void;
  ref?: Ref<View>;
}

/** The same in every calendar. */
export const chosenDay = { backgroundColor: theme.colors.darkTeal, textColor: theme.colors.white };
export const dayBetween = { backgroundColor: theme.colors.lightestTeal, textColor: theme.neutral[5] };

const monday = 1;
const calendarTheme = {
  calendarBackground: 'transparent',
  weekVerticalMargin: theme.space.xxxs,
  // On a narrow phone the days need all of the width.
  'stylesheet.calendar.main': { container: { paddingLeft: 0, paddingRight: 0 } },
};

/** Tells the ends of a range which colour they border on, so that the range looks like one band. */
function joinNeighbours(marked: MarkedDates): Record<string, JoinedMarking> {
  const colourOf = (day: string, days: number) =>
    marked[toDayKey(DateTime.fromISO(day).plus({ days }))]?.color;
  return Object.fromEntries(
    Object.entries(marked).map(([day, marking]) => {
      if (!marking.selected) return [day, marking];
      const before = marking.startingDay ? undefined : colourOf(day, -1);
      const after = marking.endingDay ? undefined : colourOf(day, 1);
      return [day, { ...marking, before, after }];
    }),
  );
}

export function MonthCalendar({
  current,
  minDate,
  maxDate,
  markedDates,
  onDayPress,
  accessibilityLabel,
  testID = 'calendar',
  style,
  ref,
}: MonthCalendarProps) {
  configureTranslations();
  const joined = useMemo(() => markedDates && joinNeighbours(markedDates), [markedDates]);
  return (
    <View ref={ref} role="group" aria-label={accessibilityLabel} style={[styles.frame, style]}>
      <Calendar
        testID={testID}
        theme={calendarTheme}
        current={current}
        minDate={minDate}
        maxDate={maxDate}
        firstDay={monday}
        monthFormat="MMMM yyyy"
        markingType="period"
        markedDates={joined}
        hideExtraDays
        customHeader={CalendarHeader}
        dayComponent={CalendarDay}
        onDayPress={({ year, month, day, dateString }) => onDayPress({ year, month, day, dateString })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // Days stay within a thumb's reach of each other on a tablet.
  frame: {
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    paddingHorizontal: theme.space.xxs,
    paddingVertical: theme.space.xs,
    backgroundColor: theme.colors.white,
    borderColor: theme.colors.lightPurple,
    borderWidth: theme.borderWidths.default,
    borderRadius: theme.radii.card,
  },
});
