/*
 * Drives the counted drinks flow through its screens against a real store. It checks that a double
 * press records the drinks once and that a second round starts with empty counts.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openReportSection, press, pressText } from '../../../../test/openReportSection';
import MultipleFluidIntake from './MultipleFluidIntake';

test('what was counted is recorded once, and the next drinks begin empty', async () => {
  const store = openReportSection(MultipleFluidIntake);
  // Other kinds of observation have no consumed_volume_ml; the 'in' check narrows the type and
  // would show such an entry as false.
  const volumes = () =>
    store
      .getState()
      .visit.observations.map((drink) => 'consumed_volume_ml' in drink && drink.consumed_volume_ml);
  await pressText('Observed');
  await pressText('Caffeinated');
  // Rows follow the order of the container table: 0 is the sip, 1 the cup and 2 the glass.
  const pressPlus = (row: number) => act(async () => fireEvent.press(screen.getAllByLabelText('Plus')[row]!));
  await pressPlus(1);
  await pressPlus(1);
  await pressPlus(2);
  const add = screen.getByLabelText('Add drinks observations');
  // Two presses in one act reach the button before the screen settles, as a quick double tap
  // would. Recording twice would give six volumes, not three.
  await act(async () => {
    fireEvent.press(add);
    fireEvent.press(add);
  });
  expect(volumes()).toEqual([230, 230, 250]);
  expect(screen.getByText('2 cups and 1 glass')).toBeOnTheScreen();

  await press('Add another fluid observation');
  await pressText('Not observed');
  await pressText('Regular');
  // Nothing has been counted in this round, so a button that is enabled here would mean the
  // earlier counts were kept.
  expect(screen.getByLabelText('Add drinks observations')).toBeDisabled();
  await pressPlus(0);
  await press('Add drinks observations');
  expect(volumes()).toEqual([230, 230, 250, 20]);
  expect(screen.getByText('1 sip')).toBeOnTheScreen();
});
