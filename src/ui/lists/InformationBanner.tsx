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
}

const fadeTime = 1000;

export function InformationBanner({ text, icon, accessibilityLabel, testID, style }: InformationBannerProps) {
  const opacity = useFadeIn(fadeTime, 0);
  return (
    <Animated.View testID={testID} aria-label={accessibilityLabel} style={[styles.bar, style, { opacity }]}>
      {icon && <SvgIcon name={icon} size="lg" iconColour={theme.brand[4]} />}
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
  text: { flex: 1 },
});
