/*
 * Fills in the form for an unplanned task, then takes the chosen task out of the care plan while
 * the form is still open.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { getCarePlanSuccess } from '@/state/carePlan/carePlanActions';
import { openReportSection, press } from '../../../test/openReportSection';
import RecordUnplannedTask from './RecordUnplannedTask';

test('a task that the office takes from the plan after it was chosen is said to be no longer planned', async () => {
  const store = openReportSection(RecordUnplannedTask);
  // Each call replaces the whole plan in the store; a call without arguments leaves it empty.
  const plan = (...schedules: string[]) =>
    act(() => {
      const task_schedules = schedules.map((text) => ({ id: text, code: { text } }));
      store.dispatch(getCarePlanSuccess({ careRecipientId: 'edith', carePlan: { task_schedules } as never }));
    });
  plan('Ironing');
  await press('Choose task');
  await press('Ironing');
  fireEvent.changeText(screen.getByLabelText('Notes'), 'Two shirts.');
  expect(screen.getByLabelText('Submit')).toBeEnabled();
  // The note is still there, so the missing task alone is what disables the button.
  plan();
  expect(screen.getByText('This task is no longer planned.')).toBeOnTheScreen();
  expect(screen.getByLabelText('Submit')).toBeDisabled();
});
