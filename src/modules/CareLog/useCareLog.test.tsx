/*
 * Runs the hook against a test store and records which pages it asks for. `open` sets all this up
 * and returns the controls: answers and failures are dispatched by hand, and the connection is
 * switched the same way. Most expectations compare the whole list of requests, so one too many
 * fails as surely as one too few. The clock is faked because the hook holds back a repeated
 * request for five seconds and asks again on a new day.
 */
import { act, renderHook } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import type { Middleware, UnknownAction } from 'redux';
import type { CareLogItem } from '@/domain/careLog';
import { changeConnectionStatus } from '@/state/app/appActions';
import { eventsCollected, queueEventForCollection } from '@/state/eventSender/eventSenderActions';
import { getCareLogFailure, getCareLogSuccess, types, type getCareLog } from '@/state/careLog/careLogActions';
import type { CareLogFilters } from '@/state/careLog/careLogTypes';
import { exampleNote } from '../../../test/basics/exampleEvents';
import { createTestStore } from '../../../test/createTestStore';
import { useCareLog } from './useCareLog';

type Request = ReturnType<typeof getCareLog>;

beforeEach(() => jest.useFakeTimers({ now: Date.parse('2026-05-12T09:00:00+01:00') }));
afterEach(() => jest.useRealTimers());

const daysOf = (day: string) => {
  const begin = DateTime.fromISO(day);
  return { beginFilterDate: begin, endFilterDate: begin.endOf('day') };
};
const reports = (from: number, count: number) =>
  Array.from({ length: count }, (_, index) => ({ id: String(from + index) }) as CareLogItem);

function open(filters: CareLogFilters) {
  const asked: string[] = [];
  // Notes a request as its page, its first day and 'pulled' for a manual one, leaving out what is
  // missing: '1,2026-05-01', '1,pulled' or just '1'. The action is passed on, so the store's state
  // still follows.
  const listen: Middleware = () => (next) => (action) => {
    const { type, meta, filters: asker, isManual } = action as Request;
    if (type === types.GET_CARE_LOG)
      asked.push(
        [meta.page, asker.beginFilterDate?.toISODate(), isManual && 'pulled'].filter(Boolean).join(),
      );
    return next(action);
  };
  const store = createTestStore(listen);
  const connect = (status: boolean) =>
    act(() => void store.dispatch(changeConnectionStatus({ status, type: 'wifi' })));
  // The phone is online before the hook is rendered; otherwise the change of connection would
  // itself be a reason to ask.
  connect(true);
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const { result, rerender } = renderHook(useCareLog, { initialProps: filters, wrapper });
  const arrive = (page: number, items: CareLogItem[], asker = filters) =>
    act(() => void store.dispatch(getCareLogSuccess(items, page, asker)));
  const fail = (asker: CareLogFilters) => act(() => void store.dispatch(getCareLogFailure(asker)));
  const dispatch = (action: UnknownAction) => act(() => void store.dispatch(action));
  // `log` is a function because each render yields a new result: a value taken once would keep old
  // items and old callbacks.
  return { asked, connect, arrive, fail, rerender, dispatch, log: () => result.current };
}

test('the first page is asked for at opening, for other days and after an outage, and at no other time', () => {
  const may1 = daysOf('2026-05-01');
  const { asked, connect, arrive, rerender, log } = open(may1);
  arrive(1, reports(0, 20));
  // No time has passed since the opening, so the pause swallows this refresh.
  act(() => log().refresh());
  // An answer for another filter must not disturb this list.
  arrive(1, reports(100, 20), { caregiverId: 'ann' });
  act(() => jest.advanceTimersByTime(10_000));
  // A new object with the same days gives the same request key, so nothing is asked.
  rerender({ ...may1 });
  expect(asked).toEqual(['1,2026-05-01']);

  const may2 = daysOf('2026-05-02');
  rerender(may2);
  expect(log().items).toEqual([]);
  arrive(1, reports(0, 20), may2);
  // Six seconds outlast the pause of five, so the returning connection may ask for the first page
  // again.
  act(() => jest.advanceTimersByTime(6_000));
  connect(false);
  connect(true);
  arrive(1, reports(0, 20), may2);
  act(() => log().loadMore());
  // The second page begins with report 19, which the first one ended with. The ids 0 to 38 make 39
  // items, not 40.
  arrive(2, reports(19, 20), may2);
  // Who reads on keeps the place.
  act(() => jest.advanceTimersByTime(6_000));
  // With two pages loaded the returning connection asks for nothing, and the next request is for
  // page 3.
  connect(false);
  connect(true);
  expect(log().items).toHaveLength(39);
  act(() => log().loadMore());
  expect(asked.slice(1)).toEqual(['1,2026-05-02', '1,2026-05-02', '2,2026-05-02', '3,2026-05-02']);
});

test('a list that is left open over night asks for the new day', () => {
  const { asked, arrive } = open({});
  arrive(1, reports(0, 20));
  // Fourteen hours after 09:00 it is 23:00, still the same day; the next step ends one second past
  // midnight.
  act(() => jest.advanceTimersByTime(14 * 3_600_000));
  expect(asked).toEqual(['1']);
  act(() => jest.advanceTimersByTime(3_600_000 + 1000));
  expect(asked).toEqual(['1', '1']);
});

test('once the phone has delivered its own records, the reports are asked for with them', () => {
  const { asked, arrive, dispatch } = open({});
  arrive(1, reports(0, 20));
  const timestamp = '2026-05-12T08:00:00.000Z';
  const note = exampleNote({ id: 'tea', timestamp, caregiver_id: 'mara' });
  dispatch(queueEventForCollection(note));
  expect(asked).toEqual(['1']);
  // This comes within the pause of the first request, yet it is asked: the list is known to lack
  // the phone's own records.
  dispatch(eventsCollected([note]));
  expect(asked).toEqual(['1', '1']);
});

test('what failed may be asked for again at once', () => {
  const { asked, fail, log } = open({});
  fail({});
  // The failure lifts the pause for the first refresh. The second is held back again, as the new
  // request has started another pause and the error no longer stands.
  act(() => log().refresh());
  act(() => log().refresh());
  expect(asked).toEqual(['1', '1,pulled']);
});
