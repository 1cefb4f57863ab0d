/*
 * Runs the hook in a real native stack with the popups mounted beside it, because the question
 * depends on the navigator's own beforeRemove event. Going back is tried twice from the same
 * screen: first plainly, then inside closeWithoutAsking.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import '@/i18n/i18n';
import { GenericPopup } from '@/modules/AppOverlays/GenericPopup';
import { navigationRef, NavigationService } from '@/navigation/navigationService';
import { closeWithoutAsking } from '@/services/phone/openForms';
import { PopupLayer } from '@/ui/popups/PopupLayer';
import { createTestStore } from '../../../test/createTestStore';
import { useConcernExit } from './useConcernExit';

const Stack = createNativeStackNavigator();

function HalfWritten() {
  const { openForms } = useConcernExit('edith', 'v1');
  // Stands for a form with unsent entries. One function that returns true is enough to make the
  // hook ask.
  openForms.add(() => true);
  return null;
}

test('whatever closes a concern asks first, unless the carer has just been asked', async () => {
  render(
    <Provider store={createTestStore()}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Home">{() => null}</Stack.Screen>
          <Stack.Screen name="Concerns" component={HalfWritten} />
        </Stack.Navigator>
      </NavigationContainer>
      <GenericPopup />
      <PopupLayer />
    </Provider>,
  );
  const shown = () => navigationRef.getCurrentRoute()?.name;
  await act(async () => void NavigationService.navigate('Concerns', { careRecipientId: 'edith' }));
  await act(async () => void NavigationService.goBack());
  // The screen is still there because the removal was prevented, and the warning shows that the
  // question was put.
  expect([shown(), !!screen.queryByText('Anything you have recorded will be lost')]).toEqual([
    'Concerns',
    true,
  ]);
  // The first question is still unanswered here, so it is the wrapper alone that lets this second
  // attempt through.
  await act(async () => closeWithoutAsking(() => void NavigationService.goBack()));
  expect(shown()).toBe('Home');
});
