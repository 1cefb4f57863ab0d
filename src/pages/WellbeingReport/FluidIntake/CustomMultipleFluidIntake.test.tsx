/*
 * Runs through the drinks section as a user would, by tapping texts and going back, and then looks
 * at the store. It covers the search for a drink and what the form keeps or drops when a drink is
 * changed midway.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openReportSection, press, pressText } from '../../../../test/openReportSection';
import { navigationRef } from '@/navigation/navigationService';
import CustomMultipleFluidIntake from './CustomMultipleFluidIntake';

/**
 * One tap after the other, each awaited, since the next answer may only appear on the page that
 * the last one opens.
 */
const choose = async (...answers: string[]) => {
  for (const answer of answers) await pressText(answer);
};

test('a drink is found by a word that the keyboard completed', async () => {
  openReportSection(CustomMultipleFluidIntake);
  await choose('Observed', 'Oral');
  // The space at the end is the point: keyboards add one after a completed word.
  fireEvent.changeText(screen.getByPlaceholderText('Search for a drink...'), 'Lager ');
  expect(screen.getByText('Lager')).toBeOnTheScreen();
});

test('a drink that is given up or corrected leaves nothing of itself to the next', async () => {
  const store = openReportSection(CustomMultipleFluidIntake);
  // Each step back has its own act, so the navigation is settled before the next one.
  const goBack = async (steps: number) => {
    for (let step = 0; step < steps; step++) await act(async () => navigationRef.goBack());
  };
  // The wish for a note makes the cup lead to the note page; two steps back is the list of drinks.
  await choose('Observed', 'Oral', 'Water', 'Add notes', '1 cup');
  fireEvent.changeText(screen.getByTestId('the note text input'), 'Choked on it');
  await goBack(2);
  await choose('Coffee', '1 mug');
  await press('Add another fluid observation');
  await choose('Not observed', 'Oral', 'Water');
  // The second drink is water like the one given up before, yet its volume starts empty.
  expect(screen.getByTestId('fluid-custom-input').props.value).toBe('');
  // The size is corrected; another drink, and the first one after all.
  await choose('Add notes', '1 cup');
  fireEvent.changeText(screen.getByTestId('the note text input'), 'Left at the bedside');
  await goBack(2);
  await choose('Tea');
  await goBack(1);
  await choose('Water', '1 glass');
  // Tea was chosen in between but not finished, so the note written for water is there again.
  expect(screen.getByDisplayValue('Left at the bedside')).toBeOnTheScreen();
  await press('Submit note');
  // The coffee must not carry the note about choking. The second record has the corrected glass,
  // 250, and not the cup.
  expect(store.getState().visit.observations).toEqual([
    expect.not.objectContaining({ note: expect.anything() }),
    expect.objectContaining({ consumed_volume_ml: 250, note: 'Left at the bedside' }),
  ]);
  // Checked apart, because the negated matcher above says nothing about the volume.
  expect(store.getState().visit.observations[0]).toMatchObject({ consumed_volume_ml: 350 });
});
