/*
 * Provides the two round controls of the map, one to centre it and one that merely shows activity.
 * Both share one style, so they match in size and shadow, but only the first can be pressed.
 */
import { i18n } from '@/i18n/i18n';
import { Animated, StyleSheet, View } from 'react-native';
import { circle, iconPaths } from '@/ui/drawings/iconPaths';
import { LineDrawing } from '@/ui/drawings/LineDrawing';
import { theme } from '@/ui/theme';
import { useTurning } from '@/ui/timing/useTurning';
import { Touchable } from '@/ui/touch/Touchable';

/**
 * A ring around a dot, with four ticks that cross the ring: its top edge lies at 12 - 7 = 5, and
 * the upper tick runs from 2.5 to 6.5.
 */
const target = `${circle(12, 12, 7)}${circle(12, 12, 0.5)}M12 2.5v4M12 17.5v4M2.5 12h4M17.5 12h4`;
const refreshArrows = iconPaths.FlipCamera;

const turnInMs = 1200;

export const RecenterButton = ({ onPress }: { onPress(): void }) => (
  <Touchable accessibilityLabel={i18n.t('spoken.center_map')} onPress={onPress} style={styles.round}>
    <LineDrawing path={target} size={theme.iconSizes.lg} colour={theme.colors.darkPurple} />
  </Touchable>
);

/** No button: it shows that the position is being refreshed all the time. */
export function AnimatedRefreshLocationButton() {
  // Only the inner view turns, so the disc and its shadow stay still. The outer one is hidden from
  // screen readers, as there is nothing to press.
  const rotate = useTurning(turnInMs, 'back');
  return (
    <View aria-hidden style={styles.round}>
      <Animated.View style={{ transform: [{ rotate }] }}>
        <LineDrawing path={refreshArrows} size={theme.iconSizes.lg} colour={theme.colors.gray} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  round: {
    width: theme.touchTarget,
    height: theme.touchTarget,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.white,
    borderRadius: theme.radii.full,
    boxShadow: theme.shadowFloating,
  },
});
