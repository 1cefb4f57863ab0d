import { DateTime } from 'luxon';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { timeAgo } from '@/i18n/relativeTimeFormat';

const renewal = 60_000;

/** The time since an instant in relative words, renewed every minute. */
export function useTimeSince(time: DateTime): string {
  const [, redraw] = useState(0);
  const { t, i18n: texts } = useTranslation();
  useEffect(() => {
    const timer = setInterval(() => redraw((count) => count + 1), renewal);
    return () => clearInterval(timer);
  }, []);
  // Seconds would be wrong before they are renewed; and a service's clock may run ahead of the phone's.
  const elapsed = DateTime.now().toMillis() - time.toMillis();
  return elapsed < renewal ? t('global.just_now') : timeAgo(elapsed, texts.language);
}
