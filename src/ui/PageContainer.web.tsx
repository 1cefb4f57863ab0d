/*
 * Draws a page as one filling view: the optional lip, then the children, then the sheets, which
 * therefore lie above the content where they overlap. The caller's style comes last and can
 * replace the background.
 */
import { StyleSheet, View } from 'react-native';
import type { PageContainerProps } from './PageContainer';
import { PageLip } from './PageLip';
import { resolveColour } from './theme';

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
