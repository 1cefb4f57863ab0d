/*
 * Runs a real stack of two screens over a small store and records what the lower one draws while
 * the other covers it. Fake timers stand in for the pause, and each step runs in its own act, so
 * one draw can be told from two.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Provider, useSelector, useStore } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { LaterWhileCovered } from './LaterWhileCovered';

it('draws a covered screen after a pause, at once on the return, and tells it nothing once it is gone', () => {
  jest.useFakeTimers();
  // Every action adds one, whatever its type, so the state tells how many changes a draw has taken
  // in.
  const store = createStore((state: { count: number } = { count: 0 }) => ({ count: state.count + 1 }));
  const drawn: number[] = [];
  const told = jest.fn();
  function Count() {
    drawn.push(useSelector(({ count }: { count: number }) => count));
    const { subscribe } = useStore();
    useEffect(() => subscribe(told), [subscribe]);
    return null;
  }
  const Visit = () => null;
  const Stack = createNativeStackNavigator();
  const navigation = createNavigationContainerRef<Record<string, undefined>>();
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator
          screenLayout={({ route, children }) => (
            <LaterWhileCovered route={route.key}>{children}</LaterWhileCovered>
          )}
        >
          <Stack.Screen name="Home" component={Count} />
          <Stack.Screen name="Visit" component={Visit} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  /** What the steps lead the screen to draw, counted from before them. */
  const drawnBy = (...steps: (() => unknown)[]) => {
    // Counting from here makes the numbers relative: [1] is one draw that holds one change.
    const before = store.getState().count;
    drawn.length = 0;
    steps.forEach((step) => act(() => void step()));
    return drawn.map((count) => count - before);
  };
  const change = () => store.dispatch({ type: 'CHANGE' });

  expect(drawnBy(change)).toEqual([1]);
  act(() => navigation.navigate('Visit'));
  expect(drawnBy(change, change)).toEqual([]);
  // Two changes waited, yet one draw follows; it shows 0 because both were counted before this
  // step began.
  expect(drawnBy(() => jest.runOnlyPendingTimers())).toEqual([0]);
  expect(drawnBy(change, () => navigation.goBack())).toEqual([1]);
  act(() => navigation.navigate('Visit'));
  const recordAndReturn = () => {
    change();
    navigation.goBack();
    change();
  };
  // All three calls share one act: the change before the return and the one after it arrive in a
  // single draw, hence [2] and not [1, 2].
  expect(drawnBy(recordAndReturn)).toEqual([2]);
  expect(drawnBy(change)).toEqual([1]);

  act(() => navigation.navigate('Visit'));
  act(() => void change());
  // Forgets the earlier calls; the change just made still has its timer waiting.
  told.mockClear();
  // Home leaves the stack, so its listener unsubscribes, which must also clear that timer.
  act(() => navigation.reset({ routes: [{ name: 'Visit' }] }));
  act(() => jest.runOnlyPendingTimers());
  expect(told).not.toHaveBeenCalled();
});
