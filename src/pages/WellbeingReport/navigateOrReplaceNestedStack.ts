import { StackActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { NavigationService } from '@/navigation/navigationService';

type Navigation = Pick<NavigationProp<ParamListBase>, 'getParent' | 'dispatch'>;

/**
 * How a submitted form leaves: back to the screen if the stack around the form's own holds it, else the screen takes the
 * form's place, so that nobody comes back to a form that has done its work.
 */
export function navigateOrReplaceNestedStack(navigation: Navigation, name: string) {
  const isOpenAround = navigation
    .getParent()
    ?.getState()
    .routes.some((route) => route.name === name);
  if (isOpenAround) NavigationService.navigate(name);
  else navigation.dispatch(StackActions.replace(name));
}
