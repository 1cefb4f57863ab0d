/*
 * Fills the page with a spinner and a line of text; the polite live region has the text read out
 * without interrupting other speech.
 */
import { StyleSheet } from 'react-native';
import { LoadingIndicator } from '@/ui/buttons/LoadingIndicator';
import { CenteredContent } from '@/ui/page/CenteredContent';
import { I18nText } from '@/ui/text/I18nText';
import { theme } from '@/ui/theme';

export const LoadingState = () => (
  <CenteredContent style={styles.page}>
    <LoadingIndicator size="large" />
    <I18nText i18n="wellbeing_report.symptom_checker.opening" textAlign="center" aria-live="polite" />
  </CenteredContent>
);

const styles = StyleSheet.create({
  page: { gap: theme.space.med, padding: theme.space.lg, backgroundColor: theme.colors.lightestPurple },
});
