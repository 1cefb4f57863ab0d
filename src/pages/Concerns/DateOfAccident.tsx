/*
 * Asks for the day and the time of the event and keeps them in the form as one timestamp. Date and
 * time have separate pickers, and a change in either is merged with the other before it is stored.
 * The form holds the result, while local state holds the starting moment, the chosen time and
 * whether the calendar is open. A moment in the future blocks the way on.
 */
import { DateTime } from 'luxon';
import { useEffect, useState } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { inSentence } from '@/i18n/texts/inSentence';
import { fromISO, isDateInFuture } from '@/i18n/times/dates';
import { mergeDateAndTime } from '@/i18n/times/agencyTimes';
import { ConcernDatePicker } from '@/ui/dates/ConcernDatePicker';
import { TimePicker, type TimeOfDay } from '@/ui/dates/TimePicker';
import { ErrorText } from '@/ui/text/ErrorText';
import { ConcernScreen, type ConcernValues } from './concernForm';
import { ConcernStep } from './ConcernStep';
import { FurtherQuestion } from './FurtherQuestion';

/** When it happened: now, unless the carer says otherwise. */
export function DateOfAccident() {
  const { t } = useTranslation();
  const { getValues, setValue } = useFormContext<ConcernValues>();
  // An answer given earlier wins over the current time, so returning to this step does not reset
  // it. Kept in state because a fresh now on each render would set off the effect below again and
  // overwrite the carer's choice.
  const [atOpening] = useState(() => getValues('concern_timestamp') ?? DateTime.local().toISO());
  // The fallback covers the first render, before the effect has stored anything.
  const timestamp = useWatch<ConcernValues, 'concern_timestamp'>({ name: 'concern_timestamp' }) ?? atOpening;
  // Kept beside the date: on the day when the clocks change it may not exist, and the next day it does again.
  const [time, setTime] = useState<TimeOfDay>(() => {
    // An opening moment of 14:05:09 gives 14, 5 and 9. The picker shows hours and minutes, but the
    // seconds are kept too.
    const { hour, minute, second } = DateTime.fromISO(atOpening);
    return { hours: hour, minutes: minute, seconds: second };
  });
  const [isCalendarOpen, setIsCalendarOpen] = useState(false);
  // Stores the suggested moment, so a carer who accepts it without touching a picker still submits
  // a timestamp.
  useEffect(() => setValue('concern_timestamp', atOpening), [setValue, atOpening]);

  // Read without watching, as the category is not asked on this screen. It becomes part of the
  // translation key, for example type_accident, and accident also stands in when there is none.
  const category = getValues('concern_category') ?? 'accident';
  const concernCategory = inSentence(t(`wellbeing_report.raise_concern.type_${category}`));
  const timeQuestion = t('wellbeing_report.raise_concern.time_of_accident_incident_title', {
    concernCategory,
  });
  // Judged from date and time together, so correcting either can clear it. While the calendar is
  // open the message is hidden with the time picker, but Next stays disabled.
  const isInFuture = isDateInFuture(fromISO(timestamp));
  return (
    <ConcernStep
      screen={ConcernScreen.DATE_OF_ACCIDENT}
      question={t('wellbeing_report.raise_concern.date_of_accident_incident_title', { concernCategory })}
      testID="date-of-accident"
      isNextDisabled={isInFuture}
    >
      <ConcernDatePicker
        selectedDate={timestamp}
        onPress={() => setIsCalendarOpen(true)}
        onChange={(day) => {
          // Without a day nothing is stored and the calendar stays open. With one, the calendar
          // closes and the time picker returns.
          if (!day) return;
          setIsCalendarOpen(false);
          setValue('concern_timestamp', mergeDateAndTime(day, time));
        }}
      />
      {isCalendarOpen ? null : (
        <>
          <FurtherQuestion testID="time-of-accident">{timeQuestion}</FurtherQuestion>
          <TimePicker
            accessibilityLabel={timeQuestion}
            columns={['hours', 'minutes']}
            value={time}
            onChange={(chosen) => {
              // Both are needed: the state moves the picker and is used for the next change of
              // day, and the form gets the merged moment.
              setTime(chosen);
              setValue('concern_timestamp', mergeDateAndTime(timestamp, chosen));
            }}
          />
          {isInFuture ? (
            <ErrorText textAlign="center">
              {t('wellbeing_report.raise_concern.time_of_accident_incident_error')}
            </ErrorText>
          ) : null}
        </>
      )}
    </ConcernStep>
  );
}
