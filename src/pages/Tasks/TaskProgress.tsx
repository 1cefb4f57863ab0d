/*
 * Shows when the list was last synced, the count as text and a bar. The count comes translated
 * from the caller's key, and the same string is both drawn and announced.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { TranslationKey } from '@/i18n/i18n';
import type { RootState } from '@/state/rootState';
import { getLastSyncAt } from '@/state/tasks/tasksSelectors';
import { ProgressBar } from '@/ui/lists/ProgressBar';
import { LastSync } from '@/ui/text/LastSync';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { useAnnouncement } from '@/ui/touch/useAnnouncement';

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
  const count = t(text, { completed, total });
  // Kept from the first draw, so opening the page announces nothing. If it opens at 3 of 8, the
  // announcement starts once the text reads 4 of 8.
  const [first] = useState(count);
  // The card of what was recorded goes elsewhere in the list, and the focus can't follow it.
  useAnnouncement(count === first ? undefined : count);
  // An empty list gives the bar 0, because 0 / 0 would be NaN; 3 of 4 gives 0.75.
  return (
    <View style={styles.block}>
      {lastSyncAt ? <LastSync lastSyncAt={lastSyncAt} /> : null}
      <ThemedText aria-live="polite" fontWeight="bold" style={styles.count}>
        {count}
      </ThemedText>
      <ProgressBar fraction={total ? completed / total : 0} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: 18, paddingBottom: 14 },
  count: { marginTop: theme.space.xxxs, marginBottom: 6 },
});
