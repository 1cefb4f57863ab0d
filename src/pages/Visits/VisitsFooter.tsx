/*
 * Draws what stands below the visits of a day: the total of planned hours, and a disclaimer that
 * may carry a link to the timesheet. Each of the two parts hangs on its own prop, so a day can
 * show both, one or just the padded box. The link is nested in the disclaimer and needs the
 * permission too; on a day without the disclaimer it is not offered at all.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { AgencyPermissions } from '@/domain/permissions';
import { useHasPermission } from '@/modules/PermissionControl/useHasPermission';
import { useWhenOnline } from '@/modules/WhenOnline/useWhenOnline';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import AnalyticsService from '@/services/vendors/analytics';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';

interface Props {
  /** Empty where it isn't known. */
  plannedHours: string;
  /** What was planned is not what was worked. */
  showsDisclaimer: boolean;
}

/**
 * A component of its own, so that its hooks run only where the link is really drawn.
 */
function TimesheetLink() {
  const { t } = useTranslation();
  // Tracking and navigation share one callback: a tap that the hook holds back is neither counted
  // nor followed.
  const open = useWhenOnline('profile_page.view_timesheet_offline', () => {
    // Not awaited, so the timesheet opens however long the tracking takes.
    void AnalyticsService.trackV2('Mobile timesheet clicked', { accessed_from: 'Visits page' });
    NavigationService.navigate(MainStackScreen.TIMESHEET);
  });
  return (
    <Touchable role="link" testID="visits-timesheet-link" onPress={open} style={styles.link}>
      <SvgIcon name="CalendarClock" iconColour="darkPurple" />
      <ThemedText underline fontWeight="bold" color="darkPurple" style={styles.text}>
        {t('visits_list_footer.timesheet_link')}
      </ThemedText>
    </Touchable>
  );
}

export function VisitsFooter({ plannedHours, showsDisclaimer }: Props) {
  const { t } = useTranslation();
  // Asked on each render, though it matters only beside the disclaimer: a hook must not be called
  // conditionally.
  const canViewTimesheet = useHasPermission(AgencyPermissions.CAREGIVER_TIMESHEET_VIEW);
  return (
    <View style={styles.footer}>
      {plannedHours ? (
        <View style={styles.total}>
          <ThemedText fontWeight="bold" style={styles.text}>
            {t('visits_list_footer.total_planned_hours')}
          </ThemedText>
          <ThemedText fontWeight="bold">{plannedHours}</ThemedText>
        </View>
      ) : null}
      {showsDisclaimer ? (
        <>
          <ThemedText testID="disclaimer-text" regular fontSize="medium" color="darkGray" style={styles.note}>
            {t('visits_list_footer.planned_hours_disclaimer')}
          </ThemedText>
          {canViewTimesheet ? <TimesheetLink /> : null}
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { padding: 18, paddingTop: theme.space.sm, gap: theme.space.xs },
  total: { flexDirection: 'row', gap: theme.space.med },
  link: {
    minHeight: theme.touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.xs,
  },
  text: { flex: 1 },
  note: { lineHeight: theme.lineHeights.h5 },
});
