/*
 * Walks one visit through the two notices about what the office has not received, with both
 * rendered over one test store. During the visit a high pulse brings up the held notice. Once the
 * visit is completed, the unsent notice appears only after a delay, and it goes when the queued
 * event is collected.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import '@/i18n/i18n';
import { eventsCollected, queueEventForCollection } from '@/state/eventSender/eventSenderActions';
import { recordNews2VitalSigns, startVisit, visitCompleted } from '@/state/visit/visitActions';
import { createVisitEvent } from '@/state/visit/visitEvents';
import { getOngoingVisit } from '@/state/visit/visitSelectors';
import { createTestStore } from '../../../test/createTestStore';
import { HeldEscalationNotice, UnsentEscalationNotice } from './officeNotices';

// The fake clock also drives Date.now(), from which the unsent notice measures its wait.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the office is said not to know of a score that asks for help, in its visit and after the report', () => {
  const store = createTestStore();
  const active = () => getOngoingVisit(store.getState())!;
  store.dispatch(startVisit('joan', 'me', 'v1', null));
  render(
    <Provider store={store}>
      <HeldEscalationNotice />
      <UnsentEscalationNotice />
    </Provider>,
  );
  const notices = () => screen.queryAllByText(/^The office/).map(({ props }) => props.children);
  const take = (heart_rate: number) =>
    act(() => void store.dispatch(recordNews2VitalSigns({ heart_rate }, 'v1')));
  // By NEWS2 a pulse of 95 scores 1 and one of 135 scores 3; here only the second asks for help.
  take(95);
  expect(notices()).toEqual([]);
  take(135);
  expect(notices()).toEqual([expect.stringContaining('are sent with your report')]);

  // Built before visitCompleted, because active() reads the ongoing visit.
  const score = createVisitEvent(active(), { event_type: 'news2_score_recorded', total_score: 7 } as never);
  act(() => {
    store.dispatch(queueEventForCollection(score));
    store.dispatch(visitCompleted('v1'));
  });
  // Most arrive at once.
  expect(notices()).toEqual([]);
  act(() => jest.advanceTimersByTime(6000));
  expect(notices()).toEqual([expect.stringContaining("hasn't received your NEWS2 or SBARD")]);
  act(() => void store.dispatch(eventsCollected([score])));
  expect(notices()).toEqual([]);
});
