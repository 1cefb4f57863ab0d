import type { ScheduledVisit } from '@/domain/scheduledVisits';
import type { Translate } from '@/i18n/i18n';
import { instant } from '@/i18n/times/agencyTimes';
import { msPerMinute } from '@/utils/timeUnits';

/** How long the visits are planned to take together: "4h 15m"; an empty text for none. */
export function plannedHoursSum(visits: readonly ScheduledVisit[], t: Translate): string {
  const total = visits.reduce(
    (sum, { start_at, end_at }) => sum + Math.trunc((instant(end_at) - instant(start_at)) / msPerMinute),
    0,
  );
  if (total <= 0) return '';
  const [hours, minutes] = [Math.floor(total / 60), total % 60];
  if (hours && minutes) return t('visits.hours_and_minutes', { hours, minutes });
  return hours ? t('visits.hours', { hours }) : t('visits.minutes', { minutes });
}

/** Hours with a fraction as hours and minutes: "7h 30m". */
export function formatPlannedHoursTime(hours: number, t: Translate): string {
  const minutes = Math.round(hours * 60);
  return `${Math.floor(minutes / 60)}${t('global.hour.shorthand')} ${minutes % 60}${t('global.minute.shorthand')}`;
}
