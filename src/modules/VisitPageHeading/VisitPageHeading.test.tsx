/*
 * Renders VisitPageHeading on a test store that is filled through the app's own actions, so
 * reducers and selectors take part in each result. The i18n import is there for its effect: the
 * expectations are the translated English texts. Each test sets up the store before it renders.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import '@/i18n/i18n';
import { CareRecipientIdContext } from '@/services/vendors/useScreenView';
import { getResidentsListSuccess } from '@/state/careRecipients/careRecipientsActions';
import { recordNews2VitalSigns, startVisit } from '@/state/visit/visitActions';
import { getOngoingVisit } from '@/state/visit/visitSelectors';
import { createTestStore } from '../../../test/createTestStore';
import { VisitPageHeading } from './VisitPageHeading';

// No permission for several clients is granted here, so the client's own block stays away and the
// name has to come from the title.
test('one of several visits is named, also once the agency no longer allows several', () => {
  const store = createTestStore();
  store.dispatch(getResidentsListSuccess([{ id: 'joan' }, { id: 'alan', firstname: 'Alan' }]));
  for (const client of ['joan', 'alan']) {
    // The visit still ongoing from the round before is handed over, so that Joan's stays in
    // progress beside Alan's.
    store.dispatch(startVisit(client, 'me', client, null, getOngoingVisit(store.getState())));
    store.dispatch(recordNews2VitalSigns({ heart_rate: 71 }));
  }
  render(
    <Provider store={store}>
      <VisitPageHeading showLinkToVisitsPage />
    </Provider>,
  );
  expect(screen.getByText('2 visits in progress')).toBeTruthy();
  expect(screen.getByText('Visit with Alan')).toBeTruthy();
});

test('a page about somebody names that client while another one is being visited', () => {
  const store = createTestStore();
  store.dispatch(getResidentsListSuccess([{ id: 'joan', firstname: 'Joan' }, { id: 'alan' }]));
  // Alan is visited while the context says Joan. The ids differ, which shows her name even without
  // the permission for several clients.
  store.dispatch(startVisit('alan', 'me', 'v1', null));
  render(
    <Provider store={store}>
      <CareRecipientIdContext value="joan">
        <VisitPageHeading showLinkToVisitsPage title="Paracetamol" />
      </CareRecipientIdContext>
    </Provider>,
  );
  expect(screen.getByText('Joan')).toBeTruthy();
});

test('a visit names its day once that has passed, also on a page that was left open', () => {
  // The clock is faked before the store and the page exist, so both start at 20:00 on the day of
  // the visit.
  jest.useFakeTimers({ now: new Date('2026-05-15T20:00:00+01:00') });
  const store = createTestStore();
  store.dispatch(getResidentsListSuccess([{ id: 'joan', firstname: 'Joan' }]));
  const planned = { start_at: '2026-05-15T18:00:00+01:00', end_at: '2026-05-15T18:45:00+01:00' };
  store.dispatch(startVisit('joan', 'me', 'v1', null, null, { planned }));
  render(
    <Provider store={store}>
      <VisitPageHeading showLinkToVisitsPage />
    </Provider>,
  );
  // The visit ended at 18:45 but is still today's, so no day is told. The invisible character
  // after the hyphen is part of the text and must be matched.
  expect(screen.getByText('18:00-\u206018:45')).toBeTruthy();
  // Twelve hours after 20:00 it is 08:00 on 16 May. Nothing is dispatched, so the new text can
  // only come from the passing of the day.
  act(() => void jest.advanceTimersByTime(12 * 3_600_000));
  expect(screen.getByText('Friday 15 May, 18:00-\u206018:45')).toBeTruthy();
  jest.useRealTimers();
});
