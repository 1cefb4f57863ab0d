import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { useBackButton } from '@/services/phone/useBackButton';
import { withProfiler } from '@/services/vendors/withProfiler';
import { Button } from '@/ui/buttons/Button';
import { IconDisc } from '@/ui/drawings/IconDisc';
import { iconPaths } from '@/ui/drawings/iconPaths';
import { EmptyState } from '@/ui/page/EmptyState';
import { PageContainer } from '@/ui/page/PageContainer';

/** Stands in front of the page of a client who is no longer linked; only its button leads on. */
function CareRecipientUnlinked() {
  const { t } = useTranslation();
  useBackButton(() => undefined);
  return (
    <PageContainer hasLip>
      <ScrollView contentContainerStyle={styles.content}>
        <EmptyState
          image={<IconDisc path={iconPaths.Unlinked} size="page" />}
          subtitle={t('care_recipient_unlinked.forbidden_access')}
        >
          <Button
            primary
            size="fullWidth"
            text={t('care_recipient_unlinked.back_to_visits')}
            clickHandler={() => NavigationService.navigate(MainStackScreen.VISITS)}
          />
        </EmptyState>
      </ScrollView>
    </PageContainer>
  );
}

export default withProfiler(CareRecipientUnlinked, { name: 'CareRecipientUnlinked' });

const styles = StyleSheet.create({ content: { flexGrow: 1, justifyContent: 'center' } });
