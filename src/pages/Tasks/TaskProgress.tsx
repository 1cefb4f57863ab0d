import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { TranslationKey } from '@/i18n/i18n';
import type { RootState } from '@/state/rootState';
import { getLastSyncAt } from '@/state/tasks/tasksSelectors';
import { LastSync } from '@/ui/LastSync';
import { ProgressBar } from '@/ui/ProgressBar';
import { theme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';

interface Props {
  recipientId: string;
  completed: number;
  total: number;
  text: TranslationKey;
}

/** How far the carer is, and how old the list is. */
export function TaskProgress({ recipientId, completed, total, text }: Props) {
  const { t } = useTranslation();
  const lastSyncAt = useSelector((state: RootState) => getLastSyncAt(state, recipientId));
  return (
    <View style={styles.block}>
      {lastSyncAt ? <LastSync lastSyncAt={lastSyncAt} /> : null}
      <ThemedText fontWeight="bold" color={theme.neutral[5]} style={styles.count}>
        {t(text, { completed, total })}
      </ThemedText>
      <ProgressBar
        fraction={total ? completed / total : 0}
        accessibilityLabel={t(text, { completed, total })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: 18, paddingBottom: 14 },
  count: { marginTop: theme.space.xxxs, marginBottom: 6 },
});
