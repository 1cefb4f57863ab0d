/*
 * Checks what a page about doses shows, and whether it calls them stopped, as the day changes and
 * downloads come in. The hook runs against a real store with a clock set by hand. Each test opens
 * a page with some known doses, then lets time pass, removes tasks or downloads a day again, and
 * compares ids, dose sizes and the stopped flag after each step. The steps build on one another,
 * so their order matters.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { exampleDose, exampleDoseEvent } from '../../../test/basics/exampleTasks';
import { setTime } from '../../../test/basics/setTime';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { getNow } from '@/i18n/times/dates';
import { getResidentMedicationTaskHistorySuccess } from '@/state/medicationTaskHistory/medicationTaskHistoryActions';
import rootReducer from '@/state/rootReducer';
import { getResidentTasksSuccess, unpersistTasks } from '@/state/tasks/tasksActions';
import { useNewestDoses } from './useNewestDoses';

/**
 * The spy keeps the handlers that the hook registers for the app's state, so that a test can call
 * them itself.
 */
const listen = jest.spyOn(AppState, 'addEventListener');
afterEach(() => {
  // Otherwise the next test would also wake the handlers of pages from this one.
  listen.mockClear();
  jest.useRealTimers();
});

/** The phone is taken out of the pocket. */
function wakeUpAt(time: string) {
  // The clock goes first, because the handlers look at the time when they hear that the app is
  // active.
  setTime(time);
  act(() => listen.mock.calls.forEach(([, hear]) => hear('active')));
}

/** A page about one dose, opened with what the phone knows at that moment. */
function openPage(doseId: string, ...known: MedicationTaskInstance[]) {
  const store = createStore(rootReducer);
  const download = (date: string, ...tasks: MedicationTaskInstance[]) =>
    act(
      () =>
        void store.dispatch(
          getResidentTasksSuccess(tasks, 'r1', `${date}T00:00Z`, `${date}T23:59Z`, new Date().toISOString()),
        ),
    );
  // The doses have to be in the store before the hook is first rendered, since it fixes at that
  // moment which ones it was opened for.
  download('2026-01-12', ...known);
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useNewestDoses({ careRecipientId: 'r1', doseIds: [doseId] }), {
    wrapper,
  });
  // Reads the current result on each call, so it can be used again after every step.
  const shown = () => {
    const { medications, areStopped } = result.current;
    return [medications.map(({ id, dose_size }) => [id, dose_size]), areStopped];
  };
  return { store, download, shown };
}

test('a medicine that is taken as needed goes on after midnight, until the new day says otherwise', () => {
  setTime('2026-01-12T23:50Z');
  const asNeeded = (id: string, day: string, dose_size = '1 capsule') =>
    exampleDose({ id, type: 'PRN', dose_size, timestamp: `${day}T00:00Z` });
  const { store, download, shown } = openPage('monday', asNeeded('monday', '2026-01-12'));
  wakeUpAt('2026-01-13T00:10Z');
  // Monday's task has left the phone and nothing is known of Tuesday yet, so the page keeps the
  // old dose and doesn't call it stopped.
  act(() => void store.dispatch(unpersistTasks(['monday'])));
  expect(shown()).toEqual([[['monday', '1 capsule']], false]);
  // The new day's dose has another id but the same schedule, by which the page finds it.
  download('2026-01-13', asNeeded('tuesday', '2026-01-13', '2 capsules'));
  expect(shown()).toEqual([[['tuesday', '2 capsules']], false]);
  // An empty answer for today does say something: the medicine is no longer planned. Its last
  // known text stays on the page.
  download('2026-01-13');
  expect(shown()).toEqual([[['tuesday', '2 capsules']], true]);
  download('2026-01-13', asNeeded('tuesday', '2026-01-13'));
  expect(shown()).toEqual([[['tuesday', '1 capsule']], false]);
  // The dose is still in the plan, but its rule ended on the 12th and today is the 13th, so its
  // course is over.
  download('2026-01-13', {
    ...asNeeded('tuesday', '2026-01-13'),
    rrule: 'FREQ=DAILY;UNTIL=20260112T235959Z',
  });
  expect(shown()).toEqual([[['tuesday', '1 capsule']], true]);
});

test('a planned dose was stopped only when it goes while its day lasts', () => {
  setTime('2026-01-12T18:00Z');
  const dose = exampleDose({ timestamp: '2026-01-12T18:00Z' });
  const { store, download, shown } = openPage('m1', dose);
  // Gone at 18:00 on its own day means stopped; gone the next morning, as below, only means that
  // its day is over.
  download('2026-01-12');
  expect(shown()).toEqual([[['m1', '1 capsule']], true]);
  download('2026-01-12', dose);
  wakeUpAt('2026-01-13T08:00Z');
  act(() => void store.dispatch(unpersistTasks(['m1'])));
  expect(shown()).toEqual([[['m1', '1 capsule']], false]);
});

test('an as-needed dose of the history is told of by itself', () => {
  setTime('2026-01-12T18:00Z');
  const dose = exampleDose({ type: 'PRN', timestamp: '2026-01-12T08:00Z', events: [exampleDoseEvent()] });
  // The planned task has the same id as the dose in the history but no events, and its size tells
  // the two apart in what is shown.
  const { store, shown } = openPage('m1', { ...dose, dose_size: 'of all doses', events: [] });
  const filters = { recipientId: 'r1', beginFilterDate: getNow(), endFilterDate: getNow() };
  const day = { date: '2026-01-12T00:00:00.000Z', item: [dose] };
  expect(shown()).toEqual([[['m1', 'of all doses']], false]);
  // The open page stays with the plan it chose at the start. Only the second one, opened after the
  // history has come, finds a dose with events there and shows that.
  act(() => void store.dispatch(getResidentMedicationTaskHistorySuccess([day], 1, filters)));
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useNewestDoses({ careRecipientId: 'r1', doseIds: ['m1'] }), {
    wrapper,
  });
  expect(result.current.medications).toEqual([dose]);
});
