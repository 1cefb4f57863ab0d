/*
 * The browser's variant takes the same props but adds no insets or keyboard space. Sheets follow
 * the children, and `style` lands on the outer view, where it can override the background.
 */
import { StyleSheet, View } from 'react-native';
import { resolveColour } from '@/ui/theme';
import type { PageContainerProps } from './PageContainer';
import { PageLip } from './PageLip';

export function PageContainer({
  backgroundColor = 'lightestPurple',
  hasLip = false,
  sheets,
  children,
  style,
  ...rest
}: PageContainerProps) {
  return (
    <View {...rest} style={[styles.fill, { backgroundColor: resolveColour(backgroundColor) }, style]}>
      {hasLip ? <PageLip /> : null}
      {children}
      {sheets}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
