import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';
import { StatusInfo } from './StatusInfo';

/** The status as a row of a card. */
export const AdministrationStatus = (status: ComponentProps<typeof StatusInfo>) => (
  <View style={styles.row}>
    <StatusInfo {...status} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginVertical: theme.space.xs },
});
