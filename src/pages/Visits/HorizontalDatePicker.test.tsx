/*
 * Checks that the week strip reports a new week only for a scroll event with a real width.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import '@/i18n/i18n';
import { HorizontalDatePicker } from './HorizontalDatePicker';

afterEach(() => jest.useRealTimers());

test('a swipe shows another week; the page that covers the strip does not', () => {
  jest.useFakeTimers();
  // A Tuesday; three weeks earlier is 21 April, so the first page is the week of Monday 20 April.
  const today = DateTime.fromISO('2026-05-12');
  const range = { first: today.minus({ weeks: 3 }), last: today.plus({ weeks: 1 }) };
  const showWeek = jest.fn();
  render(
    <HorizontalDatePicker
      selectedDay={today}
      today={today}
      selectedWeek={today}
      selectable={range}
      enabled={range}
      onDateChange={jest.fn()}
      onWeekChange={showWeek}
    />,
  );
  const scroll = (width: number) => {
    const nativeEvent = { contentOffset: { x: 0, y: 0 }, layoutMeasurement: { width, height: 80 } };
    fireEvent.scroll(screen.getByTestId('horizontalCalendar'), { nativeEvent });
    // Runs out the short rest after which a scroll counts as settled.
    act(() => jest.runAllTimers());
  };
  // Offset 0 would mean the first week, but a width of 0 marks the event as one to ignore.
  scroll(0);
  expect(showWeek).not.toHaveBeenCalled();
  scroll(358);
  // The same offset with a real width does move the strip to its first page.
  expect(showWeek.mock.lastCall?.[0].toISODate()).toBe('2026-04-20');
});
