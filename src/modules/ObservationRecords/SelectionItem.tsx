/*
 * Draws an answer either as a list row or as a tile, with its selected state shown in both. It
 * handles no press: `SelectionGrid` wraps it in a touchable and reads the label, description and
 * selection from its props. The same grid clones it with `squareItem` off when the window is too
 * narrow for two columns at the current text size.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { IconDisc } from '@/ui/drawings/IconDisc';
import { ListItem } from '@/ui/lists/ListItem';
import { useIsNarrow } from '@/ui/screen/useIsNarrow';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { observationIcons, type ObservationIconName } from './observationIcons';

/**
 * The grid reads these from the element, before the defaults below apply: an omitted `selected` is
 * undefined there and false here.
 */
export interface SelectionItemProps {
  icon?: ObservationIconName;
  label: string;
  description?: string;
  selected?: boolean;
  /** A tile, instead of a row. */
  squareItem?: boolean;
  testID?: string;
  /** Of a tile. */
  styleItem?: StyleProp<ViewStyle>;
}

/** One answer among few. Presses belong to what is around it. */
export function SelectionItem({
  icon,
  label,
  description,
  selected = false,
  squareItem = false,
  testID,
  styleItem,
}: SelectionItemProps) {
  // The hook has to stay above the early return. `squareItem` can change for a mounted item when
  // the text size or window changes, and React needs the same hooks at each render.
  const isNarrow = useIsNarrow();
  const path = icon && observationIcons[icon];
  // A row takes no notice of `styleItem`.
  if (!squareItem)
    return (
      <ListItem testID={testID} icon={path} label={label} description={description} rightTick={selected} />
    );
  // Later styles win: `textOnly` replaces the tile's minimum height of 142 and its vertical
  // padding, and `styleItem` can override even the colours of a selected tile.
  return (
    <View
      testID={testID}
      style={[
        styles.tile,
        isNarrow && styles.narrow,
        !path && styles.textOnly,
        selected && styles.selected,
        styleItem,
      ]}
    >
      {path ? <IconDisc path={path} size="tile" isQuiet={!selected} isOnTint={selected} /> : null}
      <ThemedText
        textAlign="center"
        fontWeight={selected ? 'bold' : 'medium'}
        color={selected ? 'darkTeal' : 'charcoal'}
      >
        {label}
      </ThemedText>
      {description ? (
        <ThemedText regular textAlign="center" color="darkGray" style={isNarrow && styles.sentence}>
          {description}
        </ThemedText>
      ) : null}
    </View>
  );
}

/**
 * Both states share one border width, so selecting a tile doesn't resize its frame.
 */
const styles = StyleSheet.create({
  tile: {
    flexGrow: 1,
    minHeight: 142,
    alignItems: 'center',
    gap: theme.space.sm,
    // One line stands in the middle; with more, the pictures of a row stay at one height.
    paddingVertical: 18,
    paddingHorizontal: theme.space.sm,
    backgroundColor: theme.colors.white,
    borderColor: theme.colors.lightPurple,
    borderWidth: theme.borderWidths.double,
    borderRadius: theme.radii.card,
    boxShadow: theme.shadow,
  },
  // A long word just fits.
  narrow: { paddingHorizontal: theme.space.xxxs },
  sentence: { paddingHorizontal: 6 },
  textOnly: { minHeight: theme.space.ctaHeight, paddingVertical: theme.space.sm, justifyContent: 'center' },
  selected: { backgroundColor: theme.colors.lightestTeal, borderColor: theme.colors.darkTeal },
});
