/*
 * Drives a number field through typing, leaving the field and pressing its step buttons. A small
 * parent holds the value as a page would, and notes each report in a shared list, so the tests can
 * compare what is shown with what is handed on. `open` has to come first in each test, as it
 * empties that list and renders the field.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { i18n } from '@/i18n/i18n';
import { useState } from 'react';
import { NumberInput } from './NumberInput';

const reports: (string | undefined)[] = [];

/**
 * Feeds each report back as the next value; without that the steps would start from the same
 * number every time.
 */
function Temperature({ initial }: { initial?: string }) {
  const [value, setValue] = useState(initial);
  const change = (next?: string) => {
    reports.push(next);
    setValue(next);
  };
  return (
    <NumberInput
      value={value}
      onChange={change}
      unit="°C"
      increment="0.1"
      min={25}
      max={45}
      error="Too hot"
      accessibilityLabel="Temperature"
    />
  );
}

const open = (initial?: string) => {
  reports.length = 0;
  render(<Temperature initial={initial} />);
};
const field = () => screen.getByTestId('number-input');
const press = (label: string) => fireEvent.press(screen.getByLabelText(label));
const isDisabled = (label: string) => screen.getByLabelText(label).props.accessibilityState?.disabled;

test('reports what is typed at once, and shows that very number once the field is left', () => {
  open();
  // With neither a value nor a `start` there is nothing to step from, so both buttons are off.
  expect([isDisabled('decrease by 0.1°C'), isDisabled('increase by 0.1°C')]).toEqual([true, true]);
  fireEvent.changeText(field(), '36,55');
  expect([field().props.value, reports]).toEqual(['36,55', ['36.55']]);
  fireEvent(field(), 'blur');
  // The step has one decimal, but the reading keeps its two. Leaving the field changes only the
  // text and reports nothing more.
  expect([field().props.value, reports]).toEqual(['36.55', ['36.55']]);
  fireEvent.changeText(field(), '37');
  fireEvent(field(), 'blur');
  // Here the reading has fewer decimals than the step, so it is filled up to one.
  expect(field().props.value).toBe('37.0');
});

test('what is no number is no reading, and says so', () => {
  // 46 lies above the maximum of 45, yet it is still a reading, so the caller's error is shown.
  open('46');
  expect(screen.getByText('Too hot')).toBeTruthy();
  fireEvent.changeText(field(), '4x');
  // Unreadable text is reported as undefined, and the field's own message then takes the place of
  // the caller's.
  expect(reports).toEqual([undefined]);
  expect(screen.queryByText('Too hot')).toBeNull();
  expect(screen.getByText('Please check this number')).toBeTruthy();
  // A lone minus may be the start of a number, so it brings no complaint yet.
  fireEvent.changeText(field(), '-');
  expect(screen.queryByText('Please check this number')).toBeNull();
});

test('steps are exact, and end at the bounds', () => {
  open('39.5');
  for (let steps = 0; steps < 4; steps++) press('decrease by 0.1°C');
  expect(reports.at(-1)).toBe('39.1');
  // The bound is compared before the step, not after: 44.95 is below 45, so one more step is
  // allowed and lands on 45.05. Only then is the button off.
  fireEvent.changeText(field(), '44.95');
  press('increase by 0.1°C');
  expect(reports.at(-1)).toBe('45.05');
  expect([isDisabled('decrease by 0.1°C'), isDisabled('increase by 0.1°C')]).toEqual([false, true]);
});

test('in German a step shows a comma, and reports a point', async () => {
  await act(() => i18n.changeLanguage('de-DE'));
  open('36.9');
  press('increase by 0,1°C');
  press('increase by 0,1°C');
  // The report is '37' and not '37.0': a step hands on the plain decimal, and filling up decimals
  // is left to the field.
  expect([field().props.value, reports]).toEqual(['37,1', ['37', '37.1']]);
  fireEvent.changeText(field(), '37,15');
  expect([field().props.value, reports.at(-1)]).toEqual(['37,15', '37.15']);
  // The language belongs to the shared `i18n` and would otherwise stay German for whatever runs
  // next.
  await act(() => i18n.changeLanguage('en-GB'));
});
