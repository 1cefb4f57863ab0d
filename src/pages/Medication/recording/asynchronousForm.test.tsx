/*
 * Checks that the first question leads on only when the form holds the answer. The real
 * OutcomePage is rendered in a real form and store, once working and once with a form that ignores
 * writes.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FormProvider, useForm } from 'react-hook-form';
import { Provider } from 'react-redux';
import '@/i18n/i18n';
import { NavigationService } from '@/navigation/navigationService';
import { createTestStore } from '../../../../test/createTestStore';
import { OutcomePage } from './OutcomePage';

jest.mock('@/services/vendors/useScreenView', () => ({ useScreenView: jest.fn() }));

const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
beforeEach(() => navigate.mockClear());
afterEach(() => jest.useRealTimers());

const store = createTestStore();

/**
 * The override has to follow the spread of `form` to win. `getValues` stays real, so the written
 * value never shows up and the setter keeps polling.
 */
function Question({ isStuck }: { isStuck: boolean }) {
  const form = useForm();
  return (
    <Provider store={store}>
      <FormProvider {...form} {...(isStuck && { setValue: () => undefined })}>
        <OutcomePage
          title="Was it given?"
          texts="outcome_selection"
          subject="medication"
          valueOf={(outcome) => outcome}
          eventOf={(words) => words}
        />
      </FormProvider>
    </Provider>
  );
}

const fullyTaken = () => screen.queryByLabelText('Medication fully taken');
/**
 * The async `act` lets the awaited field writes finish before the test goes on.
 */
const choose = () => act(async () => fireEvent.press(fullyTaken()!));

test('an answer leads on', async () => {
  render(<Question isStuck={false} />);
  await choose();
  expect(navigate).toHaveBeenCalledWith('FullyAdministeredNotes');
});

test('nobody goes on with an answer that the form does not hold', async () => {
  jest.useFakeTimers();
  render(<Question isStuck />);
  await choose();
  expect(fullyTaken()).toBeNull();
  // Just short of the limit of 10,000 ms there is no message yet; the next 200 ms bring the total
  // to 10,100 and pass it.
  await act(() => jest.advanceTimersByTimeAsync(9_900));
  expect(store.getState().snackbar).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(200));
  expect(store.getState().snackbar?.message).toMatch("Looks like we weren't able to record");
  expect(fullyTaken()).not.toBeNull();
  expect(navigate).not.toHaveBeenCalled();
});
