/*
 * Checks when a list reports its end, by rerendering one mounted list and firing the events
 * FlatList would send. `setUp` starts with 20 idle rows and returns the mock with helpers that act
 * on that same list, so what was already told carries over from step to step.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ThemedText } from '@/ui/text/ThemedText';
import { ScrollableList } from './ScrollableList';

const rows = (count: number) => Array.from({ length: count }, (_, index) => `row ${index}`);
const visible = 800;

function setUp() {
  const onScrollEnd = jest.fn();
  const list = (count: number, loading: boolean) => (
    <ScrollableList
      testID="list"
      data={rows(count)}
      keyExtractor={(row) => row}
      renderItem={({ item }) => <ThemedText>{item}</ThemedText>}
      loading={loading}
      onScrollEnd={onScrollEnd}
    />
  );
  render(list(20, false));
  return {
    onScrollEnd,
    show: (count: number, loading: boolean) => screen.rerender(list(count, loading)),
    comeNear: () => fireEvent(screen.getByTestId('list'), 'endReached', { distanceFromEnd: 0 }),
    // At offset 0 in content three screens high, 2400 - 0 - 800 = 1600 remain below, more than 800
    // * 0.5 = 400, so the remembered row count is forgotten.
    scrollAway: () =>
      fireEvent.scroll(screen.getByTestId('list'), {
        nativeEvent: {
          contentOffset: { x: 0, y: 0 },
          contentSize: { width: 390, height: 3 * visible },
          layoutMeasurement: { width: 390, height: visible },
        },
      }),
  };
}

test('the end is told once, until the list has grown or somebody has scrolled away and back', () => {
  const { onScrollEnd, show, comeNear, scrollAway } = setUp();
  comeNear();
  comeNear();
  expect(onScrollEnd).toHaveBeenCalledTimes(1);

  // Loading starts and ends with 20 rows still there, the count already told, so the next
  // `comeNear` is ignored.
  show(20, true);
  show(20, false);
  comeNear();
  expect(onScrollEnd).toHaveBeenCalledTimes(1); // The page failed to load: no loop.

  scrollAway();
  comeNear();
  expect(onScrollEnd).toHaveBeenCalledTimes(2);

  show(40, false);
  comeNear();
  expect(onScrollEnd).toHaveBeenCalledTimes(3);
});

test('what falls into loading is told once when loading ends', () => {
  const { onScrollEnd, show, comeNear } = setUp();
  show(20, true);
  comeNear();
  comeNear();
  expect(onScrollEnd).not.toHaveBeenCalled();
  show(20, false);
  // A second idle render would tell the end again if the held-back mark were not cleared.
  show(20, false);
  expect(onScrollEnd).toHaveBeenCalledTimes(1);
});

test('an empty list says so only when it is not loading', () => {
  const { show, comeNear, onScrollEnd } = setUp();
  show(0, true);
  expect(screen.queryByText(/anything to display/)).toBeNull();
  show(0, false);
  comeNear();
  expect(screen.getByText(/anything to display/)).toBeTruthy();
  expect(onScrollEnd).not.toHaveBeenCalled();
});
