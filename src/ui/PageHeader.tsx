/*
 * Draws a title block on white, with a smaller grey line below when a subtitle is given. The
 * title's size comes from a hook, the rest from the theme.
 */
import { StyleSheet, View } from 'react-native';
import type { KitProps } from './kitProps';
import { theme } from './theme';
import { ThemedText } from './ThemedText';
import { useTitleSize } from './useTitleSize';

export interface PageHeaderProps extends KitProps {
  title: string;
  subtitle?: string;
  withBorder?: boolean;
}

export function PageHeader({ title, subtitle, withBorder = false, style, ...rest }: PageHeaderProps) {
  // The hook is called inside the markup, which is allowed only because this element is returned
  // on every render; it must not move into a condition. An empty subtitle draws no second line, so
  // the gap vanishes too.
  return (
    <View {...rest} style={[styles.block, withBorder && styles.border, style]}>
      <ThemedText role="heading" fontSize={useTitleSize()} fontWeight="bold" color={theme.neutral[5]}>
        {title}
      </ThemedText>
      {subtitle ? (
        <ThemedText regular color="darkGray">
          {subtitle}
        </ThemedText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { padding: theme.space.med, gap: theme.space.xxs, backgroundColor: theme.colors.white },
  border: { borderBottomWidth: theme.borderWidths.default, borderColor: theme.colors.lightGray },
});
