/*
 * Fetches the visits planned for one client or for several over the coming days. Both ways share
 * one time window and differ in path and filter.
 */
import { readRotaVisit, type RotaVisit } from '@/domain/rotas';
import { VisitStatus } from '@/domain/visits';
import { getNow } from '@/i18n/times/dates';
import { fetchList } from '@/services/requests/fetchList';
import { buildPath, buildQuery } from '@/services/requests/http';

/** From now to the end of the seventh day after today. */
async function fetchRota(path: string, filter: Record<string, string>): Promise<RotaVisit[]> {
  const now = getNow();
  // Asked on a Monday at 10:00, this runs from that moment to the last millisecond of the next
  // Monday.
  const window = { start: now.toISO(), end: now.plus({ days: 7 }).endOf('day').toISO() };
  const visits = await fetchList<Partial<RotaVisit>>(`${path}?${buildQuery({ ...window, ...filter })}`);
  // The results are flattened, so that an entry may yield no visit at all.
  return visits.flatMap(readRotaVisit);
}

export const fetchRotaOfOne = (recipientId: string) =>
  fetchRota(buildPath`/resident/${recipientId}/visits`, { status: VisitStatus.SCHEDULED });

export const fetchRotaOfSeveral = (recipientIds: readonly string[]) =>
  fetchRota('/residents/visits', { care_recipient_ids: recipientIds.join(',') });
