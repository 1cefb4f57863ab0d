import { StyleSheet, View } from 'react-native';
import { labelled } from '@/i18n/texts/labelled';
import { LineDrawing } from '@/ui/drawings/LineDrawing';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';

interface Props {
  /** What is counted, for those who can't see the icon. */
  name: string;
  /** A line drawing. */
  icon: string;
  count: number;
  testID: string;
}

/** How many there are of one kind; grey when there are none. */
export const OverviewItem = ({ name, icon, count, testID }: Props) => (
  <View accessible role="group" aria-label={labelled(name, String(count))} style={styles.item}>
    <LineDrawing
      path={icon}
      size={theme.iconSizes.md}
      colour={count ? theme.colors.darkPurple : theme.colors.gray}
    />
    <ThemedText testID={testID} fontWeight="bold" color={count ? 'charcoal' : 'darkGray'}>
      {count}
    </ThemedText>
  </View>
);

export const OverviewItemSeparator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center', gap: theme.space.xs },
  separator: { width: 1, height: theme.space.med, backgroundColor: theme.colors.lightGray },
});
