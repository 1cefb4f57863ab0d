/*
 * Draws seven days in a row from a given Monday, each with its letter, its number in a disc and a
 * mark for booked visits. The week works out the state of each day by comparing ISO dates and
 * hands it down; a day only draws it and reports a tap, which goes up as the DateTime of that day.
 * Nothing is kept here: the selection comes back through the props.
 */
import type { DateTime } from 'luxon';
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { writeDate, writePattern } from '@/i18n/times/writeDate';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';
import { dayGap, discSize, markSize } from './weekSizes';

/**
 * Both ends can be chosen. Days are compared as moments, and each has the time of day of `monday`,
 * so a `last` earlier in its day than that would shut out its own date.
 */
export interface DayRange {
  first: DateTime;
  last: DateTime;
}

/**
 * `memo` compares these by identity: the week is spared a redraw only if the caller keeps the same
 * `monday`, `enabled`, bookings and callback between renders.
 */
interface WeekOfDaysProps {
  monday: DateTime;
  width: number;
  /** ISO dates. */
  selected: string;
  today: string;
  enabled: DayRange;
  /** Its neighbours wait beside it: who reads the screen step by step would never come to the end of the weeks. */
  isOnScreen: boolean;
  /**
   * Keyed by ISO date. Any truthy value marks the day, even an empty list; null or undefined marks
   * none.
   */
  daysWithVisitBookings?: Record<string, unknown> | null;
  onDateChange(day: DateTime): void;
}

interface DayProps {
  day: DateTime;
  isSelected: boolean;
  isToday: boolean;
  isDisabled: boolean;
  isBooked: boolean;
  isOnScreen: boolean;
  onPress(): void;
}

const Day = ({ day, isSelected, isToday, isDisabled, isBooked, isOnScreen, onPress }: DayProps) => {
  // The selected disc is white, so its number needs the brand colour to be seen.
  const colour = isSelected ? theme.brand[4] : theme.colors.white;
  // What the ring and the mark show, for screen readers; the false ones are filtered out before
  // joining. `i18n` is read directly here, so the texts change only because the week is drawn anew
  // with the language.
  const marks = [isToday && i18n.t('global.today'), isBooked && i18n.t('navigation.tabs.visits')];
  return (
    <Touchable
      testID="calendarDay"
      aria-label={writeDate(day, 'weekdayAndDate')}
      aria-valuetext={marks.filter(Boolean).join(', ')}
      aria-selected={isSelected}
      disabled={isDisabled}
      tabIndex={isOnScreen && !isDisabled ? 0 : -1}
      onPress={onPress}
      style={[styles.day, isDisabled && styles.disabled]}
    >
      <ThemedText fontSize="small" color="white" maxFontSizeMultiplier={theme.maxFontScale}>
        {writePattern(day, 'ccccc')}
      </ThemedText>
      <View testID="dayNumber" style={[styles.disc, isToday && styles.today, isSelected && styles.selected]}>
        <ThemedText
          testID="dayNumberText"
          fontWeight="bold"
          color={colour}
          maxFontSizeMultiplier={theme.maxFontScale}
        >
          {day.day}
        </ThemedText>
      </View>
      <View
        testID={isBooked ? day.toISODate() : undefined}
        style={[styles.mark, isBooked && styles.booked]}
      />
    </Touchable>
  );
};

/** One page of the strip. */
export const WeekOfDays = memo(function WeekOfDays({
  monday,
  width,
  selected,
  today,
  enabled,
  isOnScreen,
  daysWithVisitBookings,
  onDateChange,
}: WeekOfDaysProps) {
  // Draws the week anew when the language changes.
  useTranslation();
  // Hidden from screen readers while off screen; the days also leave the tab order then, through
  // `tabIndex`.
  return (
    <View aria-hidden={!isOnScreen} style={[styles.week, { width }]}>
      {Array.from({ length: 7 }, (_, index) => {
        // Luxon adds calendar days, so a change of the clocks within the week neither skips nor
        // repeats a date.
        const day = monday.plus({ days: index });
        const date = day.toISODate();
        // The selected day is never disabled, even outside the range, so it isn't drawn faded.
        return (
          <Day
            key={date}
            day={day}
            isSelected={date === selected}
            isToday={date === today}
            isDisabled={date !== selected && (day < enabled.first || day > enabled.last)}
            isOnScreen={isOnScreen}
            isBooked={!!daysWithVisitBookings?.[date]}
            onPress={() => onDateChange(day)}
          />
        );
      })}
    </View>
  );
});

/**
 * In the disc `selected` comes after `today`, so its white border wins when both hold. The
 * transparent border and the uncoloured mark keep their room, so nothing moves when a day changes
 * its state.
 */
const styles = StyleSheet.create({
  week: { flexDirection: 'row' },
  day: {
    flex: 1,
    alignItems: 'center',
    gap: dayGap,
    paddingVertical: theme.space.xxs,
  },
  disabled: { opacity: 0.5 },
  disc: {
    width: discSize,
    height: discSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radii.full,
    borderWidth: theme.borderWidths.double,
    borderColor: 'transparent',
  },
  today: { borderColor: theme.brand[1] },
  selected: { backgroundColor: theme.colors.white, borderColor: theme.colors.white },
  mark: { width: markSize, height: markSize, borderRadius: theme.radii.full },
  booked: { backgroundColor: theme.colors.white },
});
