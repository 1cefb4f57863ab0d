/*
 * A pill with white text for a header, made of two layers: an outer touchable that takes the press
 * and an inner view that is only drawn. The text keeps to one line and its growth with the phone's
 * type size is limited.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { KitProps } from '@/ui/kitProps';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { besideLabel } from '@/ui/touch/besideLabel';
import { Touchable } from '@/ui/touch/Touchable';

export interface SubHeaderButtonProps extends KitProps {
  onPress(): void;
  children: ReactNode;
}

export function SubHeaderButton({ onPress, children, style, ...rest }: SubHeaderButtonProps) {
  // The caller's style lands on the outer layer, so it can move or widen the target but doesn't
  // recolour the pill.
  return (
    <Touchable
      aria-valuetext={besideLabel(rest.accessibilityLabel, children)}
      {...rest}
      onPress={onPress}
      style={[styles.target, style]}
    >
      <View style={styles.pill}>
        <ThemedText
          color="white"
          fontWeight="bold"
          numberOfLines={1}
          maxFontSizeMultiplier={theme.maxFontScale}
        >
          {children}
        </ThemedText>
      </View>
    </Touchable>
  );
}

/**
 * Both layers have minimum heights of their own, and each centres what it holds.
 */
const styles = StyleSheet.create({
  target: {
    minWidth: theme.touchTarget,
    minHeight: theme.touchTarget,
    justifyContent: 'center',
    // With the header's own space, the pill ends where the cards below do.
    marginRight: theme.space.xs,
  },
  pill: {
    minHeight: theme.imageSizes.med,
    justifyContent: 'center',
    paddingHorizontal: theme.space.med,
    backgroundColor: theme.colors.darkPurple,
    borderRadius: theme.radii.full,
  },
});
