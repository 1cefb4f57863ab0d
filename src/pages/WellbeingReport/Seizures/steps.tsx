/*
 * Defines the questions of the seizure form, one component for each route. Those answered in words
 * come from one factory, while the duration and the moment have pickers. No step keeps an answer
 * itself: all read and write the surrounding react-hook-form context by field name. The order is a
 * chain of `previous` and `next` links, so a question put in between needs both neighbours changed
 * as well as its own entry in `steps`.
 */
import { Duration } from 'luxon';
import { useState } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { fromISO, isDateInFuture } from '@/i18n/times/dates';
import { mergeDateAndTime, readTime } from '@/i18n/times/agencyTimes';
import { FormNoteInput } from '@/modules/NoteTaking/FormNoteInput';
import { ConcernDatePicker } from '@/ui/dates/ConcernDatePicker';
import { TimePicker } from '@/ui/dates/TimePicker';
import { ErrorText } from '@/ui/text/ErrorText';
import { I18nText } from '@/ui/text/I18nText';
import { theme } from '@/ui/theme';
import { SeizureObservationScreen as Screen, type SeizureValues } from './seizureForm';
import { SeizureStep, type SeizureStepProps } from './SeizureStep';

/**
 * Both excluded fields are set by pickers. A field added to the event becomes allowed here by
 * itself, so one that is not free text has to be excluded, too.
 */
type TextField = Exclude<keyof SeizureValues, 'started_at' | 'duration'>;

/**
 * Returns a component rather than an element. It must be called once per question, as `steps` does
 * when the module loads: called during a render, it would give React a new component type each
 * time, and the input would be remounted and lose its focus.
 */
const textStep = (field: TextField, step: SeizureStepProps) =>
  function TextStep() {
    const { t } = useTranslation();
    return (
      <SeizureStep {...step}>
        <FormNoteInput
          name={field}
          multiline
          autoFocus
          placeholder={t('wellbeing_report.note_taking_screen.add_notes')}
          returnKeyType="done"
          submitBehavior="blurAndSubmit"
          aria-label={t(step.question)}
          style={styles.text}
        />
      </SeizureStep>
    );
  };

/**
 * Keeps the duration in the form as ISO 8601 text and turns it into numbers only for the picker.
 * Choosing 2 minutes and 5 seconds stores PT2M5S, which is read back as minutes 2 and seconds 5.
 */
function DurationScreen() {
  const { t } = useTranslation();
  const { setValue } = useFormContext<SeizureValues>();
  // Parts absent from the text fall back to 0: PT45S gives minutes 0 and seconds 45. Text that
  // Luxon cannot parse gives an invalid Duration, whose toObject() is empty, so both columns then
  // stand at 0.
  const { minutes = 0, seconds = 0 } = Duration.fromISO(
    useWatch<SeizureValues, 'duration'>({ name: 'duration' }),
  ).toObject();
  // Serves as the visible question and, translated, as the picker's accessibility label.
  const question = 'seizures.questions.how_long_did_seizure_last_for';
  return (
    <SeizureStep
      testID="duration-page"
      screenView="Duration of seizure"
      question={question}
      previous={Screen.WHAT_HAPPENED_DURING}
      next={{
        route: Screen.WHAT_HAPPENED_AFTER,
        name: 'wellbeing_report.seizures.what_happened_after_screen',
      }}
    >
      <View>
        <TimePicker
          accessibilityLabel={t(question)}
          columns={['minutes', 'seconds']}
          value={{ hours: 0, minutes, seconds }}
          onChange={(chosen) =>
            setValue(
              'duration',
              Duration.fromObject({ minutes: chosen.minutes, seconds: chosen.seconds }).toISO(),
            )
          }
        />
        <View style={styles.captions}>
          {(['minutes', 'seconds'] as const).map((unit) => (
            <I18nText
              key={unit}
              i18n={`wellbeing_report.seizures.${unit}`}
              regular
              color="darkGray"
              textAlign="center"
              style={styles.caption}
            />
          ))}
        </View>
      </View>
    </SeizureStep>
  );
}

/**
 * Day and time are chosen separately but share the one field started_at, so each picker merges its
 * choice with the other half of the present value. It is the last question and therefore passes no
 * `next`.
 */
function WhenDidItOccur() {
  const { t } = useTranslation();
  const { setValue } = useFormContext<SeizureValues>();
  const startedAt = useWatch<SeizureValues, 'started_at'>({ name: 'started_at' });
  // While the calendar is open, the time picker and its error are not rendered; choosing a day
  // brings them back.
  const [isCalendarOpen, setIsCalendarOpen] = useState(false);
  // With no readable time all parts become 0, which is midnight.
  const { hour = 0, minute = 0, second = 0 } = readTime(startedAt) ?? {};
  // The same numbers under the plural names the picker uses. Also merged into a newly chosen day,
  // so changing the date leaves the time as it was.
  const time = { hours: hour, minutes: minute, seconds: second };
  // Shortly after midnight, the evening's time needs the evening's date.
  const isInFuture = isDateInFuture(fromISO(startedAt));
  // A future moment disables submission as well as showing the error. At 00:10 on the 5th,
  // choosing 23:50 yields 23:50 on the 5th, still to come; choosing the 4th as the day then clears
  // it.
  return (
    <SeizureStep
      testID="seizure-date-time-page"
      screenView="When did it occur"
      question="seizures.questions.when_did_seizure_take_place"
      explanation="wellbeing_report.seizures.seizure_time_subtitle"
      previous={Screen.WHAT_TREATMENT_WAS_PROVIDED}
      isSubmitDisabled={isInFuture}
    >
      <ConcernDatePicker
        selectedDate={startedAt}
        onPress={() => setIsCalendarOpen(true)}
        onChange={(day) => {
          setIsCalendarOpen(false);
          // The day comes from the first argument, the time from the second; the time picker below
          // makes the same call with the halves swapped.
          setValue('started_at', mergeDateAndTime(day, time));
        }}
      />
      {isCalendarOpen ? null : (
        <View style={styles.time}>
          <I18nText i18n="wellbeing_report.seizures.time_of_seizure" fontWeight="bold" />
          <TimePicker
            accessibilityLabel={t('spoken.select_time')}
            columns={['hours', 'minutes']}
            value={time}
            onChange={(chosen) => setValue('started_at', mergeDateAndTime(startedAt, chosen))}
          />
          {isInFuture ? (
            <ErrorText textAlign="center">
              {t('wellbeing_report.raise_concern.time_of_accident_incident_error')}
            </ErrorText>
          ) : null}
        </View>
      )}
    </SeizureStep>
  );
}

/** In the order in which they are asked. */
export const steps = {
  [Screen.WHAT_HAPPENED_BEFORE]: textStep('observations_pre_seizure', {
    testID: 'before-seizure-page',
    screenView: 'What happened before',
    question: 'seizures.questions.what_happened_before_seizure',
    explanation: 'wellbeing_report.seizures.before_seizure_subtitle',
    next: {
      route: Screen.WHAT_HAPPENED_DURING,
      name: 'wellbeing_report.seizures.seizure_description_screen',
    },
  }),
  [Screen.WHAT_HAPPENED_DURING]: textStep('observations_during_seizure', {
    testID: 'during-seizure-page',
    screenView: 'What happened during',
    question: 'seizures.questions.describe_seizure',
    explanation: 'wellbeing_report.seizures.during_seizure_subtitle',
    previous: Screen.WHAT_HAPPENED_BEFORE,
    next: { route: Screen.DURATION, name: 'wellbeing_report.seizures.seizure_duration_screen' },
  }),
  [Screen.DURATION]: DurationScreen,
  [Screen.WHAT_HAPPENED_AFTER]: textStep('observations_post_seizure', {
    testID: 'after-seizure-page',
    screenView: 'What happened after',
    question: 'seizures.questions.what_happened_after_seizure',
    explanation: 'wellbeing_report.seizures.after_seizure_subtitle',
    previous: Screen.DURATION,
    next: { route: Screen.WHAT_TREATMENT_WAS_PROVIDED, name: 'wellbeing_report.seizures.action_screen' },
  }),
  [Screen.WHAT_TREATMENT_WAS_PROVIDED]: textStep('treatment', {
    testID: 'treatment-page',
    screenView: 'Treatment provided',
    question: 'seizures.questions.actions',
    explanation: 'wellbeing_report.seizures.actions_subtitle',
    previous: Screen.WHAT_HAPPENED_AFTER,
    next: { route: Screen.WHEN_DID_IT_OCCUR, name: 'wellbeing_report.seizures.when_screen' },
  }),
  [Screen.WHEN_DID_IT_OCCUR]: WhenDidItOccur,
};

/**
 * Stands below `steps`, which works because the components read it when they render, not when
 * textStep() creates them.
 */
const styles = StyleSheet.create({
  text: { flexGrow: 1, minHeight: theme.space.textAreaHeight },
  captions: { flexDirection: 'row', gap: theme.space.sm },
  caption: { flex: 1 },
  time: { gap: theme.space.xs },
});
