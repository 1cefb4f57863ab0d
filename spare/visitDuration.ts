/*
 * Puts the time between two moments into words. `visitDuration` looks for the two events in a
 * visit's list, `getVisitDuration` finds them ready in its fields; both hand them down to
 * `durationBetweenTimestamps`, which settles the cases without a result.
 */
import { EventType } from '@/domain/eventTypes';
import { getVisitEvent } from '@/domain/visitEvents';
import { i18n } from '@/i18n/i18n';
import { instant, type EventRecord, type Timestamped } from '@/i18n/times/agencyTimes';
import { renderDuration } from '@/i18n/times/visitDurations';

/* How long a visit took, in English whatever the app's language. Nothing when it has no start or end, or ends first. */

const english = i18n.getFixedT('en-GB');

export function durationBetweenTimestamps(start?: string | null, end?: string | null): string | undefined {
  // A negated `<=` rather than `>`: a comparison with NaN is false, so NaN on either side would
  // also end in undefined. Equal moments pass and are rendered.
  if (!start || !end || !(instant(start) <= instant(end))) return undefined;
  return renderDuration(english, start, end);
}

export function durationBetweenEvents(
  start?: Timestamped | null,
  end?: Timestamped | null,
): string | undefined {
  return durationBetweenTimestamps(start?.timestamp, end?.timestamp);
}

export function visitDuration(visit: { visit_events: readonly EventRecord[] }): string | undefined {
  return durationBetweenEvents(
    getVisitEvent(visit, EventType.check_in),
    getVisitEvent(visit, EventType.check_out, { last: true }),
  );
}

export function getVisitDuration(visit: {
  check_in?: Timestamped | null;
  check_out?: Timestamped | null;
}): string | undefined {
  return durationBetweenEvents(visit.check_in, visit.check_out);
}
