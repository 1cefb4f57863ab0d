/*
 * Plays through two visits in a row to show that events queued late change the parked visit they
 * belong to and leave the active one alone.
 */
import { createTestStore } from '../../../test/createTestStore';
import { queueEventForCollection, queueEventsForCollection } from '../eventSender/eventSenderActions';
import { getStartedOngoingVisitByVisitId } from './startedVisitsSelectors';
import { attemptCheckOut, startVisit } from './visitActions';
import { createCheckinEvent, createVisitEvent } from './visitEvents';
import { getOngoingVisit } from './visitSelectors';

test('an answer that comes once the carer is with the next client still reaches its own visit', () => {
  const { dispatch, getState } = createTestStore();
  const active = () => getOngoingVisit(getState())!;
  dispatch(startVisit('edith', 'mara', 'v1', null));
  const note = createVisitEvent(active(), { event_type: 'general_observation', note: 'Slept well' });
  // The check-in has to come before the switch below, since the reducer parks only a visit that
  // counts as started.
  dispatch(queueEventsForCollection([createCheckinEvent(active(), 'v1'), note]));
  dispatch(attemptCheckOut(undefined, 'v1'));
  const { event } = active().checkOut!;
  // The fifth argument is the visit to park, so 'v1' moves to the inactive ones as 'v2' becomes
  // active.
  dispatch(startVisit('george', 'mara', 'v2', null, active()));

  const parked = () => getStartedOngoingVisitByVisitId(getState(), 'v1');
  dispatch(queueEventForCollection(event));
  expect(parked()).toMatchObject({ checkOut: { event, is_complete: true }, observations: [note] });
  // The rejection finds its target through `rejected_event_id` alone; the id, time and carer
  // around it are borrowed from a check-in made for 'v2'.
  const withdrawal = { event_type: 'event_rejected', rejected_event_id: note.id, reason: 'A slip' } as const;
  const { id, timestamp, caregiver_id } = createCheckinEvent(active(), 'v2');
  dispatch(queueEventForCollection({ id, timestamp, caregiver_id, ...withdrawal }));
  expect(parked()?.observations).toEqual([]);
  expect(active().checkOut).toBeUndefined();
});
