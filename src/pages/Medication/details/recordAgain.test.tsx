/*
 * Follows the way from a past dose to a new record, with real pages, the real reducer and real
 * navigation. `open` fills a store, starts a visit and shows one page; the tests then press its
 * button, read the question from the store, confirm it and look at the route they end on. The
 * record pages are empty, since only their names and parameters matter. The clock is fixed,
 * because the question tells how long ago something was given.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { exampleDose, exampleDoseEvent } from '../../../../test/basics/exampleTasks';
import { setTime } from '../../../../test/basics/setTime';
import '@/i18n/i18n';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { bodySitesById } from '@/i18n/texts/bodyMap';
import { nameDoses } from '@/modules/Medication/openDetails';
import { navigationRef } from '@/navigation/navigationService';
import { getResidentsListSuccess } from '@/state/careRecipients/careRecipientsActions';
import rootReducer from '@/state/rootReducer';
import { getResidentTasksSuccess } from '@/state/tasks/tasksActions';
import { startVisit } from '@/state/visit/visitActions';
import MedicationDetails from './MedicationDetails';
import TakenBlisterPackDetails from './TakenBlisterPackDetails';
import TakenMedicationDetails from './TakenMedicationDetails';

const Stack = createNativeStackNavigator();
const NoScreen = () => null;

// Ages in the expected texts count from this moment, and "Yesterday" means 11 May.
beforeEach(() => setTime('2026-05-12T09:00:00+01:00'));
// Gives the real clock back, so that the fixed one does not leak into the next test.
afterEach(() => jest.useRealTimers());

/**
 * The keys are the route names under which the pages are registered, so they must equal the names
 * that the code navigates to.
 */
const screens = {
  TakenMedicationDetails,
  TakenBlisterPackDetails,
  MedicationDetails,
  RecordDose: NoScreen,
  RecordBlisterPackDose: NoScreen,
};

/**
 * Opens `name` for the doses in `page`. The `others` are known to the store only, as doses that
 * the carer has not opened.
 */
function open(
  name: keyof typeof screens,
  page: MedicationTaskInstance[],
  ...others: MedicationTaskInstance[]
) {
  const store = createStore(rootReducer);
  store.dispatch(getResidentsListSuccess([{ id: 'r1', firstname: 'Ada' }]));
  // The first two enclose the days of the tests: 18:00 yesterday at +01:00 is 17:00 UTC on 11 May.
  // The third is the fixed present.
  const days = ['2026-05-11T00:00Z', '2026-05-13T00:00Z', new Date().toISOString()] as const;
  store.dispatch(getResidentTasksSuccess([...page, ...others], 'r1', ...days));
  store.dispatch(startVisit('r1', 'me', 'v1', null));
  // The route names the doses by id, so the page has to find them in the store, which is why they
  // are dispatched before the render.
  const routes = [{ name, params: { ...nameDoses(page), count: 1 } }];
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef} initialState={{ routes }}>
        <Stack.Navigator>
          {Object.entries(screens).map(([key, component]) => (
            <Stack.Screen key={key} name={key} component={component} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Tries the spoken label first, as one button of several in a pack can only be told apart by it.
  // If the text is missing too, `getByText` throws and the test fails. The async `act` waits for
  // what the press sets off.
  const press = (text: string) =>
    act(async () => fireEvent.press(screen.queryByLabelText(text) ?? screen.getByText(text)));
  // No popup is drawn in this tree, so its confirm action is taken from the state and run
  // directly.
  const confirm = () => act(async () => store.getState().popup.onConfirm(store.dispatch));
  // `question` is a function because the subtitle is set only after a press; a plain value would
  // be read too early.
  return { press, confirm, question: () => store.getState().popup.subtitle };
}

test('whoever records a dose again is told whose it is, and what was given by any prescription', async () => {
  const yesterday = { timestamp: '2026-05-11T18:00:00+01:00', time_slot: 'EVENING' } as const;
  const given = (timestamp: string, caregiver_id: string) => [exampleDoseEvent({ timestamp, caregiver_id })];
  const dose = exampleDose({ ...yesterday, events: given('2026-05-11T18:10:00+01:00', 'me') });
  // Another prescription, recorded by another carer, and not on the page: it must still turn up in
  // the question.
  const other = exampleDose({
    id: 'm2',
    medication_schedule_id: 'other',
    events: given('2026-05-12T07:40:00+01:00', 'tobias'),
  });
  const { press, confirm, question } = open('TakenMedicationDetails', [dose], other);
  await press('Record again');
  // The dose itself comes first, then the records with the latest on top. At 09:00, 07:40 is 1h
  // 20min ago; 18:10 the evening before is 5h 50min to midnight plus 9h, so 14h 50min.
  expect(question()).toBe(
    [
      'Ramipril 5mg capsules, Yesterday, Evening',
      'Fully taken, 1h 20min ago at 07:40',
      'Fully taken, 14h 50min ago at 18:10',
    ].join('\n'),
  );
  await confirm();
  // Only the opened dose goes along, although the question told of both.
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'RecordDose', params: { doseIds: ['m1'] } });
});

test('a dose that nobody has recorded is not recorded again', async () => {
  // The dose has an event, but one that does not count as a record, so an empty event list is not
  // the only case of "not recorded".
  const notice = exampleDoseEvent({ event_type: 'no_medication_observation_received' });
  const { press } = open('TakenMedicationDetails', [exampleDose({ events: [notice] })]);
  expect(screen.queryByText('Record again')).toBeNull();
  // No confirm follows: without a record there is no question, and the press navigates at once.
  await press('Record dose');
  expect(navigationRef.getCurrentRoute()?.name).toBe('RecordDose');
});

test('what was recorded of a cream says where it went', () => {
  const body_sites = [{ body_site: bodySitesById.LEFT_HAND!.snomed_uri, note: 'Thinly.' }];
  open('TakenMedicationDetails', [exampleDose({ body_sites, events: [exampleDoseEvent()] })]);
  expect(screen.getByText(/\(left\): Thinly\./)).toBeOnTheScreen();
});

test('of a pack one medicine can be recorded again, and the others keep their record', async () => {
  const [a, b] = ['a', 'b'].map((id) =>
    exampleDose({ id, type: 'BLISTER', events: [exampleDoseEvent({ id })] }),
  );
  // Gives the second medicine a product of its own; with the shared example product both buttons
  // would carry the same label.
  b!.product = { ...b!.product, id: 'b', full_name: 'Aspirin 75mg tablets', vtm_name: 'Aspirin' };
  const { press, confirm } = open('TakenBlisterPackDetails', [a!, b!]);
  await press('Record again, Aspirin 75mg tablets');
  await confirm();
  // The id of the first medicine must be absent, so that its record stays as it is.
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'RecordBlisterPackDose',
    params: { doseIds: ['b'] },
  });
});

test('what is given as needed goes through its own page, with the interval and the maximum', async () => {
  const prn = { type: 'PRN', time_slot: 'ANYTIME' } as const;
  const dose = exampleDose({ ...prn, id: 'given', events: [exampleDoseEvent()] });
  // Shares the prescription of the given dose but has its own id, so the route shows which of the
  // two was opened.
  const today = exampleDose({ ...prn, id: 'today', timestamp: '2026-05-12T00:00:00+01:00' });
  const { press } = open('TakenMedicationDetails', [dose], today);
  await press('Record again');
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'MedicationDetails',
    params: { doseIds: ['today'] },
  });
});

test('what was given as needed can be corrected once its course has ended, on a page that says so', async () => {
  // The course ends at 23:59:59 UTC on 11 May, which is 00:59:59 on 12 May at +01:00 and so
  // already past at 09:00.
  const course = { type: 'PRN', time_slot: 'ANYTIME', rrule: 'FREQ=DAILY;UNTIL=20260511T235959Z' } as const;
  const dose = exampleDose({ ...course, id: 'given', events: [exampleDoseEvent()] });
  const today = exampleDose({ ...course, id: 'today', timestamp: '2026-05-12T00:00:00+01:00' });
  const { press } = open('TakenMedicationDetails', [dose], today);
  await press('Record again');
  // Today's dose is passed over as inactive, and the given one is opened instead.
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'MedicationDetails',
    params: { doseIds: ['given'] },
  });
  expect(screen.getByText('This medication is no longer planned')).toBeOnTheScreen();
});
