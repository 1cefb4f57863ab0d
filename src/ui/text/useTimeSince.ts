import { DateTime } from 'luxon';
import { useTranslation } from 'react-i18next';
import { timeAgo } from '@/i18n/times/relativeTimeFormat';
import { useEveryMinute } from '@/ui/timing/useEveryMinute';
import { msPerMinute } from '@/utils/timeUnits';

/** The time since an instant in relative words, renewed every minute. */
export function useTimeSince(time: DateTime): string {
  const { t, i18n: texts } = useTranslation();
  useEveryMinute();
  // Seconds would be wrong before they are renewed; and a service's clock may run ahead of the phone's.
  const elapsed = DateTime.now().toMillis() - time.toMillis();
  return elapsed < msPerMinute ? t('global.just_now') : timeAgo(elapsed, texts.language);
}
