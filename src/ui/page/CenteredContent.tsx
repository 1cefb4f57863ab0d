/*
 * A wrapper that grows into the spare height of its parent; the caller's style comes last, so it
 * can override the centring.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { KitProps } from '@/ui/kitProps';

/** Centres both ways in the free space. */
export function CenteredContent({ children, style, ...rest }: KitProps & { children?: ReactNode }) {
  return (
    <View {...rest} style={[styles.content, style]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
