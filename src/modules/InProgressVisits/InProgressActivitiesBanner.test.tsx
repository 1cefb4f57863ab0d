/*
 * Renders the banner over a test store, presses what it shows and compares the last recorded
 * action with the expected one. begin() prepares two visits and the recording for the tests that
 * press; the last test builds its own store, because it needs a planned visit and a set clock.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import type { UnknownAction } from 'redux';
import '@/i18n/i18n';
import { getToday } from '@/i18n/times/dates';
import { getResidentsListSuccess } from '@/state/careRecipients/careRecipientsActions';
import { queueEventForCollection } from '@/state/eventSender/eventSenderActions';
import { attemptStartVisit, resumeVisit, startVisit } from '@/state/visit/visitActions';
import { createVisitEvent } from '@/state/visit/visitEvents';
import { getOngoingVisit } from '@/state/visit/visitSelectors';
import { getVisitsSuccess } from '@/state/visits/visitsActions';
import { PopupLayer } from '@/ui/popups/PopupLayer';
import { setTime } from '../../../test/basics/setTime';
import { createTestStore } from '../../../test/createTestStore';
import { InProgressActivitiesBanner } from './InProgressActivitiesBanner';

const joan = { id: 'joan', firstname: 'Joan' };
const alan = { id: 'alan', firstname: 'Alan' };

/** Joan's visit is parked, Alan's is active. */
function begin() {
  const seen: UnknownAction[] = [];
  // Notes an action before passing it on, so seen.at(-1) is the latest one to reach this
  // middleware.
  const note = () => (next: (action: unknown) => unknown) => (action: unknown) => {
    seen.push(action as UnknownAction);
    return next(action);
  };
  const store = createTestStore(note);
  // Reads the store at each call, so it gives Joan's visit after the first start and Alan's after
  // the second.
  const active = () => getOngoingVisit(store.getState())!;
  const writeNote = () =>
    store.dispatch(
      queueEventForCollection(
        createVisitEvent(active(), { event_type: 'general_observation', note: 'Well' }),
      ),
    );
  store.dispatch(getResidentsListSuccess([joan, alan]));
  store.dispatch(startVisit('joan', 'me', 'v1', null));
  writeNote();
  // The arguments are evaluated before the dispatch, so active() is still Joan's visit here, the
  // one to be parked.
  store.dispatch(startVisit('alan', 'me', 'v2', null, active()));
  writeNote();
  render(
    <Provider store={store}>
      <InProgressActivitiesBanner />
      <PopupLayer />
    </Provider>,
  );
  return { store, seen, active };
}

const press = (text: string) => fireEvent.press(screen.getByText(text));

test('the picker opens the visit that it shows as chosen, whatever was touched before', () => {
  const { store, seen, active } = begin();
  press('2 visits in progress');
  const names = within(screen.getByTestId('visit-picker-popup')).getAllByText(/^(Joan|Alan)$/);
  // Joan's visit began first, but the picker goes by first name.
  expect(names.map(({ props }) => props.children)).toEqual(['Alan', 'Joan']);
  press('Joan');
  press('Cancel');

  // Opening the picker again sets the choice back to the active visit, v2, so "Select" leads to
  // Alan although Joan was touched last.
  press('2 visits in progress');
  press('Select');
  const goOn = { skip_navigate_to_care_recipient: true };
  expect(seen.at(-1)).toEqual(attemptStartVisit('alan', 'me', 'v2', null, goOn));

  const parked = store.getState().inactiveOngoingVisits.v1!;
  // Swaps the two visits: v1 becomes active and Alan's is parked. The preset choice has to follow.
  act(() => void store.dispatch(resumeVisit(parked, active())));
  press('2 visits in progress');
  press('Select');
  expect(seen.at(-1)).toEqual(attemptStartVisit('joan', 'me', 'v1', null, goOn));
});

test('a client who was taken from the carer: only the report can be handed in', () => {
  const { store, seen } = begin();
  // The new list lacks Joan, which is what makes her visit unlinked. It is the parked one, so the
  // banner has to look beyond the active visit.
  act(() => void store.dispatch(getResidentsListSuccess([alan])));
  press('You have been unlinked from a client during a visit. Tap to submit the report.');
  const reason = 'USER_UNLINKED_FROM_CARE_RECIPIENT';
  expect(seen.at(-1)).toMatchObject({ type: 'FORCE_AUTOMATIC_VISIT_SUBMISSION', reason, visitId: 'v1' });
});

test('after a night in a pocket it names the day of the visit', () => {
  // Clears earlier calls, so that only listeners added from here on are called below.
  const listen = jest.spyOn(AppState, 'addEventListener').mockClear();
  setTime('2026-05-12T18:00:00+01:00');
  // Has the id of the visit started below, through which the banner finds the planned times.
  const planned = {
    id: 'v1',
    agency_id: 'a1',
    care_recipient_id: 'joan',
    source: 'ORVANE',
    status: 'SCHEDULED',
    start_at: '2026-05-12T18:00:00+01:00',
    end_at: '2026-05-12T18:45:00+01:00',
  } as const;
  const store = createTestStore();
  store.dispatch(getResidentsListSuccess([joan]));
  store.dispatch(getVisitsSuccess([planned], [], getToday()));
  store.dispatch(startVisit('joan', 'me', 'v1', null));
  const note = { event_type: 'general_observation', note: 'Well' } as const;
  store.dispatch(queueEventForCollection(createVisitEvent(getOngoingVisit(store.getState())!, note)));
  render(
    <Provider store={store}>
      <InProgressActivitiesBanner />
    </Provider>,
  );
  expect(screen.getByText('18:00-\u206018:45')).toBeTruthy();
  setTime('2026-05-13T07:30:00+01:00');
  // Moving the clock renders nothing by itself; calling the listeners with 'active' plays the
  // return to the app.
  act(() => listen.mock.calls.forEach(([, hear]) => hear('active')));
  expect(screen.getByText('Tuesday 12 May, 18:00-\u206018:45')).toBeTruthy();
  jest.useRealTimers();
});
