/*
 * Draws one line of information in a coloured bar, with an icon if one is given. `isWarning`
 * changes the ground, the icon's colour and the value handed to `useFadeIn`, which supplies the
 * opacity of the animated view.
 */
import { Animated, StyleSheet } from 'react-native';
import type { IconName } from '@/ui/drawings/iconPaths';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import type { KitProps } from '@/ui/kitProps';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { useFadeIn } from '@/ui/timing/useFadeIn';

export interface InformationBannerProps extends KitProps {
  text: string;
  icon?: IconName;
  /** Something waits that the user may have to act on. */
  isWarning?: boolean;
}

/**
 * Stays outside the component as a constant, so every banner passes the same duration to
 * `useFadeIn`.
 */
const fadeTime = 1000;

export function InformationBanner({
  text,
  icon,
  isWarning = false,
  accessibilityLabel,
  testID,
  style,
}: InformationBannerProps) {
  // Nobody may turn away before a warning can be read.
  const opacity = useFadeIn(fadeTime, isWarning ? 1 : 0);
  // The opacity stands last in the style list, after the caller's `style`, so that an `opacity`
  // from outside cannot override the fade.
  return (
    <Animated.View
      testID={testID}
      aria-label={accessibilityLabel}
      style={[styles.bar, isWarning && styles.warning, style, { opacity }]}
    >
      {icon && <SvgIcon name={icon} size="lg" iconColour={isWarning ? theme.warning[5] : theme.brand[4]} />}
      <ThemedText fontSize="medium" style={styles.text}>
        {text}
      </ThemedText>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.sm,
    marginHorizontal: theme.space.med,
    marginTop: theme.space.sm,
    paddingHorizontal: 14,
    paddingVertical: 10,
    backgroundColor: theme.brand[0],
    borderRadius: theme.radii.card,
  },
  warning: { backgroundColor: theme.warning[1] },
  text: { flex: 1 },
});
