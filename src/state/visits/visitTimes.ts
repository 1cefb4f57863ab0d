import type { DateTime } from 'luxon';
import { weakMapMemoize } from 'reselect';
import type { ScheduledVisit } from '@/domain/scheduledVisits';
import { fromISO, fromISOSetZone } from '@/i18n/times/dates';
import { instant } from '@/i18n/times/agencyTimes';
import { reportOnce } from '@/services/vendors/reportOnce';

/** The first and the last moment of the day in its own zone. */
export const getVisitsFetchInterval = (day: DateTime) => ({
  start: day.startOf('day'),
  end: day.endOf('day'),
});

export const isReadable = ({ start_at, end_at }: ScheduledVisit): boolean =>
  !Number.isNaN(instant(start_at)) && !Number.isNaN(instant(end_at));

/**
 * The visit as its client's clock tells it, so that it belongs to its own date there. Nothing when its times can't be
 * read. A zone that the phone doesn't know leaves the offset that the service wrote.
 */
export const inRecipientsZone = weakMapMemoize((visit: ScheduledVisit): ScheduledVisit | undefined => {
  const { id, start_at, end_at, careRecipient } = visit;
  if (!isReadable(visit)) {
    reportOnce('A visit without readable times is left out', { visit_id: id });
    return undefined;
  }
  const timezone = careRecipient?.timezone;
  const tell = (text: string) => {
    try {
      if (timezone) return fromISOSetZone(text, timezone).toISO();
    } catch {
      reportOnce('The time zone of a visit is unknown', { visit_id: id, timezone });
    }
    return fromISO(text).toISO();
  };
  return { ...visit, start_at: tell(start_at), end_at: tell(end_at) };
});

export const dateOf = (day: DateTime): string => day.toISODate();
