import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import type { TranslationKey } from '@/i18n/i18n';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import AnalyticsService from '@/services/analytics';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import { showGenericPopup } from '@/state/popup/popupActions';
import { I18nText } from '@/ui/I18nText';
import type { IconName } from '@/ui/iconPaths';
import { SvgIcon } from '@/ui/SvgIcon';
import { HelpButton } from './HelpButton';
import { ProfileSection } from './ProfileSection';

interface OnlineLinkProps {
  text: TranslationKey;
  icon: IconName;
  /** The key that the texts of its offline popup begin with. */
  offline: 'profile_page.view_annual_leave_offline' | 'profile_page.view_timesheet_offline';
  onPress(): void;
}

/** Opens what lives on the web only. */
function OnlineLink({ text, icon, offline, onPress }: OnlineLinkProps) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isOnline = useSelector(isNetworkAvailable);
  const explain = () =>
    dispatch(
      showGenericPopup({
        title: t(`${offline}_title`),
        subtitle: t(`${offline}_body`),
        confirmText: t(`${offline}_ok`),
        dismissText: null,
      }),
    );
  return (
    <ProfileSection>
      <HelpButton noBorder onPress={isOnline ? onPress : explain}>
        <I18nText i18n={text} />
        <SvgIcon name={icon} size="lg" iconColour="darkPurple" />
      </HelpButton>
    </ProfileSection>
  );
}

export function AnnualLeaveLink({ userId }: { userId: string }) {
  const open = () => {
    const properties = { accessed_from: 'User profile', caregiver_id: userId };
    void AnalyticsService.trackV2('Time off accessed in app', properties);
    NavigationService.navigate(MainStackScreen.ANNUAL_LEAVE, { agencyId: undefined, absenceId: undefined });
  };
  return (
    <OnlineLink
      text="annual_leave.link_text"
      icon="BeachPalm"
      offline="profile_page.view_annual_leave_offline"
      onPress={open}
    />
  );
}

export function TimesheetLink() {
  const open = () => {
    void AnalyticsService.trackV2('Mobile timesheet clicked', { accessed_from: 'User profile' });
    NavigationService.navigate(MainStackScreen.TIMESHEET);
  };
  return (
    <OnlineLink
      text="profile_page.view_timesheet"
      icon="CalendarClock"
      offline="profile_page.view_timesheet_offline"
      onPress={open}
    />
  );
}
