/*
 * Presses days in the rendered calendar and checks what `DatePickerFilter` hands to `onChange`,
 * for a range and for a single day. The date props stay fixed after a press, so each case shows
 * one step of the change.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { DatePickerFilter } from './DatePickerFilter';

const day = (text: string) => DateTime.fromISO(text);
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

// The range runs from 10 to 20 June: pressing 12 pulls the end back and keeps the begin, pressing
// 8 moves the begin and keeps the end at 20.
test.each([
  ['a later day moves the end', 12, '2026-06-10', '2026-06-12'],
  ['an earlier day moves the begin', 8, '2026-06-08', '2026-06-20'],
])('%s', (_, pressed, begin, end) => {
  const onChange = jest.fn();
  render(
    <DatePickerFilter
      beginFilterDate={day('2026-06-10')}
      endFilterDate={day('2026-06-20').endOf('day')}
      onChange={onChange}
    />,
  );
  press('Select dates');
  // The word boundary keeps 8 from matching 18 or 28 June.
  press(new RegExp(`\\b${pressed} June 2026`));
  expect(onChange.mock.calls).toEqual([[day(begin), day(end).endOf('day')]]);
});

test('the first day is a range of its own, and the calendar stays open for the next', () => {
  const today = DateTime.local().startOf('day');
  const onChange = jest.fn();
  render(<DatePickerFilter onChange={onChange} />);
  expect(screen.getByText('No date selected')).toBeTruthy();
  press('Select dates');
  press(new RegExp(`\\b${today.toFormat('d MMMM yyyy')}`));
  expect(onChange.mock.calls).toEqual([[today, today.endOf('day')]]);
  press('Okay');
  expect(screen.getByRole('button', { name: 'Select dates' })).toBeTruthy();
});

test('a single day closes the calendar and comes as its start', () => {
  const onChange = jest.fn();
  render(<DatePickerFilter allowSingleDate beginFilterDate={day('2026-06-10')} onChange={onChange} />);
  press('Select dates');
  press(/\b12 June 2026/);
  expect(onChange.mock.calls).toEqual([[day('2026-06-12')]]);
  // The 12th was never passed back as a prop, so the closed field still reads the 10th.
  expect(screen.getByText('10 Jun 26')).toBeTruthy();
});
