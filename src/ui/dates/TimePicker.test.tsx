import { Commands } from '@react-native-picker/picker/js/RNCPickerNativeComponent';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { TimePicker } from './TimePicker';

const turn = (name: string, newIndex: number) =>
  fireEvent(screen.getByLabelText(name), 'change', { nativeEvent: { newIndex } });

test("turning an iPhone's wheels changes nothing that the phone was told of them, and loses no turn", () => {
  const onChange = jest.fn();
  const Page = () => {
    const [value, setValue] = useState({ hours: 9, minutes: 30, seconds: 0 });
    onChange.mockImplementation(setValue);
    return <TimePicker columns={['hours', 'minutes']} value={value} onChange={onChange} />;
  };
  render(<Page />);
  const told = () =>
    ['Hours', 'Minutes'].map((name) => {
      const { items, selectedIndex, style } = screen.getByLabelText(name).props;
      return { items, selectedIndex, style };
    });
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
  turn('Hours', 1);
  expect(command).not.toHaveBeenCalled();
  act(() => jest.runAllTimers());
  expect(command.mock.calls.map(([, hour]) => hour)).toEqual([2]);
  jest.useRealTimers();
});
