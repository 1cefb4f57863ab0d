/*
 * Checks that a form inside `VisitOnScreen` closes together with its visit. `open` starts a visit
 * and renders the form over a test store; each test then changes the active visit through that
 * store and looks at the navigation, the popup and the field.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useFormContext } from 'react-hook-form';
import { Button, TextInput } from 'react-native';
import { Provider } from 'react-redux';
import '@/i18n/i18n';
import { useAsk } from '@/modules/Questions/useAsk';
import { NavigationService } from '@/navigation/navigationService';
import { recordNews2VitalSigns, startVisit, visitCompleted } from '@/state/visit/visitActions';
import { getOngoingVisit } from '@/state/visit/visitSelectors';
import { Form } from '@/ui/fields/Form';
import { createTestStore } from '../../../test/createTestStore';
import { VisitOnScreen } from './VisitOnScreen';

/**
 * The mocked method only records its calls, so no navigator has to be mounted.
 */
const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
// Clears the recorded calls but keeps the mocked result. The tests compare the whole list of
// calls, so one left over would fail the next test.
beforeEach(() => navigate.mockClear());

/**
 * Has to stand inside `Form`, whose context `setValue` comes from. The button puts a question into
 * the store as a popup.
 */
function NoteField() {
  const { setValue } = useFormContext();
  const ask = useAsk();
  return (
    <>
      <TextInput testID="note" onChangeText={(text) => setValue('note', text)} />
      <Button title="Back" onPress={() => ask({ title: 'Have you finished writing your notes?' })} />
    </>
  );
}

/**
 * The visit has to start before the render, because `VisitOnScreen` throws without one.
 */
function open() {
  const store = createTestStore();
  store.dispatch(startVisit('edith', 'me', 'visit of Edith', null));
  store.dispatch(recordNews2VitalSigns({ heart_rate: 71 }));
  render(
    <Provider store={store}>
      <VisitOnScreen>
        <Form initialValues={{}} onSubmit={() => undefined}>
          <NoteField />
        </Form>
      </VisitOnScreen>
    </Provider>,
  );
  return store;
}

test('whoever goes on with another client leaves the form behind', () => {
  const store = open();
  fireEvent.changeText(screen.getByTestId('note'), 'Slept badly');
  act(() => {
    store.dispatch(startVisit('george', 'me', 'visit of George', null, getOngoingVisit(store.getState())));
  });
  // The client's page is opened only because the first visit is still found as started but
  // inactive; otherwise the way would lead home. Comparing the whole list also rules out a second
  // navigation.
  expect(navigate.mock.calls).toEqual([['VisitPage', { careRecipientId: 'george' }]]);
  expect(store.getState().snackbar?.message).toBeUndefined();
  expect(screen.queryByTestId('note')).toBeNull();
});

test('a visit that ends meanwhile leads home, takes its questions along, and raises no error', () => {
  const store = open();
  fireEvent.press(screen.getByText('Back'));
  // Without this check the popup could be closed at the end simply because it had never opened.
  expect(store.getState().popup.displayGenericPopup).toBe(true);
  // `void` withholds the result of the dispatch from `act`, which would take a thenable for
  // asynchronous work.
  act(() => void store.dispatch(visitCompleted('visit of Edith')));
  expect(navigate.mock.calls).toEqual([['Home']]);
  expect(store.getState().popup.displayGenericPopup).toBe(false);
  expect(screen.queryByTestId('note')).toBeNull();
});
