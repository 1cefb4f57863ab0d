import { StyleSheet } from 'react-native';
import { theme } from '@/ui/theme';

const reach = (theme.touchTarget - theme.lineHeights.p) / 2;

/** For a call or a map among other lines: it takes little more room than its own. */
export const { outwardLink } = StyleSheet.create({
  outwardLink: { alignSelf: 'flex-start', marginVertical: theme.space.xxs - reach },
});
