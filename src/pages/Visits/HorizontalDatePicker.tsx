import type { DateTime } from 'luxon';
import { startTransition, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { theme } from '@/ui/theme';
import { type DayRange, WeekOfDays } from './WeekOfDays';
import { mondaysBetween } from './weeks';

interface Props {
  selectedDay: DateTime;
  today: DateTime;
  /** Any moment of the week that shows. */
  selectedWeek: DateTime;
  selectable: DayRange;
  /** The days that can be chosen among those that show. */
  enabled: DayRange;
  daysWithVisitBookings?: Record<string, unknown> | null;
  onDateChange(day: DateTime): void;
  onWeekChange(monday: DateTime): void;
}

/** On the narrowest phones it gives way to the days, which must not get smaller than a thumb. */
const marginOf = (windowWidth: number) =>
  Math.max(0, Math.min(theme.space.med, (windowWidth - 7 * theme.touchTarget) / 2));
const restInMs = 100;

/** A strip of days, one week to a page. */
export function HorizontalDatePicker({
  selectedDay,
  today,
  selectedWeek,
  selectable,
  enabled,
  daysWithVisitBookings,
  onDateChange,
  onWeekChange,
}: Props) {
  const windowWidth = useWindowDimensions().width;
  const margin = marginOf(windowWidth);
  const width = windowWidth - 2 * margin;
  const mondays = useMemo(() => mondaysBetween(selectable.first, selectable.last), [selectable]);
  const selectedIndex = Math.max(
    0,
    mondays.findLastIndex((monday) => monday <= selectedWeek),
  );
  const strip = useRef<ScrollView>(null);
  /** The page on which the strip stands, or is about to. */
  const page = useRef(selectedIndex);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Pages far from sight are empty.
  const [nearest, setNearest] = useState(selectedIndex);
  // The neighbours of the first page are drawn after it.
  const [reach, setReach] = useState(0);
  useEffect(() => startTransition(() => setReach(1)), []);

  const show = useCallback(
    (index: number) => strip.current?.scrollTo({ x: index * width, animated: false }),
    [width],
  );

  useEffect(() => {
    if (page.current === selectedIndex) return;
    page.current = selectedIndex;
    show(selectedIndex);
    setNearest(selectedIndex);
  }, [selectedIndex, show]);
  useEffect(() => () => clearTimeout(settling.current), []);

  const settle = (index: number) => {
    const monday = mondays[index];
    if (index === page.current || !monday) return;
    page.current = index;
    onWeekChange(monday);
  };

  return (
    <ScrollView
      ref={strip}
      testID="horizontalCalendar"
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      contentOffset={{ x: selectedIndex * width, y: 0 }}
      onLayout={() => show(page.current)}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => {
        // Behind another page a browser tells of the first week, wherever the strip stands.
        if (!nativeEvent.layoutMeasurement.width) return;
        const index = Math.round(nativeEvent.contentOffset.x / width);
        setNearest(index);
        clearTimeout(settling.current);
        settling.current = setTimeout(() => settle(index), restInMs);
      }}
      style={[styles.strip, { marginHorizontal: margin }]}
    >
      {mondays.map((monday, index) =>
        Math.abs(index - nearest) > reach ? (
          <View key={monday.toISODate()} style={{ width }} />
        ) : (
          <WeekOfDays
            key={monday.toISODate()}
            monday={monday}
            width={width}
            selected={selectedDay.toISODate()}
            today={today.toISODate()}
            enabled={enabled}
            isOnScreen={index === nearest}
            daysWithVisitBookings={daysWithVisitBookings}
            onDateChange={onDateChange}
          />
        ),
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ strip: { flexGrow: 0 } });
