import { act, fireEvent, screen } from '@testing-library/react-native';
import { openReportSection, press, pressText } from '../../../../test/openReportSection';
import { navigationRef } from '@/navigation/navigationService';
import CustomMultipleFluidIntake from './CustomMultipleFluidIntake';

const choose = async (...answers: string[]) => {
  for (const answer of answers) await pressText(answer);
};

test('a drink is found by a word that the keyboard completed', async () => {
  openReportSection(CustomMultipleFluidIntake);
  await choose('Observed', 'Oral');
  fireEvent.changeText(screen.getByPlaceholderText('Search for a drink...'), 'Lager ');
  expect(screen.getByText('Lager')).toBeOnTheScreen();
});

test('a note that was written for one drink is not recorded unseen with the next', async () => {
  const store = openReportSection(CustomMultipleFluidIntake);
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
