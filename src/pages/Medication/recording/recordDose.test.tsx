/*
 * Drives the recording of single doses and blister packs through the real reducer, visit saga and
 * navigation, with the screens around them left empty. Each test opens a details page on a fixed
 * clock, presses what a carer would press, and then reads the observations, popup or route that
 * result. Downloads dispatched in the middle of a recording play the part of the office or of a
 * colleague. A popup is answered by calling the callback that the store holds for it.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { takeEvery } from 'typed-redux-saga';
import { exampleDose, exampleDoseEvent } from '../../../../test/basics/exampleTasks';
import { setTime } from '../../../../test/basics/setTime';
import '@/i18n/i18n';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { nameDoses } from '@/modules/Medication/openDetails';
import { navigationRef } from '@/navigation/navigationService';
import { hideGenericPopup } from '@/state/popup/popupActions';
import rootReducer from '@/state/rootReducer';
import { getResidentTasks, getResidentTasksSuccess, types } from '@/state/tasks/tasksActions';
import { recordNews2VitalSigns, startVisit, visitCompleted } from '@/state/visit/visitActions';
import { visitSaga } from '@/state/visit/visitSaga';
import { getOngoingVisit } from '@/state/visit/visitSelectors';
import BlisterPackDetails from '../details/BlisterPackDetails';
import MedicationDetails from '../details/MedicationDetails';
import MedicationRecordStack from './MedicationRecordStack';
import RecordDoseStack from './RecordDoseStack';

const Stack = createNativeStackNavigator();
const NoScreen = () => null;

/**
 * A morning dose of one capsule, which most tests use as it is or spread into a variant.
 */
const dose = exampleDose({ care_recipient_id: 'edith' });
/**
 * Stands for a completed download of this client's tasks for 12 May. Called without tasks, it says
 * that nothing is planned any more, which is how a stopped medicine is played.
 */
const download = (...tasks: MedicationTaskInstance[]) =>
  getResidentTasksSuccess(tasks, 'edith', '2026-05-12T00:00Z', '2026-05-13T00:00Z', new Date().toISOString());

// The clock has to stand still because ages such as "1h 22min ago" and the day of a planned dose
// are worked out from it. Tests that need another time set it again themselves.
beforeEach(() => setTime('2026-05-12T07:32:00+01:00'));
afterEach(() => jest.useRealTimers());

/** The page of a dose of Edith's, while the visit of that client is the active one. */
function openDose({ client = 'edith', below = ['TodaysMedication'], doses = [dose] } = {}) {
  const saga = createSagaMiddleware();
  // The middleware has to be part of the store before a saga is run, as redux-saga refuses to run
  // one otherwise.
  const store = createStore(rootReducer, applyMiddleware(saga));
  saga.run(visitSaga);
  // Collects the requests for tasks. No saga that would answer them is started here, so tasks
  // change only when a test dispatches a download.
  const asked: unknown[] = [];
  saga.run(function* () {
    yield* takeEvery(types.GET_RESIDENT_TASKS, (action) => void asked.push(action));
  });
  // The visit may belong to another client than the doses, which are always downloaded for the
  // same one. One of the last tests relies on that.
  store.dispatch(startVisit(client, 'me', `visit of ${client}`, null));
  store.dispatch(download(...doses));
  // The type of the first dose decides the page, so a list of doses must not mix packs with single
  // medicines.
  const page = doses[0]?.type === 'BLISTER' ? 'BlisterPackDetails' : 'MedicationDetails';
  const params = { ...nameDoses(doses), count: 1 };
  // The routes in below lie under the details page from the start, so a test can choose what the
  // way back finds without pressing through those screens.
  render(
    <Provider store={store}>
      <NavigationContainer
        ref={navigationRef}
        initialState={{ routes: [...below.map((name) => ({ name })), { name: page, params }] }}
      >
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="TodaysMedication" component={NoScreen} />
          <Stack.Screen name="VisitSingleTasksList" component={NoScreen} />
          <Stack.Screen name="MedicationDetails" component={MedicationDetails} />
          <Stack.Screen name="BlisterPackDetails" component={BlisterPackDetails} />
          <Stack.Screen name="TakenMedicationDetails" component={NoScreen} />
          <Stack.Screen name="RecordDose" component={RecordDoseStack} />
          <Stack.Screen name="RecordBlisterPackDose" component={MedicationRecordStack} />
          <Stack.Screen name="VisitPage" component={NoScreen} />
          <Stack.Screen name="Home" component={NoScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // The values that change are given as functions, so that each call reads the store anew. A value
  // taken here would stay as it was before the first press.
  return {
    store,
    params,
    asked,
    told: () => store.getState().snackbar?.message,
    // Reads whichever visit is ongoing at the time of the call. After another visit has been
    // started, an empty list therefore speaks of that one.
    recorded: () => getOngoingVisit(store.getState())?.observations,
  };
}

/**
 * The async act also waits for promises that the press sets off, such as the question before a
 * record, so the next line sees their result.
 */
const press = (label: string) => act(async () => fireEvent.press(screen.getByLabelText(label)));

// The first two rows have a list of medicines or tasks directly under the page, and the carer
// returns to it. The third has only the visit page, so today's medication is opened for the client
// instead.
test.each([
  [['TodaysMedication'], { name: 'TodaysMedication' }],
  [['TodaysMedication', 'VisitSingleTasksList'], { name: 'VisitSingleTasksList' }],
  [['VisitPage'], { name: 'TodaysMedication', params: { recipientId: 'edith' } }],
])('from %j: two taps record one dose, and lead back to the list', async (below, list) => {
  const { recorded, told } = openDose({ below });
  await press('Record scheduled dose');
  await press('Medication fully taken');
  const submit = screen.getByLabelText('Submit note');
  // Both presses lie in one act, so the second arrives before React has rendered what the first
  // one changed. A button that is merely disabled on the next render would not stop it.
  await act(async () => {
    fireEvent.press(submit);
    fireEvent.press(submit);
  });
  // The array has exactly one entry, so a second record from the second tap would fail here.
  expect(recorded()).toEqual([
    expect.objectContaining({
      event_type: 'regular_medication_taken',
      task_instance_id: 'm1',
      visit_id: 'visit of edith',
    }),
  ]);
  expect([told(), navigationRef.getCurrentRoute()]).toEqual([
    'Ramipril 5mg capsules, Morning\nDose recorded.',
    expect.objectContaining(list),
  ]);
});

test('the page for the note says which dose of which day it is about, and what was answered', async () => {
  openDose();
  await press('Record scheduled dose');
  await press('Medication not taken');
  await press('Medication not administered reason - refused');
  const texts = screen.getAllByText(/./).map(({ props }) => props.children);
  // Takes the three texts directly above the question. Everything before them, such as the page
  // title, may change without touching this test.
  const head = texts.slice(texts.indexOf('Briefly describe what happened.') - 3);
  // The space between number and unit is a no-break space. An ordinary one would not be equal to
  // it.
  expect(head.slice(0, 3)).toEqual([
    'Ramipril 5mg capsules, Morning, 1\u00A0capsule',
    'Not taken',
    'Refused',
  ]);
});

test('a note is recorded only with the outcome for which it was written', async () => {
  const { recorded } = openDose();
  const note = () => screen.getByTestId('the note text input');
  // Each call goes back one step: from the note to the reasons, then from the reasons to the
  // choice of outcome. A dose that was fully taken has no reasons, so one step is enough there.
  const goBack = () => act(async () => navigationRef.goBack());
  await press('Record scheduled dose');
  await press('Medication not taken');
  await press('Medication not administered reason - refused');
  fireEvent.changeText(note(), 'Spat it out');
  await goBack();
  await goBack();
  await press('Medication fully taken');
  // The note written for the refusal must not show up under the new outcome.
  expect(note().props.defaultValue).toBe('');
  await goBack();
  await press('Medication not taken');
  await press('Medication not administered reason - refused');
  // With the same outcome and the same reason chosen again, the earlier note is back. It was set
  // aside, not deleted.
  expect(note().props.defaultValue).toBe('Spat it out');
  await goBack();
  await goBack();
  await press('Medication fully taken');
  await press('Submit note');
  // The form has held a note for another outcome twice by now, yet the record goes out with an
  // empty one.
  expect(recorded()).toEqual([expect.objectContaining({ event_type: 'regular_medication_taken', note: '' })]);
});

test('the page follows the plan, and gives way to what somebody else has recorded', async () => {
  const { store, asked } = openDose();
  await waitFor(() => expect(asked).toEqual([getResidentTasks('edith', true)]));
  const shows = (text: string) => !!screen.queryByText(text);
  // Same id, other size: the page shows the new amount and says that the plan has changed.
  act(() => void store.dispatch(download({ ...dose, dose_size: '2 capsules' })));
  const [changed, stopped] = ['This medication’s plan has changed', 'This medication is no longer planned'];
  expect(['2 capsules', changed, stopped].map(shows)).toEqual([true, true, false]);
  // The dose is gone from the plan, so the notice of a change gives way to the one that it has
  // stopped.
  act(() => void store.dispatch(download()));
  expect([shows(changed), shows(stopped)]).toEqual([false, true]);
  // Nobody is recording yet, so changes to the plan are shown on the page and no question is
  // raised.
  expect(store.getState().popup.displayGenericPopup).toBe(false);
  const given = { ...dose, events: [exampleDoseEvent()] };
  act(() => void store.dispatch(download(given)));
  // The details page is replaced by the one for a dose that was taken, since there is nothing left
  // to record.
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'TakenMedicationDetails',
    params: { careRecipientId: 'edith', doseIds: [dose.id] },
  });
});

test('whoever is recording a dose hears that it was given meanwhile, and may go on all the same', async () => {
  const { store, recorded } = openDose();
  await press('Record scheduled dose');
  await press('Medication fully taken');
  const given = exampleDoseEvent({ id: 'news', task_instance_id: dose.id, caregiver_id: 'tobias' });
  const popup = () => store.getState().popup;
  const answer = (answer: 'onConfirm' | 'onDismiss') =>
    act(async () => {
      // The callback is read before the popup is hidden, as the store need not keep it afterwards.
      // Within this function the name act means that callback and not the helper of the testing
      // library.
      const act = popup()[answer];
      store.dispatch(hideGenericPopup());
      act(store.dispatch);
    });
  // A colleague's record of this very dose arrives while the note is open. The question comes at
  // once, before anything is submitted.
  act(() => void store.dispatch(download({ ...dose, events: [given] })));
  expect(popup().title).toBe('Are you sure you want to re-administer the medication?');
  // Whatever has taken the question away, it is not taken for answered.
  act(() => void store.dispatch(hideGenericPopup()));
  // Hiding the popup confirmed nothing, so submitting asks the same question again and the list of
  // records stays empty until it is confirmed.
  await press('Submit note');
  expect([recorded(), popup().title]).toEqual([[], 'Are you sure you want to re-administer the medication?']);
  await answer('onConfirm');
  expect(recorded()).toHaveLength(1);
});

test('a dose is recorded as it was shown when the carer said what became of it', async () => {
  const { store, recorded } = openDose();
  await press('Record scheduled dose');
  await press('Medication fully taken');
  act(() => void store.dispatch(download({ ...dose, dose_size: '2 capsules' })));
  await press('Submit note');
  // The plan said one capsule when the outcome was chosen and two when the note was handed in. The
  // record keeps the one capsule.
  expect(recorded()).toEqual([expect.objectContaining({ dose_size: '1 capsule' })]);
});

test('a note is not given up without a question; an outcome that was only chosen is', async () => {
  const { store, recorded } = openDose();
  const goBack = () => act(async () => navigationRef.goBack());
  // Looks at the routes of the outer navigator, where the whole recording is a single route
  // however many steps are open within it.
  const isOpen = () => navigationRef.getRootState()?.routes.some(({ name }) => name === 'RecordDose');
  await press('Record scheduled dose');
  await press('Medication fully taken');
  await goBack();
  await goBack();
  // The first step back leads from the note to the outcomes and the second out of the recording.
  // Without a note, neither is held up.
  expect(isOpen()).toBe(false);

  await press('Record scheduled dose');
  await press('Medication fully taken');
  fireEvent.changeText(screen.getByTestId('the note text input'), 'With tea');
  await goBack();
  await goBack();
  // This time a note has been typed, so the second step back is held and the recording stays open
  // behind the question.
  const { title, subtitle, onConfirm } = store.getState().popup;
  expect([isOpen(), title, subtitle]).toEqual([
    true,
    'Leave without saving?',
    expect.stringMatching(/^Ramipril 5mg capsules, Morning\n/),
  ]);
  await act(async () => onConfirm(store.dispatch));
  // Agreeing to leave closes the recording, and the note that was given up leaves no record
  // behind.
  expect([isOpen(), recorded()]).toEqual([false, []]);
});

test.each(['SCHEDULED', 'BLISTER'] as const)(
  'a %s dose has the time at which the carer last said what became of it, however late the note is handed in',
  async (type) => {
    // Only the type differs between the two runs. It selects another page, another stack and
    // another builder of the record, which must all agree on the time.
    const doses = [{ ...dose, type }];
    const { store, recorded } = openDose({ doses });
    const isPack = type === 'BLISTER';
    const answer = isPack ? 'Blister pack fully taken' : 'Medication fully taken';
    await press(isPack ? 'Record blister pack dose' : 'Record scheduled dose');
    await press(answer);
    await act(async () => navigationRef.goBack());
    setTime('2026-05-12T07:40:00+01:00');
    // The outcome is the same as at 07:32, but choosing it again still moves the time to 07:40.
    // Handing in the note at 08:15 does not.
    await press(answer);
    setTime('2026-05-12T08:15:00+01:00');
    await press('Submit note');
    await act(async () => void store.dispatch(download(...doses)));
    // The fraction of a second is optional because single doses and packs format their timestamps
    // by different functions.
    expect(recorded()).toEqual([
      expect.objectContaining({ timestamp: expect.stringMatching(/^2026-05-12T07:40:00(\.000)?\+01:00$/) }),
    ]);
  },
);

test('a form that was left open over night records nothing before the carer has been told the day', async () => {
  const { store, recorded } = openDose();
  await press('Record scheduled dose');
  await press('Medication fully taken');
  // Exactly one day passes between the answer and the note. The dose that was planned for today
  // when the form was opened is now yesterday's.
  setTime('2026-05-13T07:32:00+01:00');
  await press('Submit note');
  const { title, subtitle } = store.getState().popup;
  expect([recorded(), title, subtitle]).toEqual([
    [],
    'This was planned for another time',
    'Ramipril 5mg capsules\nYesterday, Morning',
  ]);
});

// The dose is planned for the morning of 12 May. On the evening before it is tomorrow's, and at
// 17:30 it is named as this morning's. At 13:30 it still counts as on time, so nothing is asked.
test.each([
  ['2026-05-11T20:03', 'Tomorrow, Morning'],
  ['2026-05-12T17:30', 'Today, Morning'],
  ['2026-05-12T13:30', undefined],
])('who records the dose of a morning at %s is told which it is: %s', async (now, planned) => {
  setTime(`${now}:00+01:00`);
  const { store, recorded } = openDose();
  await press('Record scheduled dose');
  await press('Medication fully taken');
  await press('Submit note');
  expect(store.getState().popup).toMatchObject(
    planned
      ? { title: 'This was planned for another time', subtitle: `Ramipril 5mg capsules\n${planned}` }
      : { displayGenericPopup: false },
  );
  // While the question is open nothing is recorded. Without a question the record is there at
  // once.
  expect(recorded()).toHaveLength(planned ? 0 : 1);
});

describe('a medicine that is given as needed', () => {
  // May be given at any time of the day, but with at least four hours between two doses.
  const prn = {
    type: 'PRN',
    time_slot: 'ANYTIME',
    timing: { repeat: { period: 4, period_unit: 'h' } },
  } as const;
  // Given 1 hour and 22 minutes before the clock of these tests. With four hours between doses,
  // 06:10 leads to 10:10 for the next one.
  const given = exampleDoseEvent({ timestamp: '2026-05-12T06:10:00+01:00', caregiver_id: 'tobias' });
  const asNeeded = exampleDose({
    ...prn,
    care_recipient_id: 'edith',
    timestamp: '2026-05-12T00:00:00+01:00',
    dose_size: '1 to 2 capsules',
    events: [given],
  });

  test('is recorded within its interval as it was given, once the carer has been told when the next one may be', async () => {
    const { store, recorded } = openDose({ doses: [asNeeded] });
    for (const fact of ['Next dose: not before 10:10', 'Fully taken, 1h 22min ago at 06:10'])
      expect(screen.getByText(fact)).toBeOnTheScreen();
    await press('Record scheduled dose');
    await press('Medication fully taken');
    await press('Submit note');
    const { title, subtitle, onConfirm } = store.getState().popup;
    // The question repeats the last dose, the rule and the earliest time, so the carer can decide
    // without going back to the page.
    expect([recorded(), title, subtitle]).toEqual([
      [],
      'This dose is too early',
      [
        'Ramipril 5mg capsules',
        'Fully taken, 1h 22min ago at 06:10',
        'At least 4 hours between doses.',
        'Next dose: not before 10:10',
      ].join('\n'),
    ]);
    // Confirming is enough: a dose that has been given is recorded even though it was early.
    await act(async () => onConfirm(store.dispatch));
    expect(recorded()).toEqual([expect.objectContaining({ event_type: 'regular_medication_taken' })]);
  });

  test('is asked about once when a colleague gives it meanwhile', async () => {
    const { store, recorded } = openDose({ doses: [{ ...asNeeded, events: [] }] });
    await press('Record scheduled dose');
    await press('Medication fully taken');
    const news = exampleDoseEvent({ timestamp: '2026-05-12T07:31:00+01:00', caregiver_id: 'tobias' });
    act(() => void store.dispatch(download({ ...asNeeded, events: [news] })));
    // Unlike a scheduled dose, one given as needed does not make this one a duplicate, so the news
    // raises no popup of its own.
    expect(store.getState().popup.displayGenericPopup).toBe(false);
    await press('Submit note');
    const { subtitle, onConfirm } = store.getState().popup;
    // The new record is one minute old, and 07:31 plus four hours gives 11:31. The pattern lets
    // any text stand for the line between, which holds the interval.
    expect(subtitle).toMatch(/Fully taken, 1min 0s ago at 07:31\n.*\nNext dose: not before 11:31$/);
    await act(async () => onConfirm(store.dispatch));
    // A single confirmation is enough. A second question about the colleague's record would have
    // left the list empty.
    expect(recorded()).toHaveLength(1);
  });

  // The earlier dose is still within its four hours here, but that matters only for a medicine
  // that is really given. The note is typed because a refusal requires one.
  test('is refused without a question', async () => {
    const { recorded } = openDose({ doses: [asNeeded] });
    await press('Record scheduled dose');
    await press('Medication not taken');
    await press('Medication not administered reason - refused');
    fireEvent.changeText(screen.getByTestId('the note text input'), 'It was too early.');
    await press('Submit note');
    expect(recorded()).toHaveLength(1);
  });
});

/**
 * The name also serves as the id of the instance, its schedule and its product, so that medicines
 * of one pack never share an id.
 */
const inPack = (full_name: string) =>
  exampleDose({
    ...dose,
    id: full_name,
    medication_schedule_id: full_name,
    type: 'BLISTER',
    product: { ...dose.product, id: full_name, full_name, vtm_name: full_name },
  });

test('what the office takes out of a pack while it is recorded was given with it', async () => {
  const [kept, stopped, added] = ['Bisoprolol', 'Aspirin', 'Clopidogrel'].map(inPack);
  const { store, told } = openDose({ doses: [kept!, stopped!] });
  await press('Record blister pack dose');
  await press('Blister pack fully taken');
  // One medicine leaves the pack and another joins it after the outcome was given. The message
  // names the two that were in the pack at that time, and not the one that joined.
  act(() => void store.dispatch(download(kept!, added!)));
  await press('Submit note');
  expect(told()).toMatch(/^Blister pack #1, Bisoprolol, Aspirin, Morning\n/);
});

test.each([
  ['one medicine of a pack, recorded again', ['Aspirin', 'Bisoprolol'], false],
  ['a pack of one', ['Aspirin'], true],
])('of %s, a part can have been taken: %s', async (_, names, isOffered) => {
  const doses = names.map(inPack);
  const { params } = openDose({ doses });
  // Opens the recording directly for the first medicine only, over a page that shows all of them.
  // In the first row that is one of two, and in the second it is the whole pack.
  act(() => navigationRef.navigate('RecordBlisterPackDose', { ...params, ...nameDoses(doses.slice(0, 1)) }));
  expect(screen.getByLabelText('Blister pack fully taken')).toBeOnTheScreen();
  expect(screen.queryAllByLabelText('Blister pack partially taken')).toHaveLength(isOffered ? 1 : 0);
});

test('no record is begun in the visit that took the place of the one for which the page was opened', async () => {
  const { store, recorded } = openDose();
  act(() => {
    store.dispatch(recordNews2VitalSigns({ heart_rate: 71 }));
    // The visit that was ongoing is handed over to the new one, so the page now lies open in a
    // visit for which it was not opened.
    store.dispatch(startVisit('george', 'me', 'visit of George', null, getOngoingVisit(store.getState())));
  });
  await press('Record scheduled dose');
  // The press leads nowhere: the details page stays on top, and one entry in the error store is
  // the trace of it.
  expect([navigationRef.getCurrentRoute()?.name, recorded()]).toEqual(['MedicationDetails', []]);
  expect(store.getState().errorStore).toHaveLength(1);
});

test('a record closes with its visit', async () => {
  const { store, recorded } = openDose();
  await press('Record scheduled dose');
  await press('Medication fully taken');
  act(() => {
    store.dispatch(startVisit('george', 'me', 'visit of George', null, getOngoingVisit(store.getState())));
    // The visit for which the dose is being recorded is completed while its note is still open.
    store.dispatch(visitCompleted('visit of edith'));
  });
  expect(screen.queryByLabelText('Submit note')).toBeNull();
  expect(recorded()).toEqual([]);
});

test("a dose is never recorded in another client's visit", async () => {
  const { params, recorded, told } = openDose({ client: 'george' });
  // Goes straight to the recording, past the details page, so that the check at the time of
  // submitting is the one put to the test.
  act(() => navigationRef.navigate('RecordDose', params));
  await press('Medication fully taken');
  await press('Submit note');
  expect(recorded()).toEqual([]);
  expect(told()).toMatch('Something went wrong recording the medication');
  // The form stays open after the failure, so what the carer has entered is not lost.
  expect(screen.getByLabelText('Submit note')).toBeTruthy();
});
