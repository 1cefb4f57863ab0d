/*
 * Shows and speaks a warning for as long as the store says that records are at risk. It keeps no
 * state of its own and can't be closed by the carer: the bar comes and goes with that one flag.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import type { RootState } from '@/state/rootState';
import { I18nText } from '@/ui/text/I18nText';
import { theme } from '@/ui/theme';
import { useAnnouncement } from '@/ui/touch/useAnnouncement';

/** Stands above every screen while the phone can't keep what is recorded. */
export function StorageWarning() {
  const { t } = useTranslation();
  const areRecordsAtRisk = useSelector((state: RootState) => state.app.areRecordsAtRisk);
  // Stands before the early return because hooks must run in the same order on every render.
  // Without a risk it is given undefined in place of a text.
  useAnnouncement(areRecordsAtRisk ? t('network_status.storage_full.content') : undefined);
  if (!areRecordsAtRisk) return null;
  return (
    <View role="alert" aria-live="assertive" testID="storage-warning" style={styles.bar}>
      <I18nText i18n="network_status.storage_full.title" color="white" fontWeight="bold" />
      <I18nText i18n="network_status.storage_full.content" color="white" fontSize="medium" />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: theme.space.med,
    paddingVertical: theme.space.sm,
    backgroundColor: theme.colors.darkestRed,
  },
});
