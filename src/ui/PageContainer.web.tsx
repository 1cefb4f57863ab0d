import { StyleSheet, View } from 'react-native';
import type { PageContainerProps } from './PageContainer';
import { resolveColour } from './theme';

export function PageContainer({ backgroundColor = 'white', children, style, ...rest }: PageContainerProps) {
  return (
    <View {...rest} style={[styles.fill, { backgroundColor: resolveColour(backgroundColor) }, style]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
