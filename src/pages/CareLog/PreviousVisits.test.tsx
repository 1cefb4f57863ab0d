/*
 * Feeds pages of reports into a real store and reads the count in the page's header. The first
 * page ends with a report of today, so more of today may follow and only the number shown is
 * given. The second reaches an older day, and the count becomes that of today.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createTestStore } from '../../../test/createTestStore';
import '@/i18n/i18n';
import { readCareLogItems } from '@/domain/careLog';
import { getCareLogSuccess } from '@/state/careLog/careLogActions';
import PreviousVisits from './PreviousVisits';

test('only a page that goes back to yesterday tells how many reports are of today', () => {
  const store = createTestStore();
  render(
    <Provider store={store}>
      <NavigationContainer>
        <PreviousVisits days={undefined} />
      </NavigationContainer>
    </Provider>,
  );
  // Puts the reports of today before the older ones, as the page judges by the last item. The page
  // number in each id keeps the two pages from sharing ids.
  const arrive = (page: number, ofToday: number, older: number) => {
    const reports = Array.from({ length: ofToday + older }, (_, index) => ({
      id: `${page}-${index}`,
      timestamp: index < ofToday ? new Date().toISOString() : '2024-05-12T09:00:00Z',
    }));
    act(() => void store.dispatch(getCareLogSuccess(readCareLogItems(reports), page, {})));
  };
  arrive(1, 20, 0);
  expect(screen.getByText('Showing 20 updates')).toBeTruthy();
  // 20 of the first page and 3 of the second make the 23; the 17 older ones are not counted.
  arrive(2, 3, 17);
  expect(screen.getByText('23 updates today')).toBeTruthy();
});
