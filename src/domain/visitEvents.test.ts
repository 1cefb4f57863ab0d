/*
 * Checks how progress follows from a list of events, and how a single event is picked out of such
 * a list.
 */
import { getCaregiverVisitEvent, getVisitEvent, visitProgress } from './visitEvents';
import { Progress } from './visits';

/**
 * 'check_in a' becomes type check_in with carer a; 'visit_cancelled' has no second word, so its
 * caregiver_id is undefined.
 */
const event = (text: string) => {
  const [event_type = '', caregiver_id] = text.split(' ');
  return { event_type, caregiver_id };
};

// In the third row b has checked in but not completed, which holds the visit open. The fourth
// shows that an overridden check-in counts like a plain one, the last that a cancellation outranks
// a completed report.
test.each([
  [Progress.IN_PROGRESS, []],
  [Progress.COMPLETED, ['visit_completed a']],
  [Progress.IN_PROGRESS, ['check_in a', 'check_in b', 'visit_completed a']],
  [Progress.IN_PROGRESS, ['visit_check_in_timestamp_overridden a', 'visit_completed b']],
  [Progress.COMPLETED, ['check_in a', 'check_in b', 'visit_completed a', 'visit_completed b']],
  [Progress.CANCELLED, ['check_in a', 'visit_completed a', 'visit_cancelled']],
])('progress is %i after %j', (progress, events) => {
  expect(visitProgress({ visit_events: events.map(event) })).toBe(progress);
});

test('an event is picked by type, place and carer', () => {
  const visit = { visit_events: ['check_out a', 'check_in a', 'check_in b', 'check_in a'].map(event) };
  // The two check-ins of a have equal contents; toBe compares identity and so tells them apart.
  const [, first, ofB, last] = visit.visit_events;
  expect(getVisitEvent(visit, 'check_in')).toBe(first);
  expect(getVisitEvent(visit, 'check_in', { last: true })).toBe(last);
  expect(getVisitEvent(visit, 'visit_cancelled')).toBeUndefined();
  expect(getCaregiverVisitEvent(visit, 'check_in', 'b', { last: true })).toBe(ofB);
});
