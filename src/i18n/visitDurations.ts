import { EventType } from '@/domain/eventTypes';
import { getVisitEvent } from '@/domain/visitEvents';
import { msPerMinute } from '@/utils/timeUnits';
import { compareEventsByTimestampAsc, type EventRecord, instant, type Timestamped } from './deviceDates';
import { i18n, type Translate } from './i18n';

/** The earliest check-in and the latest check-out; of equal times the first in the list. */
export function getVisitTimeEvents<T extends EventRecord>(
  events: readonly T[],
): { checkIn: T | null; checkOut: T | null } {
  let checkIn: T | null = null;
  let checkOut: T | null = null;
  for (const event of events) {
    switch (event.event_type) {
      case EventType.check_in:
      case EventType.visit_check_in_timestamp_overridden:
        if (!checkIn || compareEventsByTimestampAsc(event, checkIn) < 0) checkIn = event;
        break;
      case EventType.check_out:
      case EventType.visit_check_out_timestamp_overridden:
        if (!checkOut || compareEventsByTimestampAsc(event, checkOut) > 0) checkOut = event;
        break;
    }
  }
  return { checkIn, checkOut };
}

export function getVisitTimeEventsForCaregiver<T extends EventRecord>(
  events: readonly T[],
  caregiverId: string,
) {
  return getVisitTimeEvents(events.filter((event) => event.caregiver_id === caregiverId));
}

/** "1 day 2 hours 5 mins". */
export function renderDuration(translate: Translate, start: string, end: string): string {
  const elapsed = instant(end) - instant(start);
  if (!(elapsed > 0)) return '';
  // What is left over after the whole hours counts as a minute at least, and sixty of them as an hour.
  const leftOver = (elapsed / msPerMinute) % 60;
  const total =
    Math.floor(elapsed / msPerMinute / 60) * 60 + (leftOver > 0 ? Math.max(1, Math.round(leftOver)) : 0);
  const days = Math.floor(total / (24 * 60));
  const hours = Math.floor(total / 60) % 24;
  const minutes = total % 60;
  return [
    days > 1 && translate('global.days', { n: days }),
    days === 1 && `1 ${translate('global.day')}`,
    hours > 1 && translate('global.hours', { n: hours }),
    hours === 1 && `1 ${translate('global.hour')}`,
    minutes > 1 && translate('global.minutes.small', { n: minutes }),
    minutes === 1 && `1 ${translate('global.minute.small')}`,
  ]
    .filter(Boolean)
    .join(' ');
}

/* How long a visit took, in English whatever the app's language. Nothing when it has no start or end, or ends first. */

const english = i18n.getFixedT('en-GB');

export function durationBetweenTimestamps(start?: string | null, end?: string | null): string | undefined {
  if (!start || !end || !(instant(start) <= instant(end))) return undefined;
  return renderDuration(english, start, end);
}

export function durationBetweenEvents(
  start?: Timestamped | null,
  end?: Timestamped | null,
): string | undefined {
  return durationBetweenTimestamps(start?.timestamp, end?.timestamp);
}

/** @public */
export function visitDuration(visit: { visit_events: readonly EventRecord[] }): string | undefined {
  return durationBetweenEvents(
    getVisitEvent(visit, EventType.check_in),
    getVisitEvent(visit, EventType.check_out, { last: true }),
  );
}

/** @public */
export function getVisitDuration(visit: {
  check_in?: Timestamped | null;
  check_out?: Timestamped | null;
}): string | undefined {
  return durationBetweenEvents(visit.check_in, visit.check_out);
}
