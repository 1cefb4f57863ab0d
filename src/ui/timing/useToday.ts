import type { DateTime } from 'luxon';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { getToday } from '@/i18n/times/dates';

/** The day that it is in the zone, or else on the phone: it changes at midnight, and on the return to an app that slept over it. */
export function useToday(zone?: string): DateTime {
  const [today, setToday] = useState(() => getToday(zone));
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const update = () => {
      const now = getToday(zone);
      setToday((shown) => (shown.toISO() === now.toISO() ? shown : now));
      clearTimeout(timer);
      timer = setTimeout(update, now.plus({ days: 1 }).toMillis() - Date.now());
    };
    update();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') update();
    });
    return () => {
      clearTimeout(timer);
      subscription.remove();
    };
  }, [zone]);
  return today;
}
