/*
 * Tests the number forms by way of the vital signs section, from the choice of a kind to the
 * submit button and the stored record. The table tries values on and just beyond the limits: 46
 * passes as a temperature, 46.1 does not. Blood pressure adds a second field that may stay empty
 * but not unreadable. The last test follows a number and its note into one record.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { openReportSection, press, pressText } from '../../../test/openReportSection';
import VitalSignsRouter from './VitalSigns/VitalSignsRouter';

test.each([
  ['Body temperature', '46', undefined],
  ['Body temperature', '46.1', 'Please enter a value between 0-46'],
  ['Respiratory rate', '-4', 'Please check this number'],
  ['Heart rate', '200', undefined],
  ['Heart rate', '201', 'Please enter a value between 0-200'],
  ['Respiratory rate', '0', ' '],
])('%s: %s', async (kind, typed, error) => {
  openReportSection(VitalSignsRouter);
  await pressText(kind);
  fireEvent.changeText(screen.getByTestId('number-input'), typed);
  // The default normalizer trims text, and the error for a rate of 0 is a single space, so the
  // text is compared as it stands.
  if (error) expect(screen.getByText(error, { normalizer: (text) => text })).toBeTruthy();
  expect(screen.getByLabelText('Submit observation').props.accessibilityState.disabled).toBe(!!error);
});

test('a lower pressure that can not be read is not left out, also once its field is left', async () => {
  openReportSection(VitalSignsRouter);
  await pressText('Blood pressure');
  // A function, because the button has to be looked up again after each change.
  const isDisabled = () => screen.getByLabelText('Submit observation').props.accessibilityState.disabled;
  fireEvent.changeText(screen.getByTestId('systolic-rate'), '120');
  // The upper pressure alone is enough to submit.
  expect(isDisabled()).toBe(false);
  fireEvent.changeText(screen.getByTestId('diastolic-rate'), '8*0');
  // Leaving the field must keep "8*0" and its error in view; were the text dropped, the field
  // would count as empty and the reading could be submitted without it.
  fireEvent(screen.getByTestId('diastolic-rate'), 'blur');
  expect(screen.getByTestId('diastolic-rate').props.value).toBe('8*0');
  expect(screen.getByText('Please check this number')).toBeOnTheScreen();
  expect(isDisabled()).toBe(true);
  fireEvent.changeText(screen.getByTestId('diastolic-rate'), '80');
  expect(isDisabled()).toBe(false);
});

test('the note is recorded with the number', async () => {
  const store = openReportSection(VitalSignsRouter);
  await pressText('Respiratory rate');
  fireEvent.changeText(screen.getByTestId('number-input'), '18');
  await press('Submit observation');
  fireEvent.changeText(screen.getByTestId('the note text input'), 'Asleep');
  await press('Submit note');
  // The typed "18" is stored as a number.
  expect(store.getState().visit.observations).toMatchObject([{ breaths_per_minute: 18, note: 'Asleep' }]);
});
