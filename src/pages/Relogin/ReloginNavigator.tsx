import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { AppPopups } from '@/modules/AppPopups/AppPopups';
import { LoginCodeInputPage } from '@/modules/SignIn/LoginCodeInputPage';
import { PhoneNumberDoesNotExist } from '@/modules/SignIn/PhoneNumberDoesNotExist';
import { PhoneNumberChanged } from './PhoneNumberChanged';
import { Relogin } from './Relogin';

const Stack = createNativeStackNavigator();

export default function ReloginNavigator() {
  return (
    <>
      <Stack.Navigator initialRouteName="Relogin" screenOptions={{ headerShown: false, animation: 'none' }}>
        <Stack.Screen name="Relogin" component={Relogin} />
        <Stack.Screen name="PhoneNumberChanged" component={PhoneNumberChanged} />
        <Stack.Screen name="LoginCodeInputPage" component={LoginCodeInputPage} />
        <Stack.Screen name="PhoneNumberDoesNotExist" component={PhoneNumberDoesNotExist} />
      </Stack.Navigator>
      <AppPopups />
    </>
  );
}
