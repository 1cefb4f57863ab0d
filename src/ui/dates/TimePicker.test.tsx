/*
 * Drives `TimePicker` through its iOS wheels by sending them native events, and watches both
 * `onChange` and the commands sent back to the native picker. Between them the cases cover a
 * parent that takes each new value and one that keeps its old value, and the actions and labels
 * that a screen reader uses.
 */
import { Commands } from '@react-native-picker/picker/js/RNCPickerNativeComponent';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import type { ReactTestInstance } from 'react-test-renderer';
import { i18n } from '@/i18n/i18n';
import german from '@/i18n/tables/wellbeing_report/de';
import { TimePicker } from './TimePicker';

/**
 * The label sits on an element around the native wheel; the wheel itself, its first child, holds
 * the props and takes the change event.
 */
const wheel = (name: string) => screen.getByLabelText(name).children[0] as ReactTestInstance;
const turn = (name: string, newIndex: number) =>
  fireEvent(wheel(name), 'change', { nativeEvent: { newIndex } });

// Takes the spies off `Commands`, so that no case inherits another's.
afterEach(() => jest.restoreAllMocks());

test("turning an iPhone's wheels changes nothing that the phone was told of them, and loses no turn", () => {
  const onChange = jest.fn();
  const Page = () => {
    const [value, setValue] = useState({ hours: 9, minutes: 30, seconds: 0 });
    // The mock both records the call and stores the value, so the page redraws with each turn as a
    // real parent would.
    onChange.mockImplementation(setValue);
    return <TimePicker columns={['hours', 'minutes']} value={value} onChange={onChange} />;
  };
  render(<Page />);
  const told = () =>
    ['Hours', 'Minutes'].map((name) => {
      const { items, selectedIndex, style } = wheel(name).props;
      return { items, selectedIndex, style };
    });
  // Taken before any turn, and compared below by identity: an equal but newly built `items` or
  // `style` would fail too.
  const before = told();
  expect(before.map(({ items, selectedIndex }) => items[selectedIndex].label)).toEqual(['09', '30']);

  turn('Hours', 14);
  turn('Minutes', 5);
  expect(onChange).toHaveBeenLastCalledWith({ hours: 14, minutes: 5, seconds: 0 });
  told().forEach((now, index) => {
    expect(now.items).toBe(before[index]!.items);
    expect(now.selectedIndex).toBe(before[index]!.selectedIndex);
    expect(now.style).toBe(before[index]!.style);
  });
});

test('a wheel at rest shows the time that was taken, when the one chosen does not exist', () => {
  jest.useFakeTimers();
  const command = jest.spyOn(Commands, 'setNativeSelectedIndex').mockReturnValue(undefined);
  render(
    <TimePicker columns={['hours']} value={{ hours: 2, minutes: 0, seconds: 0 }} onChange={jest.fn()} />,
  );
  // The parent ignores the change and stays at 2, so the wheel stands at 1 while the value does
  // not. The command that puts it back to 2 has to wait for the timers, not follow the turn at
  // once.
  turn('Hours', 1);
  expect(command).not.toHaveBeenCalled();
  act(() => jest.runAllTimers());
  expect(command.mock.calls.map(([, hour]) => hour)).toEqual([2]);
  jest.useRealTimers();
});

test('a screen reader hears in its own language which wheel it is on, and turns it', async () => {
  const onChange = jest.fn();
  jest.spyOn(Commands, 'setNativeSelectedIndex').mockReturnValue(undefined);
  const value = { hours: 0, minutes: 2, seconds: 0 };
  render(<TimePicker columns={['minutes', 'seconds']} value={value} onChange={onChange} />);
  const step = (name: string, actionName: string) =>
    fireEvent(screen.getByLabelText(name), 'accessibilityAction', { nativeEvent: { actionName } });
  expect(screen.getByLabelText('Minutes')).toHaveAccessibilityValue({ text: '02' });
  step('Minutes', 'increment');
  step('Seconds', 'decrement');
  // One call only: minutes go from 2 to 3, while seconds already stand at 0 and a step down
  // reports nothing. The hours, which have no wheel here, come through unchanged.
  expect(onChange.mock.calls).toEqual([[{ ...value, minutes: 3 }]]);

  i18n.addResourceBundle('de-DE', 'common', german);
  // The language changes while the picker is mounted, so the labels have to follow without a new
  // render call.
  await act(() => i18n.changeLanguage('de-DE'));
  expect(screen.getByLabelText('Sekunden')).toHaveAccessibilityValue({ text: '00' });
  await act(() => i18n.changeLanguage('en-GB'));
});
