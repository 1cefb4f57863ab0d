/*
 * Checks which spans the wrappers for selectors, sagas and components send, and what name,
 * duration and attributes these carry. The tests move a fake clock by hand, run the wrapped code
 * and then read the calls that reached the mocked recordSpan. Reading them also empties the list,
 * so that one test doesn't see the spans of another.
 */
import { render } from '@testing-library/react-native';
import { runSaga } from 'redux-saga';
import { createSelector } from 'reselect';
import { recordSpan } from './clients/monitoringClient';
import { firstScreenShown } from './lateClient';
import { traceSaga, traceSelector } from './tracing';
import { withProfiler } from './withProfiler';

// The tracing module works out isTracingEnabled once, while it loads, so the settings have to be
// there before that; jest lifts this mock above the imports.
jest.mock('@/services/envConfig', () => {
  const settings = jest.requireActual('@/services/envConfig');
  Object.assign(settings.default, { ENV: 'prod', DATADOG_CLIENT_TOKEN: 'a', DATADOG_APPLICATION_ID: 'b' });
  return settings;
});
jest.mock('./clients/monitoringClient', () => ({ recordSpan: jest.fn() }));

let now = 0;
beforeEach(async () => {
  // Reads the variable at each call, so code under test "takes" time by adding to now.
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  firstScreenShown();
  // What the test before has drawn goes only now.
  await spans();
});
afterEach(() => jest.restoreAllMocks());

async function spans() {
  // Nobody awaits traceSpan, so a turn of the event loop lets the pending promises reach
  // recordSpan.
  await new Promise((resolve) => setTimeout(resolve));
  const { calls } = jest.mocked(recordSpan).mock;
  // splice empties the mock's own list in place: each call gives just the spans since the one
  // before.
  return calls.splice(0).map(([name, context, start, end]) => ({ name, ...context, ms: end - start }));
}

test('slow selectors are measured, and whether they computed anew', async () => {
  const slow = (ms: number) => (now += ms);
  const plain = traceSelector('plain', slow);
  const memoised = traceSelector(
    'memoised',
    createSelector([({ ms }: { ms: number }) => ms], (ms) => slow(ms)),
  );
  expect(plain.name).toBe('plain');
  // Only what takes more than 1 ms is sent, so this call leaves no span and the next one, of 2 ms,
  // does. Without a recomputations counter it is told as recomputed, with a count of 0.
  plain(1);
  plain(2);
  // The counter goes from 0 to 1 here, and a count of 0 before the call gives didRecompute false.
  // The next call goes from 1 to 2 and gives true. The third has a new object but the same 6, so
  // nothing is computed, no time passes and no span is sent.
  memoised({ ms: 5 });
  memoised({ ms: 6 });
  memoised({ ms: 6 });
  const selector = { span_type: 'selector' };
  expect(await spans()).toEqual([
    { ...selector, name: 'selector(plain)', ms: 2, didRecompute: true, recomputations: 0 },
    { ...selector, name: 'selector(memoised)', ms: 5, didRecompute: false, recomputations: 1 },
    { ...selector, name: 'selector(memoised)', ms: 6, didRecompute: true, recomputations: 2 },
  ]);
});

test('workers keep their results and failures', async () => {
  const worker = traceSaga('work', function* (fails: boolean) {
    now += 3;
    if (fails) throw new Error('Broken');
    return 'done';
  });
  // Without an onError of its own, redux-saga would log the expected failure to the console; the
  // promise rejects all the same.
  const run = (fails: boolean) => runSaga({ onError: () => undefined }, worker, fails).toPromise();
  await expect(run(false)).resolves.toBe('done');
  await expect(run(true)).rejects.toThrow('Broken');
  // One span for two runs: the error leaves the traced saga at its call, before the span is sent.
  expect(await spans()).toEqual([{ name: 'saga(work)', span_type: 'saga', ms: 3 }]);
});

test('a component is measured when it comes, changes and goes', async () => {
  const Name = withProfiler((_: { text: string }) => null, { name: 'Name' });
  // A function that another function returns gets no name from the language, which leads to
  // 'unknown'.
  const Nameless = withProfiler(
    (
      () => () =>
        null
    )(),
    {},
  );
  const { rerender, unmount } = render(<Name text="a" />);
  // The props object is new but its text is equal, so no update is measured; the next rerender
  // changes it to "b" and is.
  rerender(<Name text="a" />);
  rerender(<Name text="b" />);
  unmount();
  render(<Nameless />);
  expect((await spans()).map(({ name }) => name)).toEqual([
    'react_mount(Name)',
    'react_update(Name)',
    'react_unmount(Name)',
    'react_mount(unknown)',
  ]);
});
