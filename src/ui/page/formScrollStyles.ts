import { StyleSheet } from 'react-native';

export const formScrollStyles = StyleSheet.create({
  fill: { flexGrow: 1 },
  // Lines stay readable on a tablet.
  content: { flexGrow: 1, width: '100%', maxWidth: 720, alignSelf: 'center' },
});
