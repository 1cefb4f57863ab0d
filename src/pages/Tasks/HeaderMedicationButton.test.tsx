/*
 * Renders the header button for one client and checks its label before and after the tasks of the
 * day arrive in the store.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createTestStore } from '../../../test/createTestStore';
import { exampleDose } from '../../../test/basics/exampleTasks';
import '@/i18n/i18n';
import { getToday } from '@/i18n/times/dates';
import { getResidentsListSuccess } from '@/state/careRecipients/careRecipientsActions';
import { getResidentTasksSuccess } from '@/state/tasks/tasksActions';
import { HeaderMedicationButton } from './HeaderMedicationButton';

test('only what the page behind it offers is counted, once the day is known', () => {
  const store = createTestStore();
  store.dispatch(getResidentsListSuccess([{ id: 'r1', timezone: 'Europe/London' }]));
  const today = getToday('Europe/London').toISO();
  // The id also serves as the id of the medication schedule, so the two doses belong to two
  // different medicines and could be counted as two.
  const asNeeded = (id: string, rrule: string) =>
    exampleDose({ id, type: 'PRN', medication_schedule_id: id, timestamp: today, rrule });
  // The second rule ended on 1 January 2020. That leaves one medicine to count, hence "(1)" below.
  const tasks = [
    asNeeded('paracetamol', 'FREQ=DAILY'),
    asNeeded('ended', 'FREQ=DAILY;UNTIL=20200101T000000Z'),
  ];
  render(
    <Provider store={store}>
      <HeaderMedicationButton careRecipientId="r1" />
    </Provider>,
  );
  // No tasks were loaded yet, so the label has no number rather than a zero.
  expect(screen.getByText('PRNs')).toBeTruthy();
  act(() => void store.dispatch(getResidentTasksSuccess(tasks, 'r1', today, today, today)));
  expect(screen.getByText('PRNs (1)')).toBeTruthy();
});
