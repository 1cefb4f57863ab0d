/*
 * Tells the user that a client is no longer linked to them and offers one button to go on. Whether
 * the user has been a care circle member decides the message, the button's label and its
 * destination together: family go to HOME, carers to VISITS.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { useBackButton } from '@/services/phone/useBackButton';
import { withProfiler } from '@/services/vendors/withProfiler';
import { hasBeenCareCircleMember } from '@/state/user/userSelectors';
import { Button } from '@/ui/buttons/Button';
import { IconDisc } from '@/ui/drawings/IconDisc';
import { iconPaths } from '@/ui/drawings/iconPaths';
import { EmptyState } from '@/ui/page/EmptyState';
import { PageContainer } from '@/ui/page/PageContainer';

/** Stands in front of the page of a client who is no longer linked; only its button leads on. */
function CareRecipientUnlinked() {
  const { t } = useTranslation();
  // Asks whether the user has been a member, unlike the client list, which asks whether they are
  // one.
  const isFamily = useSelector(hasBeenCareCircleMember);
  // An empty handler: pressing back does nothing here, which leaves the button below as the way
  // on.
  useBackButton(() => undefined);
  return (
    <PageContainer hasLip>
      <ScrollView contentContainerStyle={styles.content}>
        <EmptyState
          image={<IconDisc path={iconPaths.Unlinked} size="page" />}
          subtitle={t(
            isFamily ? 'care_recipient_unlinked.family' : 'care_recipient_unlinked.forbidden_access',
          )}
        >
          <Button
            primary
            size="fullWidth"
            text={t(isFamily ? 'global.continue' : 'care_recipient_unlinked.back_to_visits')}
            clickHandler={() =>
              NavigationService.navigate(isFamily ? MainStackScreen.HOME : MainStackScreen.VISITS)
            }
          />
        </EmptyState>
      </ScrollView>
    </PageContainer>
  );
}

export default withProfiler(CareRecipientUnlinked, { name: 'CareRecipientUnlinked' });

/**
 * Growing to the full height centres a short message, while a longer one, as with large type, can
 * still be scrolled.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1, justifyContent: 'center' } });
