import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Callout } from '@/ui/lists/Callout';
import { theme } from '@/ui/theme';

/** The carer may have given the dose already, so the page stays and still leads to its record. */
export function StoppedNotice() {
  const { t } = useTranslation();
  return (
    <Callout
      danger
      style={styles.notice}
      title={t('medication.medication_details.stopped_title')}
      content={t('medication.medication_details.stopped_help')}
    />
  );
}

const styles = StyleSheet.create({
  notice: { marginHorizontal: theme.space.med, marginBottom: theme.space.xs },
});
