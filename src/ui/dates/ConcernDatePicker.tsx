/*
 * Shows one date in a field that gives way to a month calendar when pressed, and comes back once a
 * day is chosen. The date belongs to the parent: it arrives as `selectedDate`, leaves through
 * `onChange`, and the field shows a new day only when the parent passes it back. The one thing
 * kept here is whether the calendar is open.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { isDateToday } from '@/i18n/times/agencyTimes';
import { writeDate, writePattern } from '@/i18n/times/writeDate';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { useHandover } from '@/ui/touch/pageFocus';
import { Touchable } from '@/ui/touch/Touchable';
import { calculateMarkedDates, toDayKey } from './calculateMarkedDates';
import { chosenDay, dayBetween, MonthCalendar } from './MonthCalendar';

interface Props {
  /** ISO 8601 text. */
  selectedDate?: string;
  /** Given the start of the chosen day on the agency's clock, in ISO 8601. */
  onChange(date: string): void;
  /** The calendar is opened. */
  onPress?(): void;
}

/** The day on which something happened: today or earlier. */
export function ConcernDatePicker({ selectedDate, onChange, onPress }: Props) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const handover = useHandover();
  // An empty string counts as no date, and the calendar then opens on today's month.
  const date = selectedDate ? DateTime.fromISO(selectedDate) : undefined;

  // Start and end are the same date, so the marked range is a single day. `maxDate` is today,
  // which rules out later days. The `handover` ref goes to the calendar or to the field, whichever
  // is on screen.
  if (isOpen) {
    return (
      <MonthCalendar
        ref={handover}
        accessibilityLabel={t('spoken.select_dates')}
        current={date && toDayKey(date)}
        maxDate={toDayKey(DateTime.now())}
        markedDates={calculateMarkedDates({
          start: date,
          end: date,
          startEndColour: chosenDay,
          rangeColor: dayBetween,
        })}
        onDayPress={({ dateString }) => {
          setIsOpen(false);
          // A day such as "2026-06-10" is read as its midnight in luxon's default zone. `toISO`
          // gives null for an invalid date, which leaves here as an empty string.
          onChange(DateTime.fromISO(dateString).toISO() ?? '');
        }}
      />
    );
  }
  const day = !date
    ? t('wellbeing_report.raise_concern.no_date')
    : isDateToday(selectedDate)
      ? t('wellbeing_report.raise_concern.today', { date: writeDate(date, 'date') })
      : writePattern(date, 'dd MMM yy');
  return (
    <Touchable
      ref={handover}
      aria-label={t('spoken.select_dates')}
      aria-valuetext={day}
      onPress={() => {
        onPress?.();
        setIsOpen(true);
      }}
      style={styles.field}
    >
      <ThemedText fontSize="h5" style={styles.day}>
        {day}
      </ThemedText>
      <SvgIcon name="ChevronDown" iconColour="darkGray" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  field: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.xs,
    paddingHorizontal: theme.space.med,
    paddingVertical: theme.space.xs,
    backgroundColor: theme.colors.white,
    borderColor: theme.colors.gray,
    borderWidth: theme.borderWidths.default,
    borderRadius: theme.radii.card,
  },
  day: { flex: 1 },
});
