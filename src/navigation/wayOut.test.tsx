/*
 * Checks when leaving a screen with unsaved input raises a question, using a real navigator, store
 * and popups. `openNote` renders the app and types into a form; `go` and `press` then act as a
 * link and a finger would, and `page` tells where that led. The navigator uses
 * `returnToOpenScreens`, so a link to Start returns to the bottom screen and drops the ones above
 * it. The cases set links against the way back, and an ordinary form against a page that asks for
 * both.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { useController } from 'react-hook-form';
import { TextInput } from 'react-native';
import { Provider } from 'react-redux';
import '@/i18n/i18n';
import { GenericPopup } from '@/modules/AppOverlays/GenericPopup';
import { closeWithoutAsking } from '@/services/phone/openForms';
import { navigationRef, NavigationService } from './navigationService';
import { returnToOpenScreens } from './stackRouters';
import { Form } from '@/ui/fields/Form';
import { KitSlotsContext } from '@/ui/page/KitSlotsContext';
import { PopupLayer } from '@/ui/popups/PopupLayer';
import { createTestStore } from '../../test/createTestStore';
import { useAskBeforeLeaving } from '@/modules/Questions/useAskBeforeLeaving';
import { createLeaveQuestion } from '@/modules/Questions/leaveQuestion';
import { useAsk } from '@/modules/Questions/useAsk';

const Stack = createNativeStackNavigator();

/**
 * A form field that can raise a question of its own: typing exactly "Two tablets" asks "Given
 * already". This lets a test have two questions due at once.
 */
function Note() {
  const { field } = useController({ name: 'note' });
  const ask = useAsk();
  useEffect(() => {
    if (field.value === 'Two tablets') ask({ title: 'Given already' });
  }, [field.value, ask]);
  return <TextInput accessibilityLabel="Note" value={field.value} onChangeText={field.onChange} />;
}

/**
 * The note starts empty, so typed text makes the form differ from its initial values, while typing
 * an empty text leaves it unchanged.
 */
const NotePage = () => (
  <Form initialValues={{ note: '' }} onSubmit={() => true}>
    <Note />
  </Form>
);

async function openNote(text: string) {
  // One store serves the Provider and the leave question, so what the question puts into the state
  // reaches the popups rendered below.
  const store = createTestStore();
  render(
    <Provider store={store}>
      <KitSlotsContext value={{ askToLeave: createLeaveQuestion(store) }}>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator UNSTABLE_router={returnToOpenScreens}>
            <Stack.Screen name="Start">{() => null}</Stack.Screen>
            <Stack.Screen name="Note" component={NotePage} />
            <Stack.Screen name="Ticks" component={Ticks} />
            <Stack.Screen name="Message">{() => null}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
        <GenericPopup />
        <PopupLayer />
      </KitSlotsContext>
    </Provider>,
  );
  // Comes after `render`, since `navigationRef` is attached to a container only then.
  await go('Note');
  fireEvent.changeText(screen.getByLabelText('Note'), text);
}

/**
 * Asks whenever it is left, without any form, and so stands for pages that keep their input
 * elsewhere.
 */
function Ticks() {
  useAskBeforeLeaving(true);
  return null;
}

/**
 * The async `act` lets the navigation and the effects it causes settle before the next check. The
 * cast only satisfies the route types; the names are those of the test's stack.
 */
const go = (name: string) => act(async () => void NavigationService.navigate(name as 'Log'));
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));
const page = () => navigationRef.getCurrentRoute()?.name;

test('a link away from a half-written form asks first, also from a message above it; the way back is its own', async () => {
  await openNote('She fell');
  await go('Message');
  expect(page()).toBe('Message');
  // Start lies below both Message and Note, so going there would drop the half-written form
  // although it is not the screen in front.
  await go('Start');
  expect(page()).toBe('Message');
  await press('Stay');
  await go('Start');
  await press('Leave');
  expect(page()).toBe('Start');

  // The form opened anew is untouched, so the link leads away at once.
  await go('Note');
  await go('Start');
  expect(page()).toBe('Start');
  await go('Note');
  fireEvent.changeText(screen.getByLabelText('Note'), 'Tea');
  // Going back from a changed form raises no leave question here, in contrast to the link above.
  await act(async () => void NavigationService.goBack());
  expect(page()).toBe('Start');
});

test("a link's question waits for that of the form, and both go with it", async () => {
  await openNote('Two tablets');
  // The form's question is still open, so the link's question has to wait: it appears only after
  // Confirm.
  await go('Start');
  expect(screen.getByText('Given already')).toBeOnTheScreen();
  await press('Confirm');
  expect(screen.getByText('Leave without saving?')).toBeOnTheScreen();
  // Going back closes the form while the link's question is showing. The question must vanish too,
  // or its Leave button would act on a form that is gone.
  await act(async () => void NavigationService.goBack());
  expect(page()).toBe('Start');
  expect(screen.queryByRole('button', { name: 'Leave' })).toBeNull();
});

test('ticks are not given up by the way back either, unless the carer has just agreed to lose them', async () => {
  // The empty text keeps the form beneath unchanged, so the questions that follow come from Ticks
  // alone.
  await openNote('');
  await go('Ticks');
  const goBack = () => void NavigationService.goBack();
  await act(async () => goBack());
  await press('Stay');
  await act(async () => goBack());
  expect(page()).toBe('Ticks');
  await press('Leave');
  expect(page()).toBe('Note');

  await go('Ticks');
  // The same step back as before, now run inside `closeWithoutAsking`: Ticks closes with no button
  // pressed.
  await act(async () => closeWithoutAsking(goBack));
  expect(page()).toBe('Note');
});
