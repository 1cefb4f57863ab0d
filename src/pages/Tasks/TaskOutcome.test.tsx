/*
 * Checks which report a press in the task sheet leads to, under different rights, and what the
 * card then reads. The open function draws TaskOutcome with mocked reports and returns readers for
 * what they received. The mocks never change the task, so the sheet keeps its state from one press
 * to the next, and a second press tests the guard against recording twice.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { exampleTask } from '../../../test/basics/exampleTasks';
import { setTime } from '../../../test/basics/setTime';
import { createTestStore } from '../../../test/createTestStore';
import type { PlannedCareTask } from '@/domain/scheduledVisits';
import type { RegularTaskInstance } from '@/domain/taskInstances';
import '@/i18n/i18n';
import { CareTaskCard } from './CareTaskCard';
import { TaskOutcome, type TaskOutcomeSettings } from './TaskOutcome';

beforeEach(() => setTime('2026-05-12T07:45:00+01:00'));
afterEach(() => jest.useRealTimers());

/**
 * The outer fields are copied from the instance, so the sheet's title, note and time can't
 * disagree with the instance that decides the buttons.
 */
const planned = (fields: Partial<RegularTaskInstance>): PlannedCareTask => {
  const task_instance = exampleTask(fields);
  const { description, note, completed_at, task_definition_id } = task_instance;
  return { id: 'v1', type: 'care_task', task_instance, description, note, completed_at, task_definition_id };
};

/**
 * The last entry has outcomes for all tasks without the right for essential ones. TaskOutcome
 * offers outcomes there too, since either way is enough.
 */
const rights = {
  plain: { isEssentialTasksEnabled: false, isOutcomesForAllTasksEnabled: false },
  essential: { isEssentialTasksEnabled: true, isOutcomesForAllTasksEnabled: false },
  all: { isEssentialTasksEnabled: true, isOutcomesForAllTasksEnabled: true },
  onlyAll: { isEssentialTasksEnabled: false, isOutcomesForAllTasksEnabled: true },
};

/**
 * hasCounted is what both reports return: true uses up the one recording of the sheet, false
 * leaves it open. mayRecord is the answer given before anything is asked.
 */
function open(
  fields: Partial<RegularTaskInstance>,
  right: keyof typeof rights,
  hasCounted = true,
  mayRecord = true,
) {
  const reports = {
    mayRecord: () => mayRecord,
    reportTaskCompletion: jest.fn((..._: unknown[]) => hasCounted),
    reportTaskOutcome: jest.fn((..._: unknown[]) => hasCounted),
  };
  const settings: TaskOutcomeSettings = { ...reports, ...rights[right] };
  render(
    <Provider store={createTestStore()}>
      <TaskOutcome isPlanned task={planned(fields)} {...settings} />
    </Provider>,
  );
  return {
    // The second argument of each call is kept; the first is the task. An empty array therefore
    // also proves that the other kind of report was not used.
    completions: () => reports.reportTaskCompletion.mock.calls.map(([, isCompleted]) => isCompleted),
    outcomes: () => reports.reportTaskOutcome.mock.calls.map(([, report]) => report),
  };
}
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const choose = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));
const write = (text: string) => fireEvent.changeText(screen.getByTestId('outcome-note'), text);
const isDisabled = (name: string) =>
  !!screen.getByRole('button', { name }).props.accessibilityState?.disabled;

const done = { completed_at: '2026-05-12T07:40:00Z', outcome: 'completed' } as const;
const essential = { importance: 'essential' } as const;

// The last two columns are the expected completions and outcomes. A standard task under the
// essential right goes through reportTaskCompletion with true, an essential one through
// reportTaskOutcome; taking back sends false or a null outcome.
test.each([
  ['a standard task', {}, 'essential', 'Done', [true], []],
  ['an essential task', essential, 'essential', 'Done', [], [{ outcome: 'completed' }]],
  ['a completed standard task', done, 'essential', 'Mark task as incomplete', [false], []],
  [
    'a completed essential task',
    { ...done, ...essential },
    'essential',
    'Mark task as not recorded',
    [],
    [{ outcome: null }],
  ],
  ['any completed task', done, 'all', 'Mark task as not recorded', [], [{ outcome: null }]],
] as const)('%s (%j, rights: %s): "%s" counts once', (_, fields, right, button, completions, outcomes) => {
  // The button is still there after the first press because the task prop hasn't changed. The
  // second press must reach neither mock.
  const reported = open(fields, right);
  press(button);
  press(button);
  expect([reported.completions(), reported.outcomes()]).toEqual([completions, outcomes]);
});

test('before the check-in nothing is asked that the way to it would take', () => {
  const reported = open({}, 'all', true, false);
  press('Not Done');
  press('Done');
  expect(screen.queryByRole('radio')).toBeNull();
  expect(screen.queryByTestId('outcome-note')).toBeNull();
  expect(reported.outcomes()).toEqual([]);
});

// Follows two drafts side by side: "Not today" belongs to the refusal, "The tap is broken" to
// "Other". Going back and forth must lose neither, and the report carries just the note of the
// reason chosen last.
test('a task that was not done needs a reason, and "Other" a note of its own, which a second tap keeps', () => {
  const reported = open({}, 'all');
  press('Not Done');
  expect(isDisabled('Save')).toBe(true);
  choose('Client refused');
  write('Not today');
  choose('Other');
  expect(isDisabled('Save')).toBe(true);
  write('The tap is broken');
  choose('Other');
  // Each reason has its own.
  choose('Client refused');
  expect(screen.getByTestId('outcome-note').props.defaultValue).toBe('Not today');
  choose('Other');
  press('Save');
  const outcome = 'not_completed';
  expect(reported.outcomes()).toEqual([{ outcome, reason: 'other', note: 'The tap is broken' }]);
});

// Under the essential right alone hasNotes is false, so a reason is enough to save. Both presses
// arrive because the report returned false.
test('a press that did not count leaves everything as it is, to be tried again', () => {
  const reported = open(essential, 'essential', false);
  press('Not Done');
  choose('Not needed');
  expect(screen.queryByTestId('outcome-note')).toBeNull();
  press('Save');
  press('Save');
  expect(reported.outcomes()).toHaveLength(2);
});

// The card gets one flag only, so "plain" and "onlyAll" look the same to it: a recorded refusal
// must read "Not Done" even without the essential right.
test.each([
  ['plain', done, 'Completed'],
  ['essential', done, 'Done'],
  ['essential', { outcome: 'not_completed' }, 'Not Done'],
  ['onlyAll', { outcome: 'not_completed' }, 'Not Done'],
] as const)('with the rights "%s" the card of %j reads "%s"', (right, fields, text) => {
  const { isEssentialTasksEnabled } = rights[right];
  render(
    <CareTaskCard
      isRepeated={false}
      careTask={planned(fields)}
      isEssentialTasksEnabled={isEssentialTasksEnabled}
      onPress={() => undefined}
    />,
  );
  expect(screen.getByText(text)).toBeTruthy();
});
