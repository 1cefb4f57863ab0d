/*
 * Checks that leaving a typed health note with "Back" raises a popup, and that confirming it
 * records the note.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openReportSection, press } from '../../../test/openReportSection';
import PhysicalHealthRouter from './PhysicalHealth/PhysicalHealthRouter';

test('a note about the health is not lost by one press of "Back"', async () => {
  const store = openReportSection(PhysicalHealthRouter);
  fireEvent.changeText(screen.getByTestId('the note text input'), 'She fell.');
  await press('Navigate back');
  // The handler is taken from the store and called with dispatch, in place of pressing a button.
  await act(async () => store.getState().popup.onConfirm(store.dispatch));
  expect(store.getState().visit.observations).toEqual([expect.objectContaining({ note: 'She fell.' })]);
});
