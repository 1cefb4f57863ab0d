/*
 * Follows the keep-awake hook through one count: off before the start, on while the timer runs,
 * off once the minute is over.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import '@/i18n/i18n';
import { RespirationRateInput } from './RespirationRateInput';

const mockScreen = { staysOn: false };
/**
 * Jest lifts the mock above the imports and lets its factory use outside variables if their names
 * begin with "mock".
 */
const mockEffect = useEffect;
jest.mock('expo-keep-awake', () => ({
  useKeepAwake: () =>
    mockEffect(() => {
      // Mounting switches the flag on and unmounting switches it off, so it tells whether a
      // component with the hook is on the screen.
      mockScreen.staysOn = true;
      return () => void (mockScreen.staysOn = false);
    }, []),
}));

test('the screen stays on for the minute of the count, and no longer', () => {
  jest.useFakeTimers();
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  render(<RespirationRateInput onChange={() => undefined} />);
  wait(1000);
  expect(mockScreen.staysOn).toBe(false);
  fireEvent.press(screen.getByLabelText('Start the timer'));
  // One second short of the target; the two seconds after it pass the minute.
  wait(59_000);
  expect(mockScreen.staysOn).toBe(true);
  wait(2000);
  expect(mockScreen.staysOn).toBe(false);
  jest.useRealTimers();
});
