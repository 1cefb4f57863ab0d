/*
 * Shows a spinner and a text for the current step of the start, which it reads from the sign-in
 * state in the store.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '@/state/rootState';
import { LoadingIndicator } from '@/ui/buttons/LoadingIndicator';
import { CenteredContent } from '@/ui/page/CenteredContent';
import { PageContainer } from '@/ui/page/PageContainer';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';

/** Says what the opening of the app is busy with. */
export function LoadingView() {
  const { t } = useTranslation();
  // Before a step is set, the text for the app settings stands in. The step becomes the end of a
  // translation key, so a new step needs a text under app_start.loading_text.
  const step = useSelector((state: RootState) => state.oAuth.loadingStep) ?? 'loading_app_settings';
  return (
    <PageContainer testID="loading-view">
      <CenteredContent style={styles.content}>
        <LoadingIndicator size="large" color="primary" />
        <ThemedText regular color="darkGray" textAlign="center" aria-live="polite">
          {t(`app_start.loading_text.${step}`)}
        </ThemedText>
      </CenteredContent>
    </PageContainer>
  );
}

const styles = StyleSheet.create({ content: { gap: theme.space.lg, padding: theme.space.lg } });
