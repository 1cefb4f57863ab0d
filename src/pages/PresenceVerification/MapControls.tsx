import { Animated, StyleSheet, View } from 'react-native';
import { LineDrawing } from '@/ui/LineDrawing';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/Touchable';
import { useTurning } from '@/ui/useTurning';

const target =
  'M5 12a7 7 0 1 0 14 0a7 7 0 1 0 -14 0M12 2.5v4M12 17.5v4M2.5 12h4M17.5 12h4M11.5 12a.5 .5 0 1 0 1 0a.5 .5 0 1 0 -1 0';
const refreshArrows = 'M20 12a8 8 0 0 1-14 5.3l-2-2M4 20v-4.7h4.7M4 12a8 8 0 0 1 14-5.3l2 2M20 4v4.7h-4.7';

const turnInMs = 1200;

interface RecenterButtonProps {
  onPress(): void;
}

export const RecenterButton = ({ onPress }: RecenterButtonProps) => (
  <Touchable accessibilityLabel="Recenter geolocation" onPress={onPress} style={styles.round}>
    <LineDrawing path={target} size={theme.iconSizes.lg} colour={theme.colors.charcoal} />
  </Touchable>
);

/** No button: it shows that the position is being refreshed all the time. */
export function AnimatedRefreshLocationButton() {
  const rotate = useTurning(turnInMs, 'back');
  return (
    <View aria-hidden style={styles.round}>
      <Animated.View style={[styles.faint, { transform: [{ rotate }] }]}>
        <LineDrawing path={refreshArrows} size={theme.iconSizes.lg} colour={theme.colors.charcoal} />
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
    boxShadow: theme.shadow,
  },
  faint: { opacity: 0.5 },
});
