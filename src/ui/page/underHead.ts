import { StyleSheet } from 'react-native';
import { theme } from '@/ui/theme';

/** For a list below a head that stays: it scrolls away behind the head, not at a line below it. */
export const underHead = StyleSheet.create({
  list: { marginTop: -theme.space.med },
  content: { paddingTop: theme.space.med },
});
