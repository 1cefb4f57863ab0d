/*
 * Draws the head of a calendar: the month's title between two arrows, with the names of the week
 * days beneath. It keeps no month of its own. An arrow reports a step through `addMonth`, and the
 * title changes when a new `month` is passed in.
 */
import { StyleSheet, View } from 'react-native';
import { weekDayNames } from 'react-native-calendars/src/dateutils';
import type { IconName } from './iconPaths';
import { SvgIcon } from './SvgIcon';
import { theme } from './theme';
import { ThemedText } from './ThemedText';
import { Touchable } from './Touchable';

interface Props {
  /**
   * Nothing but formatting is asked of the date object.
   */
  month: { toString(format: string): string };
  monthFormat: string;
  /**
   * Counts from Sunday as 0, so 1 starts the row of names with Monday.
   */
  firstDay: number;
  /**
   * Gets -1 for the previous month and 1 for the next.
   */
  addMonth(count: number): void;
}

export function CalendarHeader({ month, monthFormat, firstDay, addMonth }: Props) {
  // The picture has no words, so each arrow needs a label of its own.
  const arrow = (name: IconName, label: string, count: number) => (
    <Touchable aria-label={label} onPress={() => addMonth(count)} style={styles.arrow}>
      <SvgIcon name={name} size="lg" iconColour={theme.brand[2]} />
    </Touchable>
  );
  // The names share the width equally through `fill`, which keeps them above the day columns. They
  // also serve as keys, so no two may be the same. The row is hidden from screen readers.
  return (
    <View>
      <View style={styles.row}>
        {arrow('ChevronLeft', 'Previous month', -1)}
        <ThemedText
          role="heading"
          fontSize="h4"
          fontFamily={theme.fonts.fontAtk.bold}
          color={theme.neutral[5]}
          textAlign="center"
          maxFontSizeMultiplier={theme.maxFontScale}
          style={styles.fill}
        >
          {month.toString(monthFormat)}
        </ThemedText>
        {arrow('ChevronRight', 'Next month', 1)}
      </View>
      <View aria-hidden style={styles.row}>
        {(weekDayNames(firstDay) as string[]).map((name) => (
          <ThemedText
            key={name}
            fontSize="small"
            fontFamily={theme.fonts.fontAtk.regular}
            color={theme.neutral[3]}
            textAlign="center"
            numberOfLines={1}
            maxFontSizeMultiplier={theme.maxFontScale}
            style={styles.fill}
          >
            {name}
          </ThemedText>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  fill: { flex: 1 },
  arrow: {
    width: theme.touchTarget,
    height: theme.touchTarget,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
