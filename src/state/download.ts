import { getNow } from '@/i18n/times/dates';
import { instant } from '@/i18n/times/agencyTimes';
import { msPerDay } from '@/utils/timeUnits';

/** How things stand with data that are fetched from a service: a part of every slice, or entry of one, that holds such. */
export interface Download {
  loading: boolean;
  /** The last download failed, or was not made for want of a connection. What an earlier one brought stays. */
  error: boolean;
  /** When the data were last downloaded; absent until then. */
  lastSyncAt?: string | null;
}

export const notDownloaded: Download = { loading: false, error: false };
export const downloadStarted: Download = { loading: true, error: false };
export const downloadFailed: Download = { loading: false, error: true };
export const downloadDone = (lastSyncAt = getNow().toISO()) => ({
  loading: false,
  error: false,
  lastSyncAt,
});

const msKept = 7 * msPerDay;

const isRecent = ({ lastSyncAt }: Download) => !!lastSyncAt && instant(lastSyncAt) >= Date.now() - msKept;

/** Those of the last week, and those on their way. */
export const recentDownloads = <Entry extends Download>(
  entries: Partial<Record<string, Entry>>,
): Partial<Record<string, Entry>> =>
  Object.fromEntries(
    Object.entries(entries).filter(([, entry]) => entry && (entry.loading || isRecent(entry))),
  );

/** Without those of clients who were taken from the carer: no page shows them any more. */
export function downloadsOfClients<Entries extends object>(
  entries: Entries,
  clients: readonly { id: string }[],
): Entries {
  // The stored slices also hold the persistence layer's own member.
  const ids = new Set(['_persist', ...clients.map(({ id }) => id)]);
  const own = Object.entries(entries).filter(([id]) => ids.has(id));
  return own.length < Object.keys(entries).length ? (Object.fromEntries(own) as Entries) : entries;
}
