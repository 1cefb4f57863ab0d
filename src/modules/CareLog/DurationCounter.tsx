import { instant } from '@/i18n/times/agencyTimes';
import { useClock } from '@/ui/timing/useClock';
import { pad } from '@/utils/pad';

/** Hours, minutes and seconds since the check-in; a day more is 24 hours more. */
export function DurationCounter({ since }: { since: string }) {
  // The services' clock may be ahead of the phone's.
  const seconds = useClock((now) => Math.max(0, Math.floor((now - instant(since)) / 1000)));
  if (Number.isNaN(seconds)) return null;
  return [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60]
    .map((part) => pad(part, 2))
    .join(':');
}
