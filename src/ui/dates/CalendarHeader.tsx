/*
 * Draws a month title between two arrows, with a row of weekday names below. `MonthCalendar` hands
 * it to the calendar library as `customHeader`, and the library supplies the props, so their names
 * and shapes have to match what it passes. No state is kept here: an arrow calls `addMonth`, and
 * the title changes when a new `month` comes in.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { weekDayNames } from 'react-native-calendars/src/dateutils';
import { IconButton } from '@/ui/buttons/IconButton';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';

interface Props {
  month: { toString(format: string): string };
  monthFormat: string;
  /**
   * The weekday that starts the row; `MonthCalendar` passes 1, for Monday.
   */
  firstDay: number;
  addMonth(count: number): void;
}

export function CalendarHeader({ month, monthFormat, firstDay, addMonth }: Props) {
  const { t } = useTranslation();
  // The weekday row is hidden from screen readers, since each day speaks its own full date. The
  // names serve as keys, so they must differ from each other.
  return (
    <View>
      <View style={styles.row}>
        <IconButton
          icon="ChevronLeft"
          accessibilityLabel={t('spoken.previous_month')}
          color="darkPurple"
          onPress={() => addMonth(-1)}
        />
        <ThemedText
          role="heading"
          fontSize="h4"
          fontWeight="bold"
          textAlign="center"
          maxFontSizeMultiplier={theme.maxFontScale}
          style={styles.fill}
        >
          {month.toString(monthFormat)}
        </ThemedText>
        <IconButton
          icon="ChevronRight"
          accessibilityLabel={t('spoken.next_month')}
          color="darkPurple"
          onPress={() => addMonth(1)}
        />
      </View>
      <View aria-hidden style={styles.row}>
        {(weekDayNames(firstDay) as string[]).map((name) => (
          <ThemedText
            key={name}
            fontSize="small"
            regular
            color="darkGray"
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
});
