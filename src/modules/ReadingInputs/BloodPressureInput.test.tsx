/*
 * Checks how typed text becomes a systolic or diastolic value, first through the parser alone and
 * then through the two rendered fields. The second part passes the reported pair back as props, as
 * a parent would, and follows the carer from one field to the other.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import '@/i18n/i18n';
import { useState } from 'react';
import { BloodPressureInput, parseInput } from './BloodPressureInput';

test.each([
  ['120', '120'],
  [' 120/ ', '120'],
  ['007', '7'],
  ['0', '0'],
  ...['', '/', '120/80', '12.5', '-5', '1 20'].map((text) => [text, undefined]),
])('reads "%s" as %s', (text, value) => {
  // Leading zeros go, but a lone 0 stays; what is no single whole number gives undefined.
  expect(parseInput(text!)).toBe(value);
});

test.each(['/', '.', ' '])('"120%s80" is both values', (separator) => {
  const reports: unknown[] = [];
  function Pressure() {
    const [[systolic, diastolic], setPressure] = useState<[string?, string?]>([]);
    return (
      <BloodPressureInput
        systolic={systolic}
        diastolic={diastolic}
        onChange={(pressure) => {
          reports.push(pressure);
          setPressure(pressure);
        }}
      />
    );
  }
  render(<Pressure />);
  // The separator ends the systolic value: 120 must stay in the field and be reported once,
  // without it.
  fireEvent.changeText(screen.getByTestId('systolic-rate'), `120${separator}`);
  expect(screen.getByTestId('systolic-rate').props.value).toBe('120');
  fireEvent.changeText(screen.getByTestId('diastolic-rate'), '80');
  expect(reports).toEqual([
    ['120', undefined],
    ['120', '80'],
  ]);
});
