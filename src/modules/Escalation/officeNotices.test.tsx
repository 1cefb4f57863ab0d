import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import '@/i18n/i18n';
import { eventsCollected, queueEventForCollection } from '@/state/eventSender/eventSenderActions';
import { recordNews2VitalSigns, startVisit, visitCompleted } from '@/state/visit/visitActions';
import { createVisitEvent } from '@/state/visit/visitEvents';
import { getOngoingVisit } from '@/state/visit/visitSelectors';
import { createTestStore } from '../../../test/createTestStore';
import { EscalationOfAnyVisitNotice, UnsentConcernNotice, UnsentEscalationNotice } from './officeNotices';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a score that was put aside with its visit, then handed in without a signal, is called unknown to the office', () => {
  const store = createTestStore();
  const active = () => getOngoingVisit(store.getState())!;
  store.dispatch(startVisit('joan', 'me', 'v1', null));
  store.dispatch(recordNews2VitalSigns({ heart_rate: 135 }, 'v1'));
  const score = createVisitEvent(active(), { event_type: 'news2_score_recorded', total_score: 3 } as never);
  store.dispatch(startVisit('alan', 'me', 'v2', null, active()));
  render(
    <Provider store={store}>
      <EscalationOfAnyVisitNotice />
      <UnsentConcernNotice />
      {/* Of Alan's visit: nothing of Joan's goes with his report. */}
      <UnsentEscalationNotice />
    </Provider>,
  );
  const notices = () => screen.queryAllByText(/^The office/).map(({ props }) => props.children);
  expect(notices()).toEqual([expect.stringContaining('are sent with your report')]);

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
