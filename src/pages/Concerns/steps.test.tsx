/*
 * Mounts single steps of the concern form inside a real Form, beside buttons that stand in for the
 * rest of the steps, and checks what is submitted or shown. The tests that need a form go through
 * `open`, which returns the submit mock so that its last call can be compared after each hand-in.
 * The search for body sites depends on no values of the form, so its list is opened without one.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import type { ComponentType } from 'react';
import { useFormContext } from 'react-hook-form';
import { Button } from 'react-native';
import { Form, useSubmission } from '@/ui/fields/Form';
import { openReportSection, press, pressText } from '../../../test/openReportSection';
import { BodySiteList } from './BodySiteList';
import type { ConcernValues } from './concernForm';
import { DateOfAccident } from './DateOfAccident';
import { ConcernNote } from './plainSteps';
import { ConcernTypeSelection } from './sharedSteps';

function OtherSteps() {
  const { setValue } = useFormContext<ConcernValues>();
  const { submit } = useSubmission();
  const answer = (privacy: ConcernValues['privacy']) => () => {
    // Written straight into the form, so the note and the privacy are there without the steps that
    // ask for them.
    setValue('note', 'Ivy slipped.');
    setValue('privacy', privacy);
  };
  return (
    <>
      <Button title="Answer, for all to read" onPress={answer('public')} />
      <Button title="Answer, for the office alone" onPress={answer('private')} />
      <Button title="Hand in" onPress={() => void submit()} />
    </>
  );
}

function open(Step: ComponentType, initialValues: ConcernValues) {
  const submit = jest.fn().mockReturnValue(false);
  openReportSection(() => (
    <Form<ConcernValues> initialValues={initialValues} onSubmit={submit}>
      <Step />
      <OtherSteps />
    </Form>
  ));
  return submit;
}

test.each([
  ['private', 'for all to read'],
  ['public', 'for the office alone'],
] as const)(
  'only other questions drop the answers, and none makes public what is private: %s, answered %s',
  async (privacy, readers) => {
    const submit = open(ConcernTypeSelection, { privacy });
    await press('Accident');
    await pressText(`Answer, ${readers}`);
    // The first round presses the category that is chosen already, the second moves on to
    // Incident. The note has to survive both.
    for (const category of ['Accident', 'Incident']) {
      await press(category);
      await pressText('Hand in');
      expect(submit).toHaveBeenLastCalledWith(
        expect.objectContaining({ concern_category: category.toLowerCase(), note: 'Ivy slipped.' }),
      );
    }
    await press('Medication');
    await pressText('Hand in');
    // Both rows end up private: one began so and was answered public, the other the reverse. The
    // object is compared whole here, so a note left over from the accident would fail the test.
    expect(submit).toHaveBeenLastCalledWith({ privacy: 'private', concern_category: 'medication' });
  },
);

test.each([
  [undefined, /family members, and other care professionals will see this concern/],
  ['private', /Only admin users will see this concern/],
] as const)(
  'who is not asked whether the concern is private reads who will see it: %s',
  (privacy, readers) => {
    open(ConcernNote, { privacy });
    expect(screen.getByText(readers)).toBeOnTheScreen();
  },
);

test.each([
  [-1, false],
  [60, true],
])('an accident %i minutes from now: refused %s', (minutes, isRefused) => {
  // Counted from the clock at the time of the run: -1 lies one minute back and is accepted, 60
  // lies an hour ahead and is refused.
  const concern_timestamp = DateTime.local().plus({ minutes }).toISO();
  open(DateOfAccident, { concern_category: 'accident', concern_timestamp });
  expect(!!screen.queryByText('The date and time must be in the past.')).toBe(isRefused);
  // A button without an accessibilityState counts as enabled.
  expect(screen.getByTestId('Next').props.accessibilityState?.disabled ?? false).toBe(isRefused);
});

test.each([
  ['hand', ['LEFT_HAND', 'RIGHT_HAND', 'BACK_OF_LEFT_HAND', 'BACK_OF_RIGHT_HAND']],
  ['Nose ', ['NOSE']],
  ['face', ['view:face']],
  ['pelvis', ['view:front_pelvis', 'view:back_pelvis']],
])('whoever looks for "%s" finds a way to it', async (text, found) => {
  openReportSection(BodySiteList);
  await act(async () => fireEvent.changeText(screen.getByRole('searchbox'), text));
  const rows = screen.getAllByTestId(/^site-button-/).map(({ props }) => props.testID);
  // The Set folds repeated test IDs and keeps the order in which they first appear, so the order
  // of the results is tested too.
  expect([...new Set(rows)]).toEqual(found.map((id) => `site-button-${id}`));
});
