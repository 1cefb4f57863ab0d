import { StyleSheet, View } from 'react-native';
import { formatTimeForNotices, getTime } from '@/i18n/times/agencyTimes';
import { useIsNarrow } from '@/ui/screen/useIsNarrow';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { useToday } from '@/ui/timing/useToday';

/** The day and the time. A list that lies open over midnight says "Yesterday" from then on. */
export function useTimestampTexts(timestamp: string): string[] {
  useToday();
  return [formatTimeForNotices(timestamp, 'MMM dd'), getTime(timestamp)];
}

export const LogCardTimestamp = ({ texts }: { texts: string[] }) => (
  <View style={useIsNarrow() ? styles.line : styles.column}>
    {texts.map((text, line) => (
      <ThemedText key={line} regular fontSize="medium" color="darkGray" textAlign="right">
        {text}
      </ThemedText>
    ))}
  </View>
);

const styles = StyleSheet.create({
  column: { alignSelf: 'flex-start' },
  // As wide as the card, so that it stands below the names.
  line: { width: '100%', flexDirection: 'row', gap: theme.space.xs },
});
