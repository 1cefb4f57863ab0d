/*
 * Holds the two steps of the passcode in a stack of their own: entering it, which comes first and
 * so opens first, and having forgotten it. Later spreads win, so the passcode's options override
 * the general ones.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { ForgotPasscode } from '@/pages/Passcode/ForgotPasscode';
import { Passcode, screenOptions } from '@/pages/Passcode/Passcode';
import { PasscodeScreen } from '@/pages/Passcode/PasscodeScreen';
import { HeaderBackButton } from '@/ui/header/HeaderBackButton';
import { defaultNestedScreenOptions, defaultScreenOptions } from '@/ui/header/headerOptions';

const Stack = createNativeStackNavigator();

export default function PasscodeNavigationStack() {
  return (
    <Stack.Navigator screenOptions={defaultScreenOptions}>
      <Stack.Screen
        name={PasscodeScreen.ENTER_PASSCODE}
        component={Passcode}
        options={(props) => ({ ...defaultNestedScreenOptions(props), ...screenOptions })}
      />
      <Stack.Screen
        name={PasscodeScreen.FORGOT_PASSCODE}
        component={ForgotPasscode}
        options={({ navigation }) => ({
          ...defaultNestedScreenOptions({ navigation }),
          ...screenOptions,
          // popTo names its goal; a plain step back that finds nothing below would be passed on to
          // the outer stack.
          headerLeft: () => (
            <HeaderBackButton onPress={() => navigation.popTo(PasscodeScreen.ENTER_PASSCODE)} />
          ),
        })}
      />
    </Stack.Navigator>
  );
}
