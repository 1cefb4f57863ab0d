/*
 * Renders the cards, lists and detail views of the medication pages and checks what a caregiver
 * reads there. Where a view needs state, the test builds a store from the real root reducer, fills
 * it with the actions that follow a download or a recorded event, and renders under a Provider.
 * Dispatches after rendering are wrapped in act, so that the views have updated before the next
 * look at the screen. The expected texts are the English ones, for which the translations are
 * loaded by a bare import.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { exampleDose, exampleDoseEvent } from '../../../test/basics/exampleTasks';
import { setTime } from '../../../test/basics/setTime';
import '@/i18n/i18n';
import { bodySitesById } from '@/i18n/texts/bodyMap';
import type { MedicationEvent, MedicationTaskInstance } from '@/domain/taskInstances';
import { BlisterPackCardWithAmendmentDetails } from '@/modules/Medication/BlisterPackCardWithAmendmentDetails';
import { MedicationCardWithAmendmentDetails } from '@/modules/Medication/MedicationCardWithAmendmentDetails';
import { getResidentsListSuccess } from '@/state/careRecipients/careRecipientsActions';
import { queueEventForCollection } from '@/state/eventSender/eventSenderActions';
import type { QueuedEvent } from '@/state/eventSender/eventSenderTypes';
import rootReducer from '@/state/rootReducer';
import {
  getCareGiverTasksSuccess,
  getEarlierDosesSuccess,
  getResidentTasksFailure,
  getResidentTasksSuccess,
} from '@/state/tasks/tasksActions';
import { isTodayKnown } from '@/state/tasks/tasksSelectors';
import { startVisit } from '@/state/visit/visitActions';
import { Card } from '@/ui/lists/Card';
import { DailyTaskHistory } from './lists/DailyTaskHistory';
import { BlisterPackContents } from './details/BlisterPackContents';
import { DoseInstructions } from './details/DoseInstructions';
import { MedicationDoseHistory } from './details/MedicationDoseHistory';
import { bodySitePages } from './details/bodySitePages';
import { describeSites } from './describeSites';
import { MedicationTabView } from './lists/MedicationTabView';
import { MedicationTaskInstanceLog } from './details/MedicationTaskInstanceLog';

test('only a download says that a client takes nothing', () => {
  const store = createStore(rootReducer);
  store.dispatch(getResidentsListSuccess([{ id: 'r1', firstname: 'Ada' }]));
  render(
    <Provider store={store}>
      <MedicationTabView tab="SCHEDULED" recipientId="r1" />
    </Provider>,
  );
  const none = "Ada doesn't have any scheduled medication today";
  // A failed download leaves today unknown, so the list must show the error and not claim that
  // nothing is planned.
  act(() => void store.dispatch(getResidentTasksFailure('r1')));
  expect([screen.queryByText(none), screen.queryByText(/Download failed/)]).toEqual([
    null,
    expect.anything(),
  ]);
  const now = new Date().toISOString();
  // The same empty list, now after a success: this time it is an answer, and the sentence with the
  // client's name may appear.
  act(() => void store.dispatch(getResidentTasksSuccess([], 'r1', now, now, now)));
  expect(screen.getByText(none)).toBeTruthy();
});

test('in a visit over midnight, only a download that reached that far says that there is no medicine', () => {
  // The clock has to be set before anything below asks for the time, as the check-in takes its
  // timestamp from it.
  setTime('2026-01-12T23:30:00Z');
  const store = createStore(rootReducer);
  store.dispatch(getResidentsListSuccess([{ id: 'r1', firstname: 'Ada' }]));
  const timestamp = new Date().toISOString();
  const ids = { visit_id: 'v1', care_recipient_id: 'r1', caregiver_id: 'c1' };
  const checkIn = { ...ids, id: 'e1', event_type: 'check_in', timestamp } as unknown as QueuedEvent;
  store.dispatch(startVisit('r1', 'c1', 'v1', null));
  store.dispatch(queueEventForCollection(checkIn));
  // The first download covers the 12th and not a minute of the 13th.
  const [begin, end] = ['2026-01-12T00:00:00Z', '2026-01-12T23:59:59.999Z'];
  // Evaluated at each call against the clock of that moment, which is why the evening's answer is
  // stored before the time moves on.
  const saysNone = () => isTodayKnown(store.getState(), 'r1');
  store.dispatch(getResidentTasksSuccess([], 'r1', begin, end, timestamp));
  const evening = saysNone();
  setTime('2026-01-13T00:30:00Z');
  const night = saysNone();
  // The caregiver's download counts as well as the client's own: it names r1 with an empty list
  // and reaches the end of the 13th.
  store.dispatch(getCareGiverTasksSuccess(begin, '2026-01-13T23:59:59.999Z', { r1: [] }, timestamp));
  // At 23:30 the 12th is covered; at 00:30 the visit has run into a day that no download has
  // reached; after the second download both days are covered.
  expect([evening, night, saysNone()]).toEqual([true, false, true]);
  setTime('2026-01-15T23:30:00Z');
  // Two days later, what was fetched up to the 13th says nothing about today.
  expect(saysNone()).toBe(false);
  // Later tests take the current time from the system clock again.
  jest.useRealTimers();
});

test('a dose steps back once it is recorded, also after a notice that nobody had done so', () => {
  const notice = exampleDoseEvent({ event_type: 'no_medication_observation_received' });
  const taken = exampleDoseEvent();
  // Each call renders a card of its own, and screen refers to the latest. The prop of Card is read
  // directly because stepping back is a matter of looks, without a text to search for.
  const isPast = (...events: MedicationEvent[]) => {
    render(
      <MedicationCardWithAmendmentDetails
        medication={exampleDose({ events })}
        onMedicationSelected={jest.fn()}
      />,
    );
    return screen.UNSAFE_getByType(Card).props.isPast;
  };
  // A notice alone changes nothing, but it must not hide a real record that stands beside it.
  expect([isPast(), isPast(notice), isPast(notice, taken), isPast(taken)]).toEqual([
    false,
    false,
    true,
    true,
  ]);
});

test('a pack steps back once all of its medicines are recorded, and not for notices that nobody had done so', () => {
  const notice = exampleDoseEvent({ event_type: 'no_medication_observation_received' });
  const isPast = (...events: MedicationEvent[]) => {
    // One medicine for each event, so the arguments describe the pack medicine by medicine.
    const medications = events.map((event) => exampleDose({ id: event.id, events: [event] }));
    render(
      <BlisterPackCardWithAmendmentDetails
        blisterPackMedications={medications}
        count={1}
        onBlisterPackSelected={jest.fn()}
      />,
    );
    return screen.UNSAFE_getByType(Card).props.isPast;
  };
  const given = exampleDoseEvent();
  // The mixed pack is the case that matters: with one medicine still open, the card has to stay in
  // front.
  expect([isPast(notice, notice), isPast(notice, given), isPast(given, given)]).toEqual([false, false, true]);
});

test('that nothing was given lately is said only once the days before have been fetched, too', () => {
  const store = createStore(rootReducer);
  const today = new Date().toISOString();
  const dose = exampleDose({ type: 'PRN' });
  const [begin, end] = ['2026-01-01T00:00:00Z', today];
  // Only today is fetched at first, so a dose given yesterday could still be missing from the
  // store.
  store.dispatch(getResidentTasksSuccess([dose], 'r1', today, today, today));
  render(
    <Provider store={store}>
      <MedicationDoseHistory medications={[dose]} />
    </Provider>,
  );
  expect(screen.queryByText(/^Nothing recorded since/)).toBeNull();
  // An empty answer suffices. It is the period it covers, from the start of January until now,
  // that allows the sentence.
  act(() => void store.dispatch(getEarlierDosesSuccess([], 'r1', begin, end, today)));
  expect(screen.getByText(/^Nothing recorded since/)).toBeOnTheScreen();
});

test('of the same medicine on another prescription, the last events tell in what that differs', () => {
  const store = createStore(rootReducer);
  const now = new Date().toISOString();
  // The note doubles as the id and the schedule id. The two doses thus belong to different
  // prescriptions, while the medicine itself stays that of exampleDose.
  const dropsFor = (note: string, event_type: string) =>
    exampleDose({
      id: note,
      medication_schedule_id: note,
      note,
      timestamp: now,
      events: [exampleDoseEvent({ id: note, timestamp: now, event_type })],
    });
  const [left, right] = [
    dropsFor('Left eye', 'regular_medication_taken'),
    dropsFor('Right eye', 'regular_medication_not_taken'),
  ];
  store.dispatch(getResidentTasksSuccess([left, right], 'r1', now, now, now));
  render(
    <Provider store={store}>
      <MedicationDoseHistory medications={[right]} />
    </Provider>,
  );
  // The view is opened for the right eye, so its own events need no label; only those of the other
  // prescription are marked with the note that sets them apart.
  expect(screen.getByText('Left eye')).toBeOnTheScreen();
  expect(screen.queryByText('Right eye')).toBeNull();
});

test('a medicine of a pack tells when it was last given only where that was as needed, since the pack', () => {
  // Taken once, so that all the ages in minutes below are measured from the same moment.
  const now = Date.now();
  // The dose and its only event share one time, the given number of minutes ago.
  const give = (id: string, minutes: number, type: 'BLISTER' | 'PRN') => {
    const timestamp = new Date(now - minutes * 60_000).toISOString();
    return exampleDose({ id, type, timestamp, events: [exampleDoseEvent({ id, timestamp })] });
  };
  const open = exampleDose({ type: 'BLISTER', timestamp: new Date(now).toISOString() });
  // Starts from a fresh store each time, so that no dose of an earlier case is left in it.
  const isTold = (...given: MedicationTaskInstance[]) => {
    const store = createStore(rootReducer);
    const today = new Date(now).toISOString();
    store.dispatch(getResidentTasksSuccess([open, ...given], 'r1', today, today, today));
    render(
      <Provider store={store}>
        <BlisterPackContents medications={[open]} onRecordAgain={jest.fn()} />
      </Provider>,
    );
    return !!screen.queryByText(/^Last administered/);
  };
  const pack = give('pack', 60, 'BLISTER');
  // The pack was given 60 minutes ago. By itself it is not mentioned, an as-needed dose from 90
  // minutes ago is older than the pack, and one from 30 minutes ago is newer and has to be told.
  expect([
    isTold(pack),
    isTold(pack, give('before', 90, 'PRN')),
    isTold(pack, give('since', 30, 'PRN')),
  ]).toEqual([false, false, true]);
});

test('a dose that the office has changed since reads as it was given', () => {
  const now = new Date().toISOString();
  // The event carries the size that was given, 3 tablets, while the dose itself now says 5.
  const events = [exampleDoseEvent({ timestamp: now, dose_size: '3 tablets' })];
  const warfarin = exampleDose({ timestamp: now, events, dose_size: '5 tablets' });
  const store = createStore(rootReducer);
  store.dispatch(getResidentTasksSuccess([warfarin], 'r1', now, now, now));
  render(
    <Provider store={store}>
      <MedicationDoseHistory medications={[{ ...warfarin, events: [] }]} />
      <MedicationTaskInstanceLog taskInstance={warfarin} />
    </Provider>,
  );
  // One match from each view. The history gets a dose without events and must find the record in
  // the store; the log reads it from the dose it is handed. If either used the planned size, a
  // match would be missing.
  expect(screen.getAllByText('3 tablets')).toHaveLength(2);
});

test('the instructions of a dose say how long to wait for the next, and how many may be given', () => {
  // The wait comes from the repeat period, 4 h; the maximum comes from the ratio, 4 doses over 24
  // h.
  const limits = {
    timing: { repeat: { period: 4, period_unit: 'h' } },
    max_dose_per_period: { numerator: { value: 4 }, denominator: { value: 24, unit: 'h' } },
  };
  render(
    <Provider store={createStore(rootReducer)}>
      <DoseInstructions medication={exampleDose(limits)} isStopped={false} />
    </Provider>,
  );
  expect(screen.getByText('At least 4 hours between doses.')).toBeOnTheScreen();
  expect(screen.getByText('No more than 4 doses every 24 hours.')).toBeOnTheScreen();
});

test('the history tells of a dose whose record is still on its way', () => {
  const store = createStore(rootReducer);
  const planned = exampleDose();
  // The id joins the schedule and the time of the dose, so another dose of the same schedule
  // differs only in its second part.
  const asNeeded = exampleDose({ id: 'schedule2_2026-05-12T06:00:00.000Z', type: 'PRN' });
  render(
    <Provider store={store}>
      <DailyTaskHistory taskInstances={[planned, { ...asNeeded, medication_schedule_id: 'schedule2' }]} />
    </Provider>,
  );
  // Queues an event as if it had just been recorded and not yet sent; the doses in the history
  // have no record of their own.
  const given = (task_instance_id: string) =>
    act(() => {
      const event = exampleDoseEvent({ task_instance_id, caregiver_id: 'c1', visit_id: 'v1' });
      store.dispatch(queueEventForCollection(event as unknown as QueuedEvent));
    });
  expect(screen.queryAllByText('Fully taken')).toHaveLength(0);
  given(planned.id);
  given('schedule2_2026-05-12T10:00:00.000Z');
  // The first event matches the planned dose. The second belongs to the 10:00 dose of schedule2
  // while the history shows the one of 06:00, so it must not be counted there: ids are compared
  // whole, not by schedule.
  expect(screen.getAllByText('Fully taken')).toHaveLength(1);
});

test('a pack has its time in the history, and the same number as in the list of its day', () => {
  const pack = (time: string, time_slot: MedicationTaskInstance['time_slot']) =>
    exampleDose({ id: time, type: 'BLISTER', timestamp: `2026-05-12T${time}:00+01:00`, time_slot });
  render(
    <Provider store={createStore(rootReducer)}>
      <DailyTaskHistory
        // Midnight stands for "at night".
        taskInstances={[pack('00:00', 'NIGHT'), pack('08:00', 'MORNING'), pack('18:00', 'EVENING')]}
      />
    </Provider>,
  );
  const names = screen.getAllByText(/^Blister pack/).map(({ props }) => props.children);
  // The cards stand in order of time, so the one at midnight is first, but the numbers follow the
  // slots of the day, where the night comes last. Midnight removes as-needed entries only, which
  // is why this pack is still listed.
  expect(names).toEqual(['Blister pack #3', 'Blister pack #1', 'Blister pack #2']);
  expect(screen.getByText('Evening')).toBeOnTheScreen();
});

test('a list of which the phone holds only a part says so, until all of the day was downloaded', () => {
  const store = createStore(rootReducer);
  store.dispatch(getResidentsListSuccess([{ id: 'r1', firstname: 'Ada' }]));
  // The medicines are handed in as a prop while the store has recorded no download, just as when
  // only some doses have reached the phone.
  render(
    <Provider store={store}>
      <MedicationTabView tab="SCHEDULED" recipientId="r1" medications={{ LUNCH: { 12: [exampleDose()] } }} />
    </Provider>,
  );
  const notice = () => screen.queryByText('There may be more planned for today') !== null;
  const now = new Date().toISOString();
  // Looked up before the download is dispatched; the second look in the expectation comes after
  // it.
  const seen = [notice()];
  act(() => void store.dispatch(getResidentTasksSuccess([exampleDose()], 'r1', now, now, now)));
  expect([...seen, notice()]).toEqual([true, false]);
});

test('a medicine that is taken twice a day has two cards that sound different', () => {
  const store = createStore(rootReducer);
  // Apart from the ids, both doses are the same, so only the slot can tell their cards apart.
  const doses = {
    MORNING: { 8: [exampleDose({ id: 'one' })] },
    EVENING: { 18: [exampleDose({ id: 'two' })] },
  };
  render(
    <Provider store={store}>
      <MedicationTabView tab="SCHEDULED" recipientId="r1" medications={doses} />
    </Provider>,
  );
  const cards = screen.getAllByRole('button', { name: /card/ });
  const names = cards.map(({ props }) => props.accessibilityLabel);
  // The slot has to close the label that a screen reader speaks, because the rest of it may be
  // identical.
  expect(names).toEqual([expect.stringMatching(/, Morning$/), expect.stringMatching(/, Evening$/)]);
});

test('each site of a topical medicine has a page of its own; one that nobody knows takes none away', () => {
  // Sites are stored by their URI, so the readable id is looked up first.
  const site = (id: 'LEFT_CHEEK' | 'LEFT_HAND', note?: string) => ({
    body_site: bodySitesById[id]!.snomed_uri,
    note,
  });
  // The pages are plain elements, so their props can be read without rendering them.
  const subtitles = (...body_sites: { body_site: string; note?: string }[]) =>
    bodySitePages(exampleDose({ body_sites })).map(({ props }) => props.subtitle);
  // The unknown "tail" gets no page beside known sites, and the two known ones keep their order.
  expect(subtitles(site('LEFT_HAND', 'Thinly.'), { body_site: 'tail' }, site('LEFT_CHEEK'))).toEqual([
    'Whole hand (left)',
    'Cheek (left)',
  ]);
  // Where the unknown site is the only one, a page remains without a subtitle, so the note is not
  // lost with it.
  expect(subtitles({ body_site: 'tail', note: 'Not in the sun.' })).toEqual([undefined]);
  expect(subtitles()).toEqual([]);
  // No drawing shows the whole face.
  const face = { body_site: bodySitesById.FACE!.snomed_uri, note: '' };
  // A site without a drawing still has its page and its name.
  expect(subtitles(face)).toEqual(['Face']);
  // One line for each site; the empty note of the face adds no colon.
  expect(describeSites(exampleDose({ body_sites: [face, site('LEFT_HAND', 'Thinly.')] }))).toBe(
    'Face\nWhole hand (left): Thinly.',
  );
});

describe('what was recorded about a dose', () => {
  // Collects the content of every text in the order of the screen, so the tests can compare
  // sequence as well as wording.
  const texts = () => screen.getAllByText(/./).map(({ props }) => props.children);
  // Deliberately out of order and with mixed offsets: in UTC the events happened at 08:00, 08:30
  // and 07:00, so the second is the latest.
  const events = [
    exampleDoseEvent({ timestamp: '2026-05-12T08:00:00Z', reason: 'HOSPITALISED', note: 'Slowly.' }),
    exampleDoseEvent({
      timestamp: '2026-05-12T09:30:00+01:00',
      event_type: 'regular_medication_not_taken',
      medication_failure_reason: 'NAUSEA_AND_VOMITING',
    }),
    exampleDoseEvent({
      timestamp: '2026-05-12T07:00:00Z',
      event_type: 'no_medication_observation_received',
      note: 'Nobody came.',
    }),
  ];
  // Matches the clock and leaves open what else the line says. The times are shown an hour ahead
  // of UTC, so 08:00Z reads as 09:00.
  const time = (clock: string) => expect.stringContaining(`@ ${clock}`);

  test('the latest comes first, with the reason that belongs to it', () => {
    render(<MedicationTaskInstanceLog taskInstance={exampleDose({ events })} />);
    // The variables are named after the place of each event in the list above, not after the order
    // expected on the screen. The reason set on the dose that was taken is not expected here; only
    // the failure reason of the one not taken is.
    const first = [time('09:00'), 'Result', 'Fully taken', 'Notes', 'Slowly.'];
    const second = [time('09:30'), 'Result', 'Not taken', 'Reason', 'Nausea and vomiting'];
    const third = [time('08:00'), 'Result', 'Not recorded', 'Notes', 'Nobody came.'];
    // Texts made of several parts or nested elements have no string as children and are left out.
    expect(texts().filter((text) => typeof text === 'string')).toEqual([...second, ...first, ...third]);
  });

  test('of a pack, each medicine has its outcome beside it', () => {
    // This medicine has the notice and nothing else, so it still counts as not recorded.
    const notice = exampleDose({ id: 'open', events: events.slice(2) });
    render(
      <Provider store={createStore(rootReducer)}>
        <BlisterPackContents medications={[exampleDose({ events }), notice]} onRecordAgain={jest.fn()} />
      </Provider>,
    );
    const outcomes = ['Not taken', 'Nausea and vomiting', 'Fully taken', 'Slowly.', 'Not recorded'];
    // Filtering keeps the order of the screen, so this also proves that each outcome appears once
    // and that those of the first medicine come before that of the second.
    expect(texts().filter((text) => outcomes.includes(text))).toEqual(outcomes);
    // The note of a notice is left out in a pack, although the log of a single dose shows it.
    expect(screen.queryByText('Nobody came.')).toBeNull();
  });
});
