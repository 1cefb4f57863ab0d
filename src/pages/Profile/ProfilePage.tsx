/*
 * Puts together the carer's own page, from the picture at the top to the logout button.
 * `ProfilePage` reads the user once and hands it to the parts that need it, while the other
 * sections fetch their own state. What appears depends on three things: whether the user is a care
 * circle member, the scopes and agency permissions held, and whether an update has been
 * downloaded. Without a user there is no page.
 */
import { nativeBuildVersion } from 'expo-application';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AgencyPermissions } from '@/domain/permissions';
import { getFullname } from '@/domain/personNames';
import { internationalNumber } from '@/domain/phoneNumbers';
import type { CurrentUser } from '@/domain/user';
import { PermissionControl } from '@/modules/PermissionControl/PermissionControl';
import { SwitchAgencyButton } from '@/modules/SwitchAgency/SwitchAgencyButton';
import { getReadableAppVersion } from '@/services/buildIdentity';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { isCodePushUpdateDownloaded } from '@/state/app/appSelectors';
import type { RootState } from '@/state/rootState';
import { isCareCircleMember } from '@/state/user/careCircleSelectors';
import { logout } from '@/state/user/userActions';
import { getAgenciesWithInfo, getCurrentUser, hasScope } from '@/state/user/userSelectors';
import { Scope } from '@/state/user/userTypes';
import { Button } from '@/ui/buttons/Button';
import { PersonPicture } from '@/ui/lists/PersonPicture';
import { HeadSheet } from '@/ui/page/HeadSheet';
import { PageContainer } from '@/ui/page/PageContainer';
import { I18nText } from '@/ui/text/I18nText';
import { PageTitle } from '@/ui/text/PageTitle';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { CodePushUpdateBanner } from './CodePushUpdateBanner';
import { DeveloperSettings } from './DeveloperSettings';
import { LanguageSetting } from './LanguageSetting';
import { NotificationsPermissionSetting } from './NotificationsPermissionSetting';
import { AnnualLeaveLink, TimesheetLink } from './OnlineLinks';
import { LabelledText, ProfileSection } from './ProfileSection';
import { Feedback, Help } from './SupportSections';

/**
 * Agency name and switch button depend on different things. The name needs an agency marked as
 * current; the button needs just a list that is not empty, so it also shows while none is current,
 * and with a single agency.
 */
function Head({ user }: { user: CurrentUser }) {
  const agencies = useSelector(getAgenciesWithInfo);
  // The loading flag is kept with the family member's data in the user state, not on
  // `CurrentUser`, hence the separate selector.
  const isLoading = useSelector((state: RootState) => state.user.user.familyMember.profilePictureIsLoading);
  // Undefined when no agency is current, in which case the line below the name is left out.
  const agency = agencies.find(({ isCurrent }) => isCurrent);
  return (
    <HeadSheet style={styles.head}>
      <PersonPicture person={user} size={theme.imageSizes.lg} isLoading={isLoading} />
      <PageTitle textAlign="center">{getFullname(user)}</PageTitle>
      {agency ? (
        <ThemedText regular color="darkGray" textAlign="center">
          {agency.name}
        </ThemedText>
      ) : null}
      {agencies.length ? (
        <View style={styles.switchAgency}>
          <SwitchAgencyButton />
        </View>
      ) : null}
    </HeadSheet>
  );
}

/**
 * The two details treat a gap differently: a missing phone number takes its label with it, whereas
 * a missing or empty email address keeps the label and shows a placeholder text. Spaces are taken
 * out of the number, so that "+44 12 34" would read "+441234".
 */
function PersonalDetails({ user }: { user: CurrentUser }) {
  const { t } = useTranslation();
  return (
    <ProfileSection title="profile_page.personal_details">
      {user.phone_number ? (
        <LabelledText label="profile_page.phone_number" text={internationalNumber(user).replace(/\s/g, '')} />
      ) : null}
      <LabelledText
        label="profile_page.email_address"
        text={user.email || t('profile_page.empty_email_address')}
      />
    </ProfileSection>
  );
}

/**
 * Two kinds of gate are used below. Care circle membership hides annual leave and feedback, and
 * annual leave needs the scope for one's own absences besides; timesheet and help hang on agency
 * permissions through `PermissionControl`. Language, notifications, versions and logout are there
 * for whoever has a page.
 */
function ProfilePage() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const user = useSelector(getCurrentUser);
  const isMember = useSelector(isCareCircleMember);
  // `hasScope` builds a selector for the scope given, so it is called here and its result passed
  // on.
  const canViewOwnAbsences = useSelector(hasScope(Scope.ABSENCES_SELF));
  // The banner stands outside the scroll view, so it stays in sight while the rest scrolls.
  const hasUpdate = useSelector(isCodePushUpdateDownloaded);
  // There are no extra properties to send, hence the empty object.
  useScreenView('View User Profile - Navigation', () => ({}));
  // Has to stay below the hooks: React needs the same hooks in each render, also in the one where
  // the user disappears while the page is still mounted.
  if (!user) return null;
  // `nativeBuildVersion` can be null, as in the browser, and then a dash stands in for it.
  return (
    <PageContainer>
      {hasUpdate ? <CodePushUpdateBanner /> : null}
      <ScrollView contentContainerStyle={styles.content}>
        <Head user={user} />
        <PersonalDetails user={user} />
        {!isMember && canViewOwnAbsences ? <AnnualLeaveLink userId={user.id} /> : null}
        <PermissionControl has={AgencyPermissions.CAREGIVER_TIMESHEET_VIEW}>
          <TimesheetLink />
        </PermissionControl>
        <LanguageSetting />
        {isMember ? null : <Feedback />}
        <ProfileSection title="profile_page.permissions">
          <I18nText i18n="profile_page.select_permissions" regular />
          <NotificationsPermissionSetting />
        </ProfileSection>
        <PermissionControl has={AgencyPermissions.CONTACT_CARE_MANAGER}>
          <Help />
        </PermissionControl>
        <ProfileSection title="profile_page.versions">
          <LabelledText label="profile_page.application_number" text={getReadableAppVersion()} />
          <LabelledText label="profile_page.build_number" text={nativeBuildVersion ?? '-'} />
        </ProfileSection>
        <DeveloperSettings />
        <Button
          secondary
          text={t('profile_page.logout')}
          accessibilityLabel={t('spoken.log_out')}
          clickHandler={() => dispatch(logout())}
          style={styles.logout}
        />
      </ScrollView>
    </PageContainer>
  );
}

/**
 * `head` centres its children, which would shrink the switch button to its content; `alignSelf:
 * 'stretch'` gives it the full width back.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: theme.space.lg },
  head: { alignItems: 'center', gap: theme.space.xs },
  logout: { marginHorizontal: theme.space.med, marginTop: theme.space.med },
  switchAgency: { alignSelf: 'stretch', marginTop: theme.space.xs },
});

/**
 * The default export is the profiled component; the bare one stays private to this module.
 */
export default withProfiler(ProfilePage, { name: 'ProfilePage' });
