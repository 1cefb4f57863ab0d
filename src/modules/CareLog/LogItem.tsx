import { memo } from 'react';
import { isVisitReportLogItem, type CareLogItem } from '@/domain/careLog';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen, type RouteName } from '@/navigation/routes';
import AnalyticsService from '@/services/vendors/analytics';
import { WellbeingReportCard } from './WellbeingReportCard';

interface Props {
  item: CareLogItem;
  /** Where the list is, for product analytics. */
  trackingSourcePage?: RouteName;
  testID?: string;
  accessibilityLabel?: string;
}

const trackLogItemAccess = ({ care_recipient, visit_id, timestamp }: CareLogItem, sourcePage: RouteName) =>
  AnalyticsService.track(`View Visit Report - ${sourcePage}`, {
    care_recipient_id: care_recipient.id,
    visit_id,
    time_of_visit: timestamp,
  });

/** An entry of the care log, which opens the report. The store keeps the same item until something in it changes. */
export const LogItem = memo(function LogItem({ item, trackingSourcePage, ...rest }: Props) {
  if (!isVisitReportLogItem(item)) return null;
  const open = () => {
    if (trackingSourcePage) void trackLogItemAccess(item, trackingSourcePage);
    NavigationService.navigate(MainStackScreen.REPORT_DETAILS, {
      careRecipientId: item.care_recipient.id,
      reportId: item.id,
    });
  };
  return <WellbeingReportCard {...rest} item={item} onPress={open} />;
});
