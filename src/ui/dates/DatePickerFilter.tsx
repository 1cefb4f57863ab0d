/*
 * Lets the user pick a single day or a range from a field that opens into a month calendar. The
 * parent owns the dates: a press works out new ones from those passed in and reports them through
 * `onChange`, and the marks and the text move only once the parent passes them back. For a range,
 * `changeRange` decides which end moves and the calendar stays open; with `allowSingleDate` a
 * press closes it at once.
 */
import { i18n } from '@/i18n/i18n';
import { DateTime } from 'luxon';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { isDateToday } from '@/i18n/times/dates';
import { writePattern } from '@/i18n/times/writeDate';
import { LinkButton } from '@/ui/buttons/LinkButton';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import type { KitProps } from '@/ui/kitProps';
import { I18nText } from '@/ui/text/I18nText';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { useHandover } from '@/ui/touch/pageFocus';
import { Touchable } from '@/ui/touch/Touchable';
import { calculateMarkedDates, toDayKey } from './calculateMarkedDates';
import { chosenDay, dayBetween, MonthCalendar } from './MonthCalendar';

export interface DatePickerFilterProps extends KitProps {
  beginFilterDate?: DateTime;
  endFilterDate?: DateTime;
  /** A single day comes as its start, without an end. */
  onChange(begin: DateTime, end?: DateTime): void;
  /**
   * Without it no link to clear the dates is offered.
   */
  clearFilterDate?(): void;
  allowSingleDate?: boolean;
  /**
   * Leaves out the whole head: the prompt and, for a range, the link that closes the calendar.
   */
  hideInfo?: boolean;
  /** The filter is opened. */
  onPress?(): void;
}

/** The first day makes a range of one; a later press moves its begin when it lies before, else its end. */
function changeRange(
  begin: DateTime | undefined,
  end: DateTime | undefined,
  day: DateTime,
): [DateTime, DateTime] {
  // The pressed day comes as midnight, so it is compared with the start of the begin's day: with a
  // begin of 10 June 14:00, pressing 10 June would otherwise count as earlier. From 10 to 20 June,
  // pressing 8 gives 8 to 20. Without an end, the range closes with the old begin's own day.
  if (begin && day < begin.startOf('day')) return [day, end ?? begin.endOf('day')];
  // From 10 to 20 June, pressing 12 gives 10 to 12 and pressing 25 gives 10 to 25. The end is the
  // last moment of its day, so that the whole day lies within the range.
  return [begin ?? day, day.endOf('day')];
}

export function DatePickerFilter({
  beginFilterDate: begin,
  endFilterDate: end,
  onChange,
  clearFilterDate,
  allowSingleDate = false,
  hideInfo = false,
  onPress,
  accessibilityLabel = i18n.t('spoken.select_dates'),
  testID,
  style,
}: DatePickerFilterProps) {
  const [isOpen, setIsOpen] = useState(false);
  const { t } = useTranslation();
  const handover = useHandover();

  const name = (date: DateTime) => (isDateToday(date) ? t('global.today') : writePattern(date, 'dd MMM yy'));
  // For a single day an end is ignored even when one is passed. A begin without an end shows
  // alone, without the dash.
  const days = [begin, allowSingleDate ? undefined : end].filter((date) => date !== undefined);
  const value = days.length > 0 ? days.map(name).join(' - ') : t('date_picker_filter.no_date_selected');

  const open = () => {
    onPress?.();
    setIsOpen(true);
  };
  const press = ({ dateString }: { dateString: string }) => {
    const day = DateTime.fromISO(dateString);
    if (!allowSingleDate) return onChange(...changeRange(begin, end, day));
    setIsOpen(false);
    onChange(day);
  };

  // For a single day `begin` is passed as both ends, so that the calendar marks just that one. The
  // link to clear needs a begin, and shows whether the calendar is open or closed.
  return (
    <View testID={testID} style={[styles.filter, style]}>
      {!hideInfo && (
        <View style={styles.head}>
          <I18nText
            i18n={allowSingleDate ? 'date_picker_filter.select_date' : 'date_picker_filter.select_dates'}
            style={styles.rest}
          />
          {/* Below the calendar a low window would hide it. */}
          {isOpen && !allowSingleDate && (
            <LinkButton noUnderline text={t('global.ok')} clickHandler={() => setIsOpen(false)} />
          )}
        </View>
      )}
      {isOpen ? (
        <MonthCalendar
          ref={handover}
          accessibilityLabel={accessibilityLabel}
          current={begin && toDayKey(begin)}
          markedDates={calculateMarkedDates({
            start: begin,
            end: allowSingleDate ? begin : end,
            startEndColour: chosenDay,
            rangeColor: dayBetween,
          })}
          onDayPress={press}
        />
      ) : (
        <Touchable
          ref={handover}
          onPress={open}
          aria-label={accessibilityLabel}
          aria-valuetext={value}
          style={styles.field}
        >
          <ThemedText style={styles.rest}>{value}</ThemedText>
          <SvgIcon name="ChevronDown" iconColour="darkGray" />
        </Touchable>
      )}
      {begin && clearFilterDate && (
        <LinkButton
          text={t('date_picker_filter.clear')}
          clickHandler={clearFilterDate}
          style={styles.clear}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  filter: { gap: theme.space.xs },
  head: { minHeight: theme.touchTarget, flexDirection: 'row', alignItems: 'center', gap: theme.space.xs },
  field: {
    minHeight: theme.controlHeight,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.xs,
    paddingHorizontal: 14,
    paddingVertical: theme.space.xs,
    borderWidth: theme.borderWidths.default,
    borderColor: theme.colors.gray,
    borderRadius: theme.radii.card,
    backgroundColor: theme.colors.white,
  },
  rest: { flex: 1 },
  clear: { alignSelf: 'flex-start' },
});
