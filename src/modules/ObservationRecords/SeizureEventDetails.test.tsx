/*
 * Checks how an ISO 8601 duration is worded in minutes and seconds.
 */
import { render, screen } from '@testing-library/react-native';
import '@/i18n/i18n';
import { SeizureEventDetails } from './SeizureEventDetails';

// Hours count as minutes, 60 + 5 = 65, and seconds above 59 carry over: 90 is 1 minute and 30
// seconds.
test.each([
  ['PT5M10S', '5 minutes and 10 seconds'],
  ['PT1H5M', '65 minutes and 0 seconds'],
  ['PT90S', '1 minutes and 30 seconds'],
])('a seizure of %s lasted %s', (duration, text) => {
  render(<SeizureEventDetails event={{ duration }} />);
  expect(screen.getByText(text)).toBeTruthy();
});

test('a length that nobody entered is not told as one', () => {
  render(<SeizureEventDetails event={{ duration: 'PT0S' }} />);
  expect(screen.queryByText(/seconds/)).toBeNull();
});
