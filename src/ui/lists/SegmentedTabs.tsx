/*
 * Draws a bar of equally wide tabs and marks the one at `position`. It keeps no selection of its
 * own: a press only passes the tab's index to `onSelect`, and the mark moves once the parent hands
 * back a new `position`.
 */
import { StyleSheet, View } from 'react-native';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';

export interface SegmentedTab {
  /**
   * React's key for the tab, so it has to be unique within `tabs`.
   */
  key: string;
  title: string;
  testID?: string;
}

interface Props {
  tabs: readonly SegmentedTab[];
  /** Which of them shows, from 0. */
  position: number;
  /**
   * Not filtered: a press on the tab already selected is passed on too.
   */
  onSelect(position: number): void;
}

/** Leads between a few pages that stand side by side. */
export const SegmentedTabs = ({ tabs, position, onSelect }: Props) => (
  <View role="tablist" style={styles.bar}>
    {tabs.map(({ key, title, testID }, index) => {
      // A position outside the tabs marks none: with three tabs, 3 equals no index.
      const isSelected = index === position;
      return (
        <Touchable
          key={key}
          role="tab"
          aria-selected={isSelected}
          testID={testID}
          onPress={() => onSelect(index)}
          style={[styles.tab, isSelected && styles.selected]}
        >
          <ThemedText
            fontWeight="bold"
            textAlign="center"
            maxFontSizeMultiplier={theme.maxFontScale}
            color={isSelected ? 'darkestPurple' : 'darkGray'}
          >
            {title}
          </ThemedText>
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    marginHorizontal: theme.space.med,
    padding: theme.space.xxs,
    backgroundColor: theme.colors.lightPurple,
    borderRadius: theme.radii.sheet,
  },
  tab: {
    flex: 1,
    minHeight: theme.touchTarget,
    justifyContent: 'center',
    paddingHorizontal: theme.space.xs,
    paddingVertical: theme.space.xxs,
    borderRadius: 22,
  },
  selected: { backgroundColor: theme.colors.white, boxShadow: theme.shadow },
});
