import { EventType } from '@/domain/eventTypes';
import { getVisitEvent } from '@/domain/visitEvents';
import { readISO } from './dates';
import { renderDuration, type EventRecord } from './deviceDates';
import { i18n } from './i18n';

/* How long a visit took, in English whatever the app's language. Nothing when it has no start or end, or ends first. */

const english = i18n.getFixedT('en-GB');

export function durationBetweenTimestamps(start?: string | null, end?: string | null): string | undefined {
  const from = readISO(start);
  const to = readISO(end);
  if (!start || !end || !from || !to || from > to) return undefined;
  return renderDuration(english, start, end);
}

type Timestamped = Pick<EventRecord, 'timestamp'>;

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
