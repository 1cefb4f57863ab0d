/*
 * Presses controls on a fake clock to check which presses count and which are taken for the second
 * half of a double tap. `read` draws a page and lets it stand for a second, `tap` presses at a
 * chosen height and `wait` moves the clock on. The last press is remembered outside the components
 * and so outlives each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactElement, useState } from 'react';
import { HeaderBackButton } from '@/ui/header/HeaderBackButton';
import { Popup } from '@/ui/popups/Popup';
import { PopupLayer } from '@/ui/popups/PopupLayer';
import { Touchable } from './Touchable';

beforeAll(() => void jest.useFakeTimers());
afterAll(() => void jest.useRealTimers());

/**
 * `pageX` never varies, so the distance is the difference in `pageY`; without a timestamp the
 * press takes the clock's time.
 */
const tap = (name: string, pageY = 100, timestamp?: number) =>
  fireEvent.press(screen.getByRole('button', { name }), { nativeEvent: { pageX: 100, pageY, timestamp } });
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const read = (page: ReactElement) => {
  render(page);
  wait(1000);
};

// 400 ms and 4 points away is stray, exactly 500 ms no longer is. The busy app answers after 900
// ms, but the touches lie 150 ms apart, and the smaller number decides.
test.each<[when: string, pause: number, y: number, presses: number, touchedAt?: [number?, number?]]>([
  ['at once in the same place', 400, 104, 0],
  ['at once, by an app that is busy meanwhile', 900, 104, 0, [1_000_000, 1_000_150]],
  ['after a pause', 500, 100, 1],
  ['at once, elsewhere', 150, 144, 1],
])(
  'a press on what another press has brought, %s',
  (_, pause, y, presses, touchedAt: [number?, number?] = []) => {
    const answer = jest.fn();
    function Page() {
      const [isAsked, setIsAsked] = useState(false);
      // Without the two keys React would keep one instance, and the second tap would count as the
      // same control again.
      return isAsked ? (
        <Touchable key="question" aria-label="Answer" onPress={answer} />
      ) : (
        <Touchable key="page" aria-label="Ask" onPress={() => setIsAsked(true)} />
      );
    }
    read(<Page />);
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
  read(
    <>
      <Questions />
      <PopupLayer />
    </>,
  );
  // Where no test before has pressed.
  tap('Yes', 300);
  tap('Yes', 300);
  expect(answers).toEqual(['First']);
  wait(500);
  tap('Yes', 300);
  expect(answers).toEqual(['First', 'Second']);
});

test('the pause begins when the question shows, however long it took to come', () => {
  const answer = jest.fn();
  function Page() {
    const [isAsked, setIsAsked] = useState(false);
    return isAsked ? (
      <Touchable key="question" aria-label="Answer" onPress={answer} />
    ) : (
      <Touchable key="page" aria-label="Ask" onPress={() => setTimeout(() => setIsAsked(true), 2000)} />
    );
  }
  read(<Page />);
  tap('Ask');
  // A wait of its own, as the question is drawn when `act` ends: 400 ms later it is still too new,
  // though the press on Ask is 2400 ms old.
  wait(2000);
  wait(400);
  tap('Answer');
  expect(answer).not.toHaveBeenCalled();
  wait(100);
  tap('Answer');
  expect(answer).toHaveBeenCalledTimes(1);
});

test('what hands something in takes no finger within a second, wherever the last press was; a key always counts', () => {
  const submit = jest.fn();
  // Not through `read`, whose second of waiting would use up the time that is tested.
  render(<Touchable isFinal aria-label="Submit" onPress={submit} />);
  wait(900);
  tap('Submit', 500);
  expect(submit).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button'), { nativeEvent: { detail: 0, pageX: 0, pageY: 0 } });
  expect(submit).toHaveBeenCalledTimes(1);
  wait(100);
  tap('Submit', 500);
  expect(submit).toHaveBeenCalledTimes(2);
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
  read(page('visit'));
  tap('Next month');
  tap('Next month');
  expect(press).toHaveBeenCalledTimes(2);
  tap('Navigate back', 20);
  // Another key mounts a new back button under the same finger, with no time passed.
  screen.rerender(page('client'));
  tap('Navigate back', 20);
  expect(back).toHaveBeenCalledTimes(2);
});
