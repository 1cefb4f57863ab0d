import { StyleSheet, View } from 'react-native';
import { LoadingIndicator } from '@/ui/buttons/LoadingIndicator';
import { theme } from '@/ui/theme';

export const LoadingState = ({ centred = false }: { centred?: boolean }) => (
  <View style={[styles.top, centred && styles.centred]}>
    <LoadingIndicator size="large" color="gray" />
  </View>
);

const styles = StyleSheet.create({
  top: { flex: 1, alignItems: 'center', padding: theme.space.lg },
  centred: { justifyContent: 'center' },
});
