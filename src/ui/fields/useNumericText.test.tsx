/*
 * Runs the hook inside a small owner that holds the value in state, so that each report comes back
 * as the next `value`. The helpers type, leave the field and set the owner's value inside `act`;
 * the tests then compare what the field shows with what the owner holds.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useState } from 'react';
import '@/i18n/i18n';
import { useNumericText } from './useNumericText';

function setUp(initial?: string) {
  const reports: (string | undefined)[] = [];
  const { result } = renderHook(() => {
    const [value, setValue] = useState(initial);
    const onChange = (next?: string) => {
      // Recorded apart from the state, so that repeated reports of an equal value can be counted
      // too.
      reports.push(next);
      setValue(next);
    };
    return { ...useNumericText({ value, onChange }), value, setValue };
  });
  // Each helper reads `result.current` when it is called, because a render replaces the object.
  return {
    reports,
    text: () => result.current.field.value,
    value: () => result.current.value,
    type: (text: string) => act(() => result.current.field.onChangeText(text)),
    leave: () => act(() => result.current.field.onBlur()),
    ownerSets: (value?: string) => act(() => result.current.setValue(value)),
  };
}

it('keeps the text as typed, reports every change at once, and shows the value when the field is left', () => {
  const field = setUp();
  for (const text of ['7', '7,', '7,0', '7,05']) {
    field.type(text);
    expect(field.text()).toBe(text);
  }
  // '7,' and '7,0' both mean 7, so the value stands still while the text grows.
  expect(field.reports).toEqual(['7', '7', '7', '7.05']);
  field.leave();
  expect(field.text()).toBe('7.05');

  field.type('7,0,5');
  expect([field.text(), field.value()]).toEqual(['7,0,5', undefined]);
  // It stays until somebody corrects it.
  field.leave();
  expect(field.text()).toBe('7,0,5');
  field.type('');
  field.type('7');
  expect([field.text(), field.value()]).toEqual(['7', '7']);
});

it('reports nothing when a field is only entered and left', () => {
  const field = setUp('36.6');
  field.leave();
  expect(field.reports).toEqual([]);
});

it('shows what the owner sets meanwhile, also when that is the value from before the typing', () => {
  const field = setUp();
  field.type('72,5');
  field.ownerSets('73.5');
  expect(field.text()).toBe('73.5');
  field.type('8');
  // The hook last saw the owner hold '8', so undefined counts as a new value and clears the text.
  field.ownerSets(undefined);
  expect(field.text()).toBe('');
});
