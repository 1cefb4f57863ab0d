import { useTranslation } from 'react-i18next';
import { isDateToday } from '@/i18n/times/agencyTimes';
import { getTimeOfVisit } from '@/i18n/times/visitDurations';
import { writePattern } from '@/i18n/times/writeDate';
import { AgencyNotice } from '@/modules/AgencyNotice/AgencyNotice';
import { CareLogList } from '@/modules/CareLog/CareLogList';
import { useCareLog } from '@/modules/CareLog/useCareLog';
import { NavigationService } from '@/navigation/navigationService';
import type { RouteParams } from '@/navigation/routeParams';
import { MainStackScreen } from '@/navigation/routes';
import { withProfiler } from '@/services/vendors/withProfiler';
import { SubHeader } from '@/ui/header/SubHeader';
import { PageContainer } from '@/ui/page/PageContainer';
import { hasFilters } from './useLogView';

interface Props {
  days: RouteParams['Log'];
}

/** The choice outlives the day: whoever has forgotten it would take a few old reports for all there are. */
function nameDays(days: Props['days']): string[] {
  const ends = [days?.beginFilterDate, days?.endFilterDate].filter((day) => day !== undefined);
  const names = new Set(ends.map((day) => writePattern(day, 'd MMM')));
  return names.size ? [[...names].join(' - ')] : [];
}

/** Everybody's reports, of all days or of those that were chosen. */
function PreviousVisits({ days }: Props) {
  const { t } = useTranslation();
  const log = useCareLog({ beginFilterDate: days?.beginFilterDate, endFilterDate: days?.endFilterDate });
  const countUpdates = () => {
    const count = log.items.filter((item) => isDateToday(getTimeOfVisit(item))).length;
    // The next page may begin with more of today.
    const isTodayComplete = !log.hasMore || !isDateToday(log.items.at(-1)?.timestamp ?? '');
    if (hasFilters(days) || !isTodayComplete) {
      const shown = t('log_page.update_count_with_filters.showing_update', { count: log.items.length });
      return [shown, ...nameDays(days)].join('\n');
    }
    // The list may be that of yesterday.
    if (!count && log.error) return '';
    return count
      ? t('log_page.update_count.today_update', { count })
      : t('log_page.update_count.today_update_zero');
  };
  return (
    <PageContainer>
      <SubHeader
        boldText
        shadow
        // Before the reports have arrived, nobody knows how many there are.
        leftText={log.page > 0 ? countUpdates() : ''}
        clickHandler={() => NavigationService.navigate(MainStackScreen.FILTER_MODAL, days)}
      />
      <CareLogList
        log={log}
        saysAge
        trackingSourcePage={MainStackScreen.LOG_PAGE}
        AgencyBanner={<AgencyNotice />}
      />
    </PageContainer>
  );
}

export default withProfiler(PreviousVisits, { name: 'PreviousVisits' });
