import { StyleSheet } from 'react-native';
import { isPlannedForNow, tellPlannedTimes, type TimesToTell } from '@/i18n/texts/visitTimes';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';

/** Under a title. A visit of another day stands out: the client may have one today, too. */
export const visitTimesLine = (planned: TimesToTell) => {
  const times = tellPlannedTimes(planned);
  if (isPlannedForNow(planned)) return times;
  return (
    <ThemedText fontWeight="bold" color={theme.warning[5]} style={styles.otherDay}>
      {times}
    </ThemedText>
  );
};

const styles = StyleSheet.create({
  otherDay: {
    alignSelf: 'flex-start',
    paddingHorizontal: theme.space.xs,
    backgroundColor: theme.warning[1],
    borderRadius: theme.radii.card,
  },
});
