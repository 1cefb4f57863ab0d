/*
 * Queues one event, has the service refuse it and then logs out, on a test store. A concern that
 * the office lacks must hold the logout back and say so in a popup; other events must let it pass.
 */
import '@/i18n/i18n';
import { createTestStore } from '../../../test/createTestStore';
import { eventValidationFailed, queueEventForCollection } from '../eventSender/eventSenderActions';
import { loginSuccess, logout } from '../user/userActions';
import { isUserLoggedIn } from '../user/userSelectors';

// Of the NEWS2 scores, a total of 5 holds the logout back, while 4 with a partial score of 2
// doesn't.
test.each([
  [
    { event_type: 'concern_raised' },
    /^The office doesn't know of your concern yet\. If it is urgent, call them\.$/,
  ],
  [{ event_type: 'sbard_concern_raised' }, /^The office hasn't received your NEWS2 or SBARD yet\./],
  [
    { event_type: 'news2_score_recorded', total_score: 5 },
    /^The office hasn't received your NEWS2 or SBARD yet\./,
  ],
  [
    { event_type: 'news2_score_recorded', total_score: 4, heart_rate_observation: { partial_score: 2 } },
    undefined,
  ],
  [{ event_type: 'mood_observation' }, undefined],
])('whoever logs out while the service refuses %j hears that the office lacks it', (fields, news) => {
  const store = createTestStore();
  store.dispatch(loginSuccess({ identity: { user: { id: 'me', agency_id: 'a1' }, permissions: [] } }));
  // The event belongs to the user who logged in above.
  const event = { id: 'e1', ...fields, caregiver_id: 'me', timestamp: new Date().toISOString() };
  store.dispatch(queueEventForCollection(event as never));
  store.dispatch(eventValidationFailed(['e1'], 'a1'));
  store.dispatch(logout());
  const { popup } = store.getState();
  // Still logged in exactly when there is news to tell; without news the popup has no subtitle
  // either.
  expect(isUserLoggedIn(store.getState())).toBe(!!news);
  expect(popup.subtitle).toEqual(news && expect.stringMatching(news));
});
