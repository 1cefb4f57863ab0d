/*
 * Warns that there is no network, and takes up no space while there is one.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import { Callout } from '@/ui/lists/Callout';
import { theme } from '@/ui/theme';

export function OfflineNotice() {
  const { t } = useTranslation();
  // The hook runs at each render, so the notice comes and goes with the connection.
  if (useSelector(isNetworkAvailable)) return null;
  return (
    <Callout
      title={t('login_page.offline_title')}
      content={t('login_page.offline_warning_text')}
      style={styles.notice}
    />
  );
}

const styles = StyleSheet.create({ notice: { backgroundColor: theme.warning[1] } });
