import { EventType } from '@/domain/eventTypes';
import type { Translate } from '@/i18n/i18n';
import { msPerMinute } from '@/utils/timeUnits';
import { compareEventsByTimestampAsc, type EventRecord, instant } from './agencyTimes';

/**
 * The earliest check-in and the latest check-out of one carer. What the office corrected counts before what was
 * recorded, and its last correction before the earlier ones.
 */
export function getVisitTimeEvents<T extends EventRecord>(events: readonly T[]) {
  const inOrder = [...events].sort(compareEventsByTimestampAsc);
  const is = (type: EventType) => (event: T) => event.event_type === type;
  const checkIn =
    inOrder.findLast(is(EventType.visit_check_in_timestamp_overridden)) ??
    inOrder.find(is(EventType.check_in));
  const checkOut =
    inOrder.findLast(is(EventType.visit_check_out_timestamp_overridden)) ??
    inOrder.findLast(is(EventType.check_out));
  return { checkIn: checkIn ?? null, checkOut: checkOut ?? null };
}

export function getVisitTimeEventsForCaregiver<T extends EventRecord>(
  events: readonly T[],
  caregiverId?: string,
) {
  return getVisitTimeEvents(events.filter((event) => event.caregiver_id === caregiverId));
}

interface TimedEvent extends EventRecord {
  /** As the office has corrected them. */
  check_in_timestamp?: string | null;
  check_out_timestamp?: string | null;
}

export interface VisitTimes {
  checkIn?: string;
  checkOut?: string;
}

/** When the carer came and left. */
export function getVisitTimesOfCaregiver(events: readonly TimedEvent[], caregiverId?: string): VisitTimes {
  const { checkIn, checkOut } = getVisitTimeEventsForCaregiver(events, caregiverId);
  return {
    checkIn: checkIn?.check_in_timestamp || checkIn?.timestamp,
    checkOut: checkOut?.check_out_timestamp || checkOut?.timestamp,
  };
}

const getTimesOfAll = (events: readonly TimedEvent[]): VisitTimes[] =>
  [...new Set(events.map(({ caregiver_id }) => caregiver_id))].map((caregiver) =>
    getVisitTimesOfCaregiver(events, caregiver),
  );

/** Whether a carer who came is still there. Whoever has left may hand in the report later. */
export const isSomebodyThere = (events: readonly TimedEvent[]): boolean =>
  getTimesOfAll(events).some(({ checkIn, checkOut }) => checkIn && !checkOut);

/** When the first carer came and the last one left. */
export function getVisitTimes(events: readonly TimedEvent[]): VisitTimes {
  const times = getTimesOfAll(events);
  const inOrder = (name: keyof VisitTimes) =>
    times.flatMap((one) => one[name] ?? []).sort((a, b) => instant(a) - instant(b));
  return { checkIn: inOrder('checkIn')[0], checkOut: inOrder('checkOut').at(-1) };
}

/** When somebody was there last: a report may be handed in hours after the carer has left. */
export function getTimeOfVisit(report: { timestamp: string; visit_events: readonly TimedEvent[] }): string {
  const { checkIn, checkOut } = getVisitTimes(report.visit_events);
  return (isSomebodyThere(report.visit_events) ? checkIn : checkOut) ?? checkIn ?? report.timestamp;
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
