/*
 * Draws a recorded outcome as an icon with bold text, followed by its time if there is one. The
 * props are a whole `RecordedOutcome`, so callers can spread the object they have.
 */
import { StyleSheet, View } from 'react-native';
import { readableDateStringWithTime } from '@/i18n/times/agencyTimes';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import { I18nText } from '@/ui/text/I18nText';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import type { RecordedOutcome } from './recordedOutcome';

/** What became of a task, and when that was recorded. */
export function OutcomeLine({ text, isNotDone = false, time }: RecordedOutcome) {
  // Without `isNotDone` an outcome counts as done; the colour and the icon both follow from this
  // flag.
  const colour = isNotDone ? 'darkestRed' : 'green';
  return (
    <View style={styles.line}>
      <View style={styles.outcome}>
        <SvgIcon name={isNotDone ? 'DoseNotTaken' : 'DoseTaken'} iconColour={colour} />
        <I18nText i18n={text} fontWeight="bold" color={colour} style={styles.text} />
      </View>
      {time ? (
        <ThemedText regular fontSize="medium" color="darkGray">
          {readableDateStringWithTime(time)}
        </ThemedText>
      ) : null}
    </View>
  );
}

/**
 * The time wraps below the outcome when both don't fit on one line, and a long outcome text may
 * shrink and wrap beside its icon.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  outcome: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flexShrink: 1, marginRight: theme.space.xxs },
});
