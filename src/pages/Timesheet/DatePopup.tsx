/*
 * Lets the carer pick a range of days in a popup and hands it to the page on confirmation. Presses
 * in the calendar change only the draft in `choice`; the page's `selectedDates` stay as they are
 * until Continue, so dismissing the popup loses nothing but the draft.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { getNow } from '@/i18n/times/dates';
import { IconButton } from '@/ui/buttons/IconButton';
import { Popup } from '@/ui/popups/Popup';
import { ThemedText } from '@/ui/text/ThemedText';
import type { Colour } from '@/ui/theme';
import type { Choice, DateRange } from './dateRange';
import { StyledCalendar } from './StyledCalendar';

interface Props {
  /** Absent while the page shows its default range. */
  selectedDates?: DateRange;
  /**
   * Called without a range, it returns the page to its default.
   */
  setSelectedDates(range?: DateRange): void;
  iconColor: Colour;
  /** The agency's. */
  timezone: string;
}

/**
 * The greatest distance in days between the two presses, applied by the calendar in either
 * direction from the first.
 */
const maxDays = 56;

/** The button of the header that asks for the days of the timesheet. */
export function DatePopup({ selectedDates, setSelectedDates, iconColor, timezone }: Props) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const [choice, setChoice] = useState<Choice>({});
  const now = getNow(timezone);

  const open = () => {
    // Each opening starts from what the page shows, which drops a draft left by a dismissed popup.
    setChoice(selectedDates ?? {});
    setIsOpen(true);
  };
  const confirm = () => {
    const { start, end } = choice;
    // Half a choice counts as none: with only 5 March pressed, `end` is missing and the page falls
    // back to its default range.
    setSelectedDates(start && end ? { start, end } : undefined);
    setIsOpen(false);
  };
  return (
    <>
      <IconButton
        icon="Calendar"
        accessibilityLabel={t('date_picker_filter.select_dates')}
        color={iconColor}
        onPress={open}
      />
      <Popup
        show={isOpen}
        accessibilityLabel={t('date_picker_filter.select_dates')}
        confirmText={t('global.continue')}
        dismissText={t('global.cancel')}
        onConfirm={confirm}
        onDismiss={() => setIsOpen(false)}
        dismissOnTouchOutside
      >
        <StyledCalendar
          choice={choice}
          onChange={setChoice}
          earliestDate={now.minus({ years: 1 })}
          latestDate={now}
          maxDays={maxDays}
        />
        <ThemedText regular fontSize="medium">
          {t('timesheets.max_date_range')}
        </ThemedText>
      </Popup>
    </>
  );
}
