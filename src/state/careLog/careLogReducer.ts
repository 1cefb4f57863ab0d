import { getDeviceTime } from '@/i18n/times/dates';
import { reuseRecords } from '@/utils/reuseRecords';
import { mappedReducer } from '../mappedReducer';
import { types } from './careLogActions';
import { emptyList, findList, keyOfFilters, rangeOf } from './careLogLists';
import type { CareLogFilters, CareLogList, CareLogState } from './careLogTypes';

export const initialState: CareLogState = { items: {}, lists: { list: emptyList } };

/** As many reports as the service puts on a full page. */
const fullPage = 20;

const changeList = (
  state: CareLogState,
  filters: CareLogFilters,
  change: Partial<CareLogList>,
): CareLogState => ({
  ...state,
  lists: {
    ...state.lists,
    [keyOfFilters(filters)]: {
      ...emptyList,
      ...findList(state, filters),
      ...change,
      range: rangeOf(filters),
    },
  },
});

export const careLogReducer = mappedReducer(initialState, {
  [types.GET_CARE_LOG]: (state, { filters }) => changeList(state, filters, { loading: true, error: false }),
  [types.GET_CARE_LOG_SUCCESS]: (state, { payload, meta: { page }, filters }) => {
    const known = payload.flatMap(({ id }) => state.items[id] ?? []);
    const items = reuseRecords(known, payload);
    // A report that has come in meanwhile moves the others on: what ended one page may begin the next.
    const before = page === 1 ? [] : (findList(state, filters)?.identifiers ?? []);
    const identifiers = [...new Set([...before, ...items.map(({ id }) => id)])];
    const hasMore = payload.length >= fullPage;
    return {
      ...changeList(state, filters, { identifiers, loading: false, error: false, page, hasMore }),
      items: { ...state.items, ...Object.fromEntries(items.map((item) => [item.id, item])) },
      lastSyncAt: getDeviceTime(),
    };
  },
  [types.GET_CARE_LOG_FAILURE]: (state, { filters }) =>
    changeList(state, filters, { loading: false, error: true }),
});
