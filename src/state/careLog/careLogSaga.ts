/*
 * Downloads one page of the care log and hands it to the reducer, then passes on the caregivers
 * named in it. A further page brings the first page along, and both go through the same permission
 * filter before they reach the store. A failure of either request ends in one failure action, so
 * no half result is stored.
 */
import { call, put, select } from 'typed-redux-saga';
import { readCareLogItems, withoutPrivateConcernsOfOthers, type CareLogItem } from '@/domain/careLog';
import { AgencyPermissions } from '@/domain/permissions';
import { fetchList } from '@/services/requests/fetchList';
import { buildPath, buildQuery } from '@/services/requests/http';
import { traceSaga } from '@/services/vendors/tracing';
import { updateCaregivers } from '../caregivers/caregiversActions';
import { permissionResolver } from '../permissions/permissionsSelectors';
import { getCurrentUser } from '../user/userSelectors';
import { takeLatestWhileOnline } from '../watchers';
import {
  getCareLogFailure,
  getCareLogSuccess,
  types,
  type getCareLog as getCareLogPage,
} from './careLogActions';
import { keyOfFilters } from './careLogLists';
import type { CareLogFilters } from './careLogTypes';

function addressOf(page: number, filters: CareLogFilters): string {
  const { recipientId, caregiverId, beginFilterDate: begin, endFilterDate: end } = filters;
  let path = '/care-log';
  if (recipientId) path = buildPath`/resident/${recipientId}/care-log`;
  else if (caregiverId) path = buildPath`/caregivers/${caregiverId}/care-log`;
  // Undefined unless both days are given; spreading it then adds nothing to the query.
  const days = begin && end && { begin: begin.toISO(), end: end.toISO() };
  return `${path}?${buildQuery({ page: String(page), ...days })}`;
}

/** Everybody whom the reports name, once, as the last of them does. */
function caregiversOf(items: readonly CareLogItem[]) {
  const caregivers = items.flatMap((item) => item.caregivers);
  return [...new Map(caregivers.map((caregiver) => [caregiver.id, caregiver])).values()];
}

function* fetchPage(page: number, filters: CareLogFilters) {
  const items = readCareLogItems(yield* call(fetchList<object>, addressOf(page, filters)));
  // Holders of this permission get the reports as read; for others they are first filtered by the
  // current user's id.
  if (yield* select(permissionResolver(AgencyPermissions.PRIVATE_CONCERNS_VIEW))) return items;
  return items.map(withoutPrivateConcernsOfOthers((yield* select(getCurrentUser))?.id));
}

function* getCareLog({ meta: { page }, filters }: ReturnType<typeof getCareLogPage>) {
  try {
    // The asked page comes before the first one: a report that moves to the top between the two
    // requests is then still caught by the second.
    const items = yield* call(fetchPage, page, filters);
    // What has moved to the top meanwhile is on no further page.
    const newest = page > 1 ? yield* call(fetchPage, 1, filters) : [];
    yield* put(getCareLogSuccess(items, page, filters, newest));
    const caregivers = caregiversOf([...newest, ...items]);
    if (caregivers.length > 0) yield* put(updateCaregivers(caregivers));
    return true;
  } catch {
    yield* put(getCareLogFailure(filters));
    return false;
  }
}

/**
 * The key is that of the list, so pages of one list compete with each other, as do two filtered
 * requests for different days.
 */
export function* careLogSaga() {
  yield* takeLatestWhileOnline(
    types.GET_CARE_LOG,
    traceSaga('getCareLog', getCareLog),
    ({ filters }) => getCareLogFailure(filters),
    ({ filters }) => keyOfFilters(filters),
  );
}
