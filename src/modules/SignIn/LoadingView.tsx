import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '@/state/rootState';
import { CenteredContent } from '@/ui/CenteredContent';
import { LoadingIndicator } from '@/ui/LoadingIndicator';
import { PageContainer } from '@/ui/PageContainer';
import { theme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';

/** Says what the opening of the app is busy with. */
export function LoadingView() {
  const { t } = useTranslation();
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
