/*
 * Draws one choice as a radio button: a box with a picture, a percentage and a translated label.
 * It keeps no state; the parent tells through `selected` which choice is taken and changes that in
 * `onPress`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TranslationKey } from '@/i18n/i18n';
import { I18nText } from '@/ui/text/I18nText';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';

interface Props {
  /**
   * Shown with a percent sign and used in the test id: 50 reads "50%" and gives
   * `food-observation-proportion-50`. Options on one screen therefore need different values.
   */
  value: number;
  label: TranslationKey;
  icon: ReactNode;
  selected: boolean;
  onPress(): void;
}

/** How much of a meal was eaten; three stand in a row. */
export const Option = ({ value, label, icon, selected, onPress }: Props) => (
  <Touchable
    role="radio"
    aria-checked={selected}
    testID={`food-observation-proportion-${value}`}
    onPress={onPress}
    style={styles.third}
  >
    <View style={[styles.box, selected && styles.selected]}>
      {icon}
      <ThemedText fontSize="h4" fontWeight="bold" maxFontSizeMultiplier={theme.maxFontScale}>
        {value}%
      </ThemedText>
      <I18nText
        i18n={label}
        regular
        fontSize="medium"
        color="darkGray"
        textAlign="center"
        maxFontSizeMultiplier={theme.maxFontScale}
      />
    </View>
  </Touchable>
);

/**
 * The padding counts within the third, so the gaps don't push the last option onto a new line.
 * `selected` changes colours only, so a choice doesn't move the layout.
 */
const styles = StyleSheet.create({
  third: { width: '33.333%', padding: theme.space.xxs },
  box: {
    minHeight: 120,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.space.xxs,
    padding: theme.space.xxs,
    backgroundColor: theme.colors.white,
    borderColor: theme.colors.lightGray,
    borderWidth: theme.borderWidths.double,
    borderRadius: theme.radii.card,
  },
  selected: { backgroundColor: theme.colors.lightestTeal, borderColor: theme.colors.darkTeal },
});
