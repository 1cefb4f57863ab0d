import { StyleSheet } from 'react-native';
import { theme } from './theme';

export const formScrollStyles = StyleSheet.create({
  fill: { flexGrow: 1 },
  // Lines stay readable on a tablet.
  content: { width: '100%', maxWidth: 720, alignSelf: 'center' },
  withHeader: { paddingBottom: theme.space.headerHeight },
});
