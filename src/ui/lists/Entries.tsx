import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';

/** With a line between each and the next; what is nothing takes no place. */
export const Entries = ({ children }: { children: ReactNode }) =>
  Children.toArray(children).map((entry, index) => (
    <View key={index} style={index > 0 && styles.next}>
      {entry}
    </View>
  ));

const styles = StyleSheet.create({
  next: {
    marginTop: theme.space.med,
    paddingTop: theme.space.med,
    borderColor: theme.colors.lightPurple,
    borderTopWidth: theme.borderWidths.default,
  },
});
