/*
 * Checks with a real navigator and store that a page with unsaved ticks holds the carer back once,
 * and lets go when the closing was agreed elsewhere. The page is opened, left by a plain back
 * press, which must raise the popup, and then left through `closeWithoutAsking`.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import '@/i18n/i18n';
import { navigationRef, NavigationService } from '@/navigation/navigationService';
import { closeWithoutAsking } from '@/services/phone/openForms';
import { createTestStore } from '../../../test/createTestStore';
import { useUnsavedTicks } from './useUnsavedTicks';

const Stack = createNativeStackNavigator();

/**
 * Stands in for a page whose ticks are unsaved for as long as it is mounted.
 */
function HalfTicked() {
  useUnsavedTicks(true);
  return null;
}

test('whoever has just agreed to lose the ticks is not asked again', async () => {
  const store = createTestStore();
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Home">{() => null}</Stack.Screen>
          <Stack.Screen name="SearchPage" component={HalfTicked} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  const shown = () => navigationRef.getCurrentRoute()?.name;
  await act(async () => void NavigationService.navigate('SearchPage'));
  await act(async () => void NavigationService.goBack());
  // The page still shows and the question is up: the back action was held, not carried out.
  expect([shown(), store.getState().popup.displayGenericPopup]).toEqual(['SearchPage', true]);
  // The popup of the first attempt is left unanswered, so only this second attempt can bring Home
  // back.
  await act(async () => closeWithoutAsking(() => void NavigationService.goBack()));
  expect(shown()).toBe('Home');
});
