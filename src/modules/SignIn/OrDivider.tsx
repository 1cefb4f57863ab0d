/*
 * Draws a translated "or" with a line on either side.
 */
import { StyleSheet, View } from 'react-native';
import { I18nText } from '@/ui/text/I18nText';
import { theme } from '@/ui/theme';

/** Stands between the ways to sign in. */
export const OrDivider = () => (
  <View style={styles.row}>
    <View style={styles.line} />
    <I18nText i18n="login.or" regular color="darkGray" />
    <View style={styles.line} />
  </View>
);

/**
 * Both lines take an equal share of the free width, which keeps the word in the middle whatever
 * its length.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.space.sm },
  line: { flex: 1, height: theme.borderWidths.default, backgroundColor: theme.colors.lightGray },
});
