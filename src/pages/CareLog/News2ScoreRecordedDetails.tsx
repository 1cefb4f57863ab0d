/*
 * Lists the readings behind an early-warning score below its total. The rows table holds the label
 * and the wording for each kind of reading, readRow applies one row to the event, and the
 * component lays out the results. A reading from a round that is over is shown with the time it
 * was taken. The total and its colour are taken from the event, not added up from the rows.
 */
import { StyleSheet, View } from 'react-native';
import { isRoundOver, totalBackgroundColourFromEvent, type News2ScoreEvent } from '@/domain/news2';
import { getTime } from '@/i18n/times/agencyTimes';
import { SectionScore, TotalScore } from '@/ui/lists/ScoreBadge';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { capitalise } from '@/utils/capitalise';

/* In English whatever the app's language, as the pages that record the score. */

type Readings = Required<{
  /**
   * Leaves out total_score, which is no reading, and takes null and undefined from the others, so
   * describe can count on a scored record.
   */
  [Type in keyof News2ScoreEvent as Type extends 'total_score' ? never : Type]: NonNullable<
    News2ScoreEvent[Type]
  >;
}>;

/**
 * A union with one member for each kind of reading. It ties describe to its type: the row for the
 * heart rate cannot be given the wording for blood pressure.
 */
type Row = {
  [Type in keyof Readings]: {
    type: Type;
    label: string;
    /** Nothing for a record without its value. */
    describe(observation: Partial<Readings[Type]['observation']>, scored: Readings[Type]): string | undefined;
  };
}[keyof Readings];

/**
 * Only null and undefined count as missing, so a 0 is still shown. The unit brings its own space:
 * 72 with " beats/min" gives "72 beats/min", while "%" follows directly.
 */
const withUnit = (value: number | null | undefined, unit: string) =>
  value == null ? undefined : `${value}${unit}`;

/**
 * In the order on screen. The labels serve as keys and must differ, and the "of 7" in the head is
 * written out, so it has to change with the number of rows.
 */
const rows: Row[] = [
  {
    type: 'respiratory_rate_observation',
    label: 'Respiration rate',
    describe: ({ breaths_per_minute }) => withUnit(breaths_per_minute, ' breaths/min'),
  },
  {
    type: 'blood_oxygen_saturation_observation',
    label: 'Oxygen saturation',
    // The scale is stored beside the observation, not in it, which is why describe gets both. 96
    // on scale1 gives "96% (scale 1)".
    describe: ({ oxygen_saturation_percent }, { scale }) =>
      withUnit(oxygen_saturation_percent, `% (${scale === 'scale1' ? 'scale 1' : 'scale 2'})`),
  },
  {
    type: 'inspired_oxygen_observation',
    label: 'Air or oxygen',
    // A missing value is passed through first; otherwise it would read as "Oxygen".
    describe: ({ inspired_oxygen }) =>
      inspired_oxygen && (inspired_oxygen === 'breathing_room_air' ? 'Air' : 'Oxygen'),
  },
  {
    type: 'heart_rate_observation',
    label: 'Pulse rate',
    describe: ({ beats_per_minute }) => withUnit(beats_per_minute, ' beats/min'),
  },
  {
    type: 'blood_pressure_observation',
    label: 'Blood pressure',
    // 120 and 80 give "120/80 mmHg", 120 alone gives "120 mmHg". Without a systolic value there is
    // no text.
    describe: ({ systolic_blood_pressure_mmhg: systolic, diastolic_blood_pressure_mmhg: diastolic }) =>
      withUnit(systolic, diastolic == null ? ' mmHg' : `/${diastolic} mmHg`),
  },
  {
    type: 'acvpu_level_of_consciousness_observation',
    label: 'Level of consciousness',
    describe: ({ level_of_consciousness }) => level_of_consciousness && capitalise(level_of_consciousness),
  },
  {
    type: 'body_temperature_observation',
    label: 'Body temperature',
    describe: ({ temperature_degrees_celsius }) => withUnit(temperature_degrees_celsius, ' °C'),
  },
];

/**
 * The event's own time is what the readings' times are held against.
 */
type Recorded = News2ScoreEvent & { timestamp?: string };

function readRow({ type, label, describe }: Row, event: Recorded) {
  const scored = event[type];
  const score = scored?.partial_score;
  // TypeScript cannot see that event[type] and describe belong to the same kind of reading, hence
  // the casts. The Row type keeps the two matched.
  const value = scored?.observation && describe(scored.observation as never, scored as never);
  const takenAt = scored?.observation?.timestamp ?? '';
  // Only a reading with a value can be old. Its text then ends in "at" and the time it was taken,
  // so that it does not pass for one of this round.
  const isOld = value && isRoundOver(takenAt, event.timestamp ?? '');
  // Value and score are judged apart: a reading without a score still shows its value. A score has
  // to be a whole number, 0 included.
  return {
    label,
    value: isOld ? `${value} at ${getTime(takenAt)}` : (value ?? 'Not recorded'),
    score: Number.isInteger(score) ? score : undefined,
  };
}

/** An early-warning score and what it is made of. */
export function News2ScoreRecordedDetails({ observation }: { observation: Recorded }) {
  const readings = rows.map((row) => readRow(row, observation));
  // Counts scores, not values, and compares with undefined so that a 0 counts: five scored
  // readings give "5 of 7 observations completed".
  const completed = readings.filter(({ score }) => score !== undefined).length;
  return (
    <>
      <View style={[styles.row, styles.total]}>
        <View style={styles.texts}>
          <ThemedText fontSize="h5" fontWeight="bold">
            Total
          </ThemedText>
          <View role="group" aria-label="NEWS2 score completion status">
            <ThemedText regular color="darkGray">{`${completed} of 7 observations completed`}</ThemedText>
          </View>
        </View>
        <TotalScore
          score={observation.total_score}
          backgroundColor={totalBackgroundColourFromEvent(observation)}
        />
      </View>
      {readings.map(({ label, value, score }) => (
        <View key={label} style={styles.row}>
          <View style={styles.texts}>
            <ThemedText>{label}</ThemedText>
            <View role="group" aria-label={`${label} observation`}>
              <ThemedText regular color="darkGray">
                {value}
              </ThemedText>
            </View>
          </View>
          {score === undefined ? null : <SectionScore label={label} score={score} />}
        </View>
      ))}
    </>
  );
}

/**
 * The head takes row and total together. There paddingBottom prevails over the paddingVertical of
 * row, so only the space above stays as in the other rows.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.sm,
    paddingVertical: theme.space.xxs,
  },
  total: {
    marginBottom: theme.space.xs,
    paddingBottom: theme.space.sm,
    borderColor: theme.colors.lightPurple,
    borderBottomWidth: theme.borderWidths.default,
  },
  texts: { flex: 1 },
});
