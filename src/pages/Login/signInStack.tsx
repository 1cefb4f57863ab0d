export { createNativeStackNavigator as createSignInStack } from '@react-navigation/native-stack';
