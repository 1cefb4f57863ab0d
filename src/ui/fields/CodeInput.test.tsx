/*
 * Plays the texts a phone reports while a passcode is typed twice, with the field cleared after
 * each full entry.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useRef } from 'react';
import { CodeInput, type CodeInputHandle } from './CodeInput';

test('a new passcode does not confirm itself while the phone still shows the first entry', () => {
  const entries: string[] = [];
  function NewPasscode() {
    const input = useRef<CodeInputHandle>(null);
    const take = (entry: string) => {
      entries.push(entry);
      input.current?.clear();
    };
    return <CodeInput ref={input} secure length={4} onFilled={take} accessibilityLabel="New passcode" />;
  }
  render(<NewPasscode />);
  // Looked up anew at each use, so that it shows the latest render.
  const field = () => screen.getByLabelText('New passcode');
  // A fifth digit, typed in haste, is the first of the second entry.
  for (const shown of ['1', '12', '123', '1234', '12341', '12', '123', '1234'])
    fireEvent.changeText(field(), shown);
  // '12341' counts as '1' after the old entry; the shorter '12' then ends that comparison, so the
  // second '1234' counts as typed.
  expect(entries).toEqual(['1234', '1234']);
  // Again the old four digits are cut off: '123456' leaves '56', too short to report.
  for (const shown of ['12345', '123456']) fireEvent.changeText(field(), shown);
  expect([entries.length, field().props.value]).toEqual([2, '56']);
});
