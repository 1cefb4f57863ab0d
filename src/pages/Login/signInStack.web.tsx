/*
 * Builds a stack navigator from plain views, with the routing state left to StackRouter. All
 * routes in the stack are rendered, and only the one at the current index is visible.
 */
import {
  createNavigatorFactory,
  StackRouter,
  useNavigationBuilder,
  type DefaultNavigatorOptions,
  type EventMapBase,
  type ParamListBase,
  type StackNavigationState,
} from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

type Props = DefaultNavigatorOptions<
  ParamListBase,
  undefined,
  StackNavigationState<ParamListBase>,
  object,
  EventMapBase,
  unknown
>;

/** The phones' stack brings a header and its animations, more code than all of the sign-in. */
function SignInStack(props: Props) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props);
  return (
    <NavigationContent>
      {state.routes.map(({ key }, index) => (
        <View key={key} style={index === state.index ? styles.shown : styles.covered}>
          {descriptors[key]?.render()}
        </View>
      ))}
    </NavigationContent>
  );
}

export const createSignInStack = createNavigatorFactory(SignInStack);

/**
 * Covered screens are hidden, not unmounted, so their state is still there when the user comes
 * back to them.
 */
const styles = StyleSheet.create({ shown: { flex: 1 }, covered: { display: 'none' } });
