import { StackActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { NavigationService } from '@/navigation/navigationService';

type Navigation = Pick<NavigationProp<ParamListBase>, 'getParent' | 'dispatch'>;

/**
 * How a submitted form leaves: back to the screen where it is open, else the screen takes the form's place. So nobody
 * comes back to a form that has done its work, nor to the same list twice.
 */
export function navigateOrReplaceNestedStack(navigation: Navigation, name: string) {
  const isOpenAround = navigation
    .getParent()
    ?.getState()
    .routes.some((route) => route.name === name);
  if (isOpenAround) NavigationService.navigate(name);
  else navigation.dispatch(StackActions.popTo(name));
}
