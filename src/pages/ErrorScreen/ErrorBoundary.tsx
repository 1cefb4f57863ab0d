/*
 * Draws the page that is shown after a failure: a drawing, an explanation, a restart button and
 * the identifier of the error. It catches nothing itself; whoever renders it passes in the error
 * and decides what a restart does.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ReportErrorAction } from '@/state/errorStore/errorStoreActions';
import { Button } from '@/ui/buttons/Button';
import { Mascot } from '@/ui/drawings/Mascot';
import { EmptyState } from '@/ui/page/EmptyState';
import { StatusBarArea } from '@/ui/screen/StatusBarArea';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';

interface Props {
  /**
   * Narrowed to the identifier, the one part of the reported error that appears on the page, where
   * it can be read out or copied down.
   */
  error: Pick<ReportErrorAction, 'identifier'>;
  onRestart(): void;
}

/** Stands in for the whole app after a failure; what was recorded stays on the phone. */
export function ErrorBoundary({ error, onRestart }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.page}>
      <StatusBarArea />
      <ScrollView contentContainerStyle={styles.content}>
        <EmptyState
          image={<Mascot mood="think" />}
          title={t('error_boundary.title')}
          subtitle={t('error_boundary.subtitle')}
        >
          <Button primary text={t('error_boundary.button')} clickHandler={onRestart} />
          <ThemedText regular color="darkGray" textAlign="center">
            #{error.identifier}
          </ThemedText>
        </EmptyState>
      </ScrollView>
    </View>
  );
}

/**
 * flexGrow lets short content fill the height of the screen, while longer content, as with large
 * fonts, can still scroll.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.colors.lightestPurple },
  content: { flexGrow: 1 },
});
