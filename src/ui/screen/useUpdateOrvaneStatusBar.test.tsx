/*
 * Walks a real native stack through four screens inside the provider and records which setting the
 * provider holds after each step. The screens set theirs through the hook, and a component outside
 * the navigation container reads the result from the context.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useContext, useEffect } from 'react';
import { StatusBarConfigs, type StatusBarConfig } from '@/ui/theme';
import { OrvaneStatusBarContext } from './OrvaneStatusBarContext';
import { OrvaneStatusBarProvider } from './OrvaneStatusBarProvider';
import { useUpdateOrvaneStatusBar } from './useUpdateOrvaneStatusBar';

const { whiteOnBlue, black } = StatusBarConfigs;

function screenWith(config?: StatusBarConfig) {
  return function Screen() {
    const update = useUpdateOrvaneStatusBar();
    useEffect(() => update(config), [update]);
    return null;
  };
}

/**
 * `Home` and `Same` share one object: if the hook stored it uncopied, the late clean-up of `Home`
 * could clear what `Same` has just set.
 */
const screens = {
  Home: screenWith(whiteOnBlue),
  Same: screenWith(whiteOnBlue),
  Camera: screenWith(black),
  Plain: screenWith(),
};

it("holds each screen's own setting while that screen has the focus", () => {
  const Stack = createNativeStackNavigator();
  const navigation = createNavigationContainerRef<Record<string, undefined>>();
  let shown: StatusBarConfig | undefined;
  function Bar() {
    const { value } = useContext(OrvaneStatusBarContext);
    // Without a dependency list this runs after each render, so `shown` follows the context.
    useEffect(() => {
      shown = value;
    });
    return null;
  }
  render(
    <OrvaneStatusBarProvider>
      <Bar />
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          {Object.entries(screens).map(([name, screen]) => (
            <Stack.Screen key={name} name={name} component={screen} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </OrvaneStatusBarProvider>,
  );
  const seen = [shown];
  for (const name of ['Same', 'Camera', 'Plain'] as const) {
    act(() => navigation.navigate(name));
    seen.push(shown);
  }
  // `Camera` stayed mounted under `Plain`, so its own effect does not run again: black returns
  // through the hook's focus effect.
  act(() => navigation.goBack());
  // Compares by content, as the hook stores copies and not the objects of `StatusBarConfigs`.
  expect([...seen, shown]).toEqual([whiteOnBlue, whiteOnBlue, black, undefined, black]);
});
