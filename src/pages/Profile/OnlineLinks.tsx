/*
 * Provides the profile's links to screens that need a connection. Each link supplies its texts,
 * its icon and an `open` function that tracks the visit and then navigates. `OnlineLink` passes
 * that function through `useWhenOnline`, so tracking and navigation sit behind the same check and
 * a press that is held back counts as no visit.
 */
import { useTranslation } from 'react-i18next';
import type { TranslationKey } from '@/i18n/i18n';
import { type OfflineTexts, useWhenOnline } from '@/modules/WhenOnline/useWhenOnline';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import AnalyticsService from '@/services/vendors/analytics';
import { type IconName, iconPaths } from '@/ui/drawings/iconPaths';
import { PressableListItem } from '@/ui/lists/PressableListItem';

interface OnlineLinkProps {
  text: TranslationKey;
  icon: IconName;
  /**
   * What `useWhenOnline` is given to say when there is no connection.
   */
  offline: OfflineTexts;
  onPress(): void;
}

/**
 * The hook is called inside the JSX, but on every render and under no condition, as React
 * requires. Moving it into a branch would break that.
 */
function OnlineLink({ text, icon, offline, onPress }: OnlineLinkProps) {
  const { t } = useTranslation();
  return (
    <PressableListItem
      icon={iconPaths[icon]}
      isIconQuiet
      label={t(text)}
      onPress={useWhenOnline(offline, onPress)}
    />
  );
}

export function AnnualLeaveLink({ userId }: { userId: string }) {
  const open = () => {
    const properties = { accessed_from: 'User profile', caregiver_id: userId };
    // Not awaited, so a slow tracking call does not delay the screen.
    void AnalyticsService.trackV2('Time off accessed in app', properties);
    // Both parameters are named though empty: from here the screen opens for no particular agency
    // or absence.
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
