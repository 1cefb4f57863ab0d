/*
 * Runs the catheter form from the toilet section's opening to the store, checking which amounts
 * may be submitted and what volume is recorded.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { openReportSection, press, pressText } from '../../../../test/openReportSection';
import MultipleToiletNavigator from './MultipleToiletNavigator';

// 450 is above the 10 litres allowed, so the error shows and the button is disabled.
test('millilitres in the field for litres are not taken', async () => {
  const store = openReportSection(MultipleToiletNavigator);
  await pressText('Catheter');
  fireEvent.changeText(screen.getByTestId('catheter-litres'), '450');
  expect(screen.getByText('Please enter a value between 0-10')).toBeOnTheScreen();
  expect(screen.getByLabelText('Submit catheter observation')).toBeDisabled();

  // Emptying the field lifts the error. In millilitres the comma groups thousands: 1,450 is
  // recorded as 1450, not as 1.45.
  fireEvent.changeText(screen.getByTestId('catheter-litres'), '');
  fireEvent.changeText(screen.getByTestId('catheter-ml'), '1,450');
  await press('Submit catheter observation');
  await press('Submit note');
  expect(store.getState().visit.observations).toEqual([expect.objectContaining({ volume_ml: 1450 })]);
});

// A typed 0 enables the button, which an untouched form does not.
test('an empty bag is recorded, too; an empty field is not', async () => {
  const store = openReportSection(MultipleToiletNavigator);
  await pressText('Catheter');
  expect(screen.getByLabelText('Submit catheter observation')).toBeDisabled();
  fireEvent.changeText(screen.getByTestId('catheter-ml'), '0');
  await press('Submit catheter observation');
  await press('Submit note');
  expect(store.getState().visit.observations).toEqual([expect.objectContaining({ volume_ml: 0 })]);
});
