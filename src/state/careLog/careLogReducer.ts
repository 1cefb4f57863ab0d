/*
 * Keeps care reports once by id in `items`, and lists that hold only ids and download state. A
 * request marks its list as loading; success merges a page into the list and the reports into
 * `items`, while failure changes only the flags.
 */
import { getNow } from '@/i18n/times/dates';
import { reuseRecords } from '@/utils/reuseRecords';
import { mappedReducer } from '../mappedReducer';
import { types } from './careLogActions';
import { emptyList, findList, keyOfFilters, rangeOf } from './careLogLists';
import type { CareLogFilters, CareLogList, CareLogState } from './careLogTypes';

export const initialState: CareLogState = { items: {}, lists: { list: emptyList } };

/** As many reports as the service puts on a full page. */
const fullPage = 20;

/**
 * Starts from empty when `findList` finds no list for the same days, so ids of other days never
 * mix in; the new range is stamped last.
 */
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
  [types.GET_CARE_LOG_SUCCESS]: (state, { payload, meta: { page }, filters, newest }) => {
    const arrived = [...newest, ...payload];
    const known = arrived.flatMap(({ id }) => state.items[id] ?? []);
    const items = reuseRecords(known, arrived);
    // A visit that ends meanwhile moves to the top, out of the pages to come, and the others on: what ended one page may
    // begin the next.
    const before = page === 1 ? [] : (findList(state, filters)?.identifiers ?? []);
    const idsOf = (some: readonly { id: string }[]) => some.map(({ id }) => id);
    // A Set keeps the first place of an id: newest [c, a], before [a, b] and payload [b, d] give
    // [c, a, b, d].
    const identifiers = [...new Set([...idsOf(newest), ...before, ...idsOf(payload)])];
    // Counts the asked page alone: 20 reports give true, 19 give false.
    const hasMore = payload.length >= fullPage;
    return {
      ...changeList(state, filters, {
        identifiers,
        loading: false,
        error: false,
        page,
        hasMore,
        lastSyncAt: getNow(),
      }),
      items: { ...state.items, ...Object.fromEntries(items.map((item) => [item.id, item])) },
    };
  },
  [types.GET_CARE_LOG_FAILURE]: (state, { filters }) =>
    changeList(state, filters, { loading: false, error: true }),
});
