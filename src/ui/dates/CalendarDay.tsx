import { DateTime } from 'luxon';
import { StyleSheet, View } from 'react-native';
import type { DateData } from 'react-native-calendars';
import { writeDate } from '@/i18n/times/writeDate';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';
import type { DayMarking } from './calculateMarkedDates';

export interface JoinedMarking extends DayMarking {
  /** The colour of the day before, where the range goes on there. */
  before?: string;
  after?: string;
}

interface Props {
  date?: DateData;
  state?: string;
  marking?: JoinedMarking;
  onPress?(date: DateData): void;
  testID?: string;
}

/** One day of a calendar: the ends of a range are discs, joined by a band. */
export function CalendarDay({ date, state = '', marking = {}, onPress, testID }: Props) {
  if (!date) return null;
  const { selected = false, color, textColor, before, after } = marking;
  // The library goes by the phone's own clock.
  const isToday = date.dateString === DateTime.now().toISODate();
  const plainColour = isToday ? theme.brand[4] : 'charcoal';
  return (
    <Touchable
      testID={testID}
      disabled={state === 'disabled'}
      onPress={() => onPress?.(date)}
      aria-label={writeDate(DateTime.fromISO(date.dateString), 'fullDate')}
      aria-selected={selected}
      style={styles.cell}
    >
      {selected ? (
        <>
          <View style={[styles.band, styles.left, { backgroundColor: before }]} />
          <View style={[styles.band, styles.right, { backgroundColor: after }]} />
          <View style={[styles.disc, { backgroundColor: color }]} />
        </>
      ) : (
        <View style={[styles.band, { backgroundColor: color }]} />
      )}
      <ThemedText
        regular={!isToday && !selected}
        fontWeight={isToday || selected ? 'bold' : undefined}
        color={textColor ?? (state === 'disabled' ? theme.neutral[2] : plainColour)}
        textAlign="center"
        underline={isToday}
        maxFontSizeMultiplier={theme.maxFontScale}
      >
        {date.day}
      </ThemedText>
    </Touchable>
  );
}

const discSize = 40;

const styles = StyleSheet.create({
  cell: { alignSelf: 'stretch', height: theme.touchTarget, alignItems: 'center', justifyContent: 'center' },
  // Half a point over its neighbours, or the seams between them show.
  band: { position: 'absolute', top: 2, left: -0.5, right: -0.5, height: discSize },
  left: { right: '50%' },
  right: { left: '50%' },
  disc: { position: 'absolute', top: 2, width: discSize, height: discSize, borderRadius: discSize / 2 },
});
