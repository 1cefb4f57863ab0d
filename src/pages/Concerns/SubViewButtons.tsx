/*
 * Draws a row of joined buttons, one for each side in the order given, and beside it a checkbox
 * for the whole. It holds no state: what is chosen comes in through the props, and presses go back
 * through the two callbacks. The parent has to pass the new choice down again before the row looks
 * any different.
 */
import { createElement } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { BodyMapViewType } from '@/domain/bodySites';
import { bodyMapTextKey } from '@/i18n/texts/bodyMap';
import { getIconForSubView } from '@/ui/BodyMap/bodyMapSideIcons';
import { Checkbox } from '@/ui/fields/Checkbox';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';

interface Props {
  subviews: BodyMapViewType[];
  /**
   * While this is undefined, no side is highlighted.
   */
  selected?: BodyMapViewType;
  onSelect(subview: BodyMapViewType): void;
  /**
   * Independent of the chosen side: nothing here clears one when the other is set, so both can be
   * highlighted at once if the parent passes both.
   */
  selectAll: boolean;
  onSelectAll(): void;
}

/** The sides of a hand or foot, and the whole of it. */
export function SubViewButtons({ subviews, selected, onSelect, selectAll, onSelectAll }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <View style={styles.sides}>
        {subviews.map((subview, index) => {
          // Can be missing, in which case the button stays, empty but still labelled and
          // pressable.
          const icon = getIconForSubView(subview);
          // Later styles win, so the chosen side's border colour replaces the one from the box. A
          // single side is both first and last, and gets all four corners rounded.
          return (
            <Touchable
              key={subview}
              testID={subview}
              aria-label={t('wellbeing_report.select_body_view_label', {
                viewName: t(bodyMapTextKey(subview)),
              })}
              aria-selected={subview === selected}
              onPress={() => onSelect(subview)}
              style={[
                styles.side,
                index === 0 && styles.first,
                index === subviews.length - 1 && styles.last,
                subview === selected && styles.selected,
              ]}
            >
              {icon ? createElement(icon) : null}
            </Touchable>
          );
        })}
      </View>
      <Touchable
        role="checkbox"
        aria-checked={selectAll}
        aria-label={t('wellbeing_report.add_body_map.select_all')}
        onPress={onSelectAll}
        style={[styles.all, selectAll && styles.selected]}
      >
        <Checkbox checked={selectAll} />
        <ThemedText style={styles.text}>{t('wellbeing_report.add_body_map.select_all')}</ThemedText>
      </Touchable>
    </View>
  );
}

const size = 56;
/**
 * Shared by the sides and the checkbox, so that both are at least 56 high and have the same
 * border.
 */
const box = {
  minHeight: size,
  backgroundColor: theme.colors.white,
  borderColor: theme.colors.lightGray,
  borderWidth: theme.borderWidths.double,
} as const;

/**
 * Each side but the first moves left by one border width, so that neighbours share a border
 * instead of doubling it: three sides take 3 × 56 less two border widths. The zIndex lifts the
 * chosen side, or the next one would cover its right border.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: theme.space.xs,
    paddingHorizontal: theme.space.med,
    marginBottom: theme.space.med,
  },
  sides: { flexDirection: 'row' },
  side: {
    ...box,
    width: size,
    height: size,
    padding: theme.space.xxs,
    marginLeft: -theme.borderWidths.double,
  },
  first: { marginLeft: 0, borderTopLeftRadius: theme.radii.card, borderBottomLeftRadius: theme.radii.card },
  last: { borderTopRightRadius: theme.radii.card, borderBottomRightRadius: theme.radii.card },
  selected: { backgroundColor: theme.colors.lightestTeal, borderColor: theme.colors.darkTeal, zIndex: 1 },
  all: {
    ...box,
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.sm,
    paddingHorizontal: theme.space.sm,
    borderRadius: theme.radii.card,
  },
  text: { flexShrink: 1 },
});
