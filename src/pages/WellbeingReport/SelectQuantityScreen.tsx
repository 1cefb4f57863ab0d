/*
 * Lets the user set a count for each item of a list with minus and plus buttons, then confirm. The
 * screen owns the counts; the rows only display a value and report presses. Every press updates
 * the state and hands the full set of counts to the parent, which has to keep it, as confirming
 * passes nothing along.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { IconDisc } from '@/ui/drawings/IconDisc';
import { iconPaths } from '@/ui/drawings/iconPaths';
import { LineDrawing } from '@/ui/drawings/LineDrawing';
import { Card } from '@/ui/lists/Card';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { underButton } from '@/ui/page/underButton';
import { ThemedText } from '@/ui/text/ThemedText';
import { needsAllRoom } from '@/ui/text/wholeWords';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';
import { useAnnouncement } from '@/ui/touch/useAnnouncement';

/**
 * Keys must be unique within the list: two items with the same key would share one count as well
 * as one React key.
 */
interface Item<Key extends string> {
  key: Key;
  label: string;
  /** A line drawing. */
  icon?: string;
  /**
   * Left out, the row shows the label alone.
   */
  description?: string;
}

interface Props<Key extends string> {
  headerTitle: string;
  headerDescription: string;
  buttonTitle: string;
  submitAccessibilityLabel: string;
  items: Item<Key>[];
  /** Told of every change, with all counts. */
  onChange(counts: Record<Key, number>): void;
  /**
   * Called without counts, so the parent relies on the last onChange. The button is enabled once
   * some count is above 0; with an empty list every() is true and it stays disabled.
   */
  onComplete(): void;
}

/** How many of each. */
export function SelectQuantityScreen<Key extends string>({
  headerTitle,
  headerDescription,
  buttonTitle,
  submitAccessibilityLabel,
  items,
  onChange,
  onComplete,
}: Props<Key>) {
  // Filled once, on the first render, with 0 for each item. The set of keys should then stay the
  // same: an item added later would have no count, and adding 1 to undefined gives NaN. The parent
  // is not told of these zeros; its first call comes with the first press.
  const [counts, setCounts] = useState(
    () => Object.fromEntries(items.map(({ key }) => [key, 0])) as Record<Key, number>,
  );
  // Has no lower limit of its own. What keeps a count from falling below 0 is the minus button,
  // disabled at 0.
  const change = (key: Key, by: number) => {
    // Built once and given to both the state and the parent, so the two agree. With counts a: 1
    // and b: 0, plus on b passes on a: 1, b: 1.
    const next = { ...counts, [key]: counts[key] + by };
    setCounts(next);
    onChange(next);
  };
  // The width needed grows with the font. At scale 1, a window 400 wide keeps its icons; at scale
  // 1.3 it would need 468 and drops them.
  const { width, fontScale } = useWindowDimensions();
  // In a narrow window, or where they are large, the words need the room.
  const hasIcons = width >= 360 * fontScale;
  return (
    <PageContainer>
      <ScrollView contentContainerStyle={underButton}>
        <PageHeading showActiveVisitInfo title={headerTitle} subtitle={headerDescription} />
        {items.map(({ key, ...item }) => (
          <QuantityRow
            key={key}
            {...item}
            icon={hasIcons ? item.icon : undefined}
            value={counts[key]}
            onMinusPressed={() => change(key, -1)}
            onPlusPressed={() => change(key, 1)}
          />
        ))}
      </ScrollView>
      <Button
        primary
        floating
        text={buttonTitle}
        accessibilityLabel={submitAccessibilityLabel}
        disabled={Object.values(counts).every((count) => count === 0)}
        clickHandler={onComplete}
      />
    </PageContainer>
  );
}

/**
 * React keeps `key` to itself and does not pass it to the component, hence its removal here and
 * before the spread above.
 */
interface RowProps extends Omit<Item<string>, 'key'> {
  value: number;
  onMinusPressed(): void;
  onPlusPressed(): void;
}

/** Of a name beside the buttons, without its icon. */
const leastRoom = 140;

/**
 * Drops the icon on two grounds: the parent left it out for lack of width, or needsAllRoom() says
 * the words need the space.
 */
function QuantityRow({ label, icon, description, value, onMinusPressed, onPlusPressed }: RowProps) {
  // At 0 there is no text to announce, so rows nobody has touched pass undefined rather than "0".
  useAnnouncement(value ? String(value) : undefined);
  return (
    <Card style={styles.row}>
      {icon && !needsAllRoom() ? <IconDisc path={icon} isQuiet={value === 0} /> : null}
      <View style={styles.texts}>
        <ThemedText fontSize="h5" room={leastRoom}>
          {label}
        </ThemedText>
        {description ? (
          <ThemedText regular color="darkGray">
            {description}
          </ThemedText>
        ) : null}
      </View>
      <QuantityTouchable
        name="Minus"
        what={label}
        sign={iconPaths.Minus}
        disabled={value === 0}
        onPress={onMinusPressed}
      />
      <ThemedText fontSize="h4" fontWeight="bold" textAlign="center" aria-live="polite" style={styles.count}>
        {value}
      </ThemedText>
      <QuantityTouchable name="Plus" what={label} sign={iconPaths.Plus} onPress={onPlusPressed} />
    </Card>
  );
}

interface TouchableProps {
  name: string;
  /**
   * The item's label. All rows name their buttons Minus and Plus, so this is what tells one row's
   * buttons from another's.
   */
  what: string;
  sign: string;
  disabled?: boolean;
  onPress(): void;
}

const QuantityTouchable = ({ name, what, sign, disabled = false, onPress }: TouchableProps) => (
  <Touchable
    aria-label={name}
    aria-valuetext={what}
    disabled={disabled}
    onPress={onPress}
    style={[styles.step, disabled && styles.disabled]}
  >
    <LineDrawing
      path={sign}
      size={theme.iconSizes.lg}
      colour={disabled ? theme.colors.gray : theme.colors.teal}
    />
  </Touchable>
);

/**
 * The texts take the width that is left, which puts buttons and counts of all rows at the right
 * edge. The minimum width of the count keeps the buttons in place while the number fits within it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.space.xs },
  texts: { flex: 1 },
  count: { minWidth: theme.space.lg },
  step: {
    width: theme.touchTarget,
    height: theme.touchTarget,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: theme.colors.teal,
    borderWidth: theme.borderWidths.double,
    borderRadius: theme.radii.full,
  },
  disabled: { borderColor: theme.colors.gray },
});
