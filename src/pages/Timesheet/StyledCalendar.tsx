/*
 * Draws a month calendar in which presses build up a range, with a link to clear it. It holds no
 * state: `press` works out the next choice from the current one, `onChange` passes it up, and the
 * new `choice` comes back as a prop to set the marks and limits.
 */
import { DateTime } from 'luxon';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { LinkButton } from '@/ui/buttons/LinkButton';
import { calculateMarkedDates, toDayKey } from '@/ui/dates/calculateMarkedDates';
import { chosenDay, dayBetween, MonthCalendar } from '@/ui/dates/MonthCalendar';
import { theme } from '@/ui/theme';
import { type Choice, press, selectableRange } from './dateRange';

interface Props {
  choice: Choice;
  onChange(choice: Choice): void;
  /**
   * Both limits carry the agency's zone, while a pressed day is parsed in the phone's. They are
   * passed on as day keys, so the calendar sees dates and no times.
   */
  earliestDate: DateTime;
  latestDate: DateTime;
  /** How far the second day may lie from the first. */
  maxDays: number;
}

/** Two presses choose the first and the last day. */
export function StyledCalendar({ choice, onChange, earliestDate, latestDate, maxDays }: Props) {
  const { t } = useTranslation();
  // After one press the limits close in around it. With 10 June 2026 pressed, 56 days allowed and
  // 15 June as the latest day, the carer can press from 15 April to 15 June. With no press or a
  // complete range the full limits apply again.
  const { first, last } = selectableRange(choice, earliestDate, latestDate, maxDays);
  return (
    <View style={styles.calendar}>
      <MonthCalendar
        current={toDayKey(latestDate)}
        minDate={toDayKey(first)}
        maxDate={toDayKey(last)}
        markedDates={calculateMarkedDates({
          ...choice,
          startEndColour: chosenDay,
          rangeColor: dayBetween,
          selectableRange: {
            selectableRangeStart: first,
            selectableRangeEnd: last,
            selectableDateColor: theme.colors.charcoal,
            now: latestDate,
          },
        })}
        style={styles.frameless}
        onDayPress={({ dateString }) => onChange(press(choice, DateTime.fromISO(dateString)))}
      />
      <LinkButton
        text={t('date_picker_filter.clear_selection')}
        clickHandler={() => onChange({})}
        color={choice.start ? 'secondary' : 'darkGray'}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // On a narrow phone the days need the popup's margins.
  calendar: { marginHorizontal: -theme.space.med, alignItems: 'center' },
  // The popup is its frame.
  frameless: { paddingHorizontal: 0, paddingVertical: 0, borderWidth: 0 },
});
