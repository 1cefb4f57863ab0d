import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { HeaderBackButton } from '@/ui/header/HeaderBackButton';
import { Popup } from '@/ui/popups/Popup';
import { PopupLayer } from '@/ui/popups/PopupLayer';
import { Touchable } from './Touchable';

beforeAll(() => void jest.useFakeTimers());
beforeEach(() => jest.advanceTimersByTime(1000));
afterAll(() => void jest.useRealTimers());

const tap = (name: string, pageY = 100, timestamp?: number) =>
  fireEvent.press(screen.getByRole('button', { name }), { nativeEvent: { pageX: 100, pageY, timestamp } });
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test.each<[when: string, pause: number, y: number, presses: number, touchedAt?: [number?, number?]]>([
  ['at once in the same place', 150, 104, 0],
  ['at once, by an app that is busy meanwhile', 900, 104, 0, [5000, 5150]],
  ['after a pause', 300, 100, 1],
  ['at once, elsewhere', 150, 144, 1],
])(
  'a press on what another press has brought, %s',
  (_, pause, y, presses, touchedAt: [number?, number?] = []) => {
    const answer = jest.fn();
    function Page() {
      const [isAsked, setIsAsked] = useState(false);
      return isAsked ? (
        <Touchable key="question" aria-label="Answer" onPress={answer} />
      ) : (
        <Touchable key="page" aria-label="Ask" onPress={() => setIsAsked(true)} />
      );
    }
    render(<Page />);
    const [first, second] = touchedAt;
    tap('Ask', 100, first);
    wait(pause);
    tap('Answer', y, second);
    expect(answer).toHaveBeenCalledTimes(presses);
  },
);

test('one question after the other in the same popup: a double tap answers the first alone', () => {
  const answers: string[] = [];
  function Questions() {
    const [title, setTitle] = useState('First');
    const confirm = () => {
      answers.push(title);
      setTitle('Second');
    };
    return <Popup show title={title} confirmText="Yes" onConfirm={confirm} />;
  }
  render(
    <>
      <Questions />
      <PopupLayer />
    </>,
  );
  tap('Yes');
  tap('Yes');
  expect(answers).toEqual(['First']);
  wait(300);
  tap('Yes');
  expect(answers).toEqual(['First', 'Second']);
});

test('who taps fast on purpose is not held up: the same control again, or a step back on each screen', () => {
  const press = jest.fn();
  const back = jest.fn();
  const page = (name: string) => (
    <>
      <Touchable aria-label="Next month" onPress={press} />
      <HeaderBackButton key={name} onPress={back} />
    </>
  );
  render(page('visit'));
  tap('Next month');
  tap('Next month');
  expect(press).toHaveBeenCalledTimes(2);
  tap('Navigate back', 20);
  screen.rerender(page('client'));
  tap('Navigate back', 20);
  expect(back).toHaveBeenCalledTimes(2);
});
