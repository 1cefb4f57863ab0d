/*
 * Checks the two texts on a card that change by themselves, the day and the running duration. Fake
 * timers hold the clock at 18:30 (+01:00), so moving them on also moves the time the components
 * read.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import '@/i18n/i18n';
import { DurationCounter } from './DurationCounter';
import { LogCardTimestamp, useTimestampTexts } from './LogCardTimestamp';

const CardTime = () => <LogCardTimestamp texts={useTimestampTexts('2026-05-12T18:00:00+01:00')} />;

beforeEach(() => jest.useFakeTimers({ now: Date.parse('2026-05-12T18:30:00+01:00') }));
afterEach(() => jest.useRealTimers());

test('a card that lies open over midnight says "Yesterday" from then on', () => {
  render(<CardTime />);
  screen.getByText('Today');
  // Six hours after 18:30 it is 00:30 on the next day.
  act(() => jest.advanceTimersByTime(6 * 3_600_000));
  screen.getByText('Yesterday');
});

// From 17:25 the day before to 18:30 are 25 hours and 5 minutes, and the test adds a second.
// 17:31Z is 18:31 at +01:00, a minute ahead of the clock, so the count stays at zero.
test.each([
  ['25:05:01', '2026-05-11T17:25:00+01:00'],
  ['00:00:00', '2026-05-12T17:31:00Z'],
])('the clock of a visit shows %s', (text, since) => {
  render(
    <Text>
      <DurationCounter since={since} />
    </Text>,
  );
  act(() => jest.advanceTimersByTime(1000));
  screen.getByText(text);
});
