import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';
import { Touchable, type TouchableProps } from '@/ui/touch/Touchable';

/** The first line of a card, with its controls in the corner. */
export const CardHead = ({ children }: { children: ReactNode }) => (
  <View style={styles.head}>{children}</View>
);

/** Around one of the `cardIcons`. */
export const CardControl = (props: TouchableProps) => <Touchable {...props} style={styles.control} />;

const styles = StyleSheet.create({
  // The drawings, not what can be pressed around them, end where the card's texts do.
  head: { flexDirection: 'row', alignItems: 'center', marginTop: -theme.space.sm, marginRight: -11 },
  control: {
    width: theme.touchTarget,
    height: theme.touchTarget,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
