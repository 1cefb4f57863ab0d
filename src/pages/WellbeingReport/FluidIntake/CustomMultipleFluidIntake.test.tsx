import { act, fireEvent, screen } from '@testing-library/react-native';
import { openReportSection, press, pressText } from '../../../../test/openReportSection';
import { navigationRef } from '@/navigation/navigationService';
import CustomMultipleFluidIntake from './CustomMultipleFluidIntake';

test('a note that was written for one drink is not recorded unseen with the next', async () => {
  const store = openReportSection(CustomMultipleFluidIntake);
  const choose = async (...answers: string[]) => {
    for (const answer of answers) await pressText(answer);
  };
  await choose('Observed', 'Oral', 'Tea', 'Add notes', '1 cup');
  fireEvent.changeText(screen.getByTestId('the note text input'), 'Coughed.');
  for (let step = 0; step < 5; step++) await act(async () => navigationRef.goBack());

  await press('Add another fluid observation');
  await choose('Observed', 'Oral', 'Coffee');
  await press('Add volume');
  expect(screen.getByDisplayValue('Coughed.')).toBeOnTheScreen();

  await act(async () => navigationRef.goBack());
  await choose('Add notes', 'Add volume');
  expect(store.getState().visit.observations).toEqual([
    expect.objectContaining({ consumed_volume_ml: 230, fluid: 'caffeinated' }),
  ]);
  expect(store.getState().visit.observations[0]).not.toHaveProperty('note');
});
