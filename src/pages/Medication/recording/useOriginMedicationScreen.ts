/*
 * Gives a function that searches the navigation history when it is called, not when the form is
 * drawn, for one of two medication lists. If neither is there, it reports that and falls back to
 * today's medication of the given client.
 */
import { useNavigation } from '@react-navigation/native';
import type { Destination } from '@/navigation/routeParams';
import { MainStackScreen } from '@/navigation/routes';
import { captureException } from '@/services/vendors/errorReporting';

const origins: readonly string[] = [
  MainStackScreen.TODAYS_MEDICATION,
  MainStackScreen.VISIT_SINGLE_TASKS_LIST,
];

/** Where the carer came from to record a dose: the list to go back to. */
export function useOriginMedicationScreen(recipientId: string): () => Destination {
  const navigation = useNavigation();
  return () => {
    const routes = navigation.getState()?.routes ?? [];
    // If both lists are in the history, the one nearest the top wins.
    const origin = routes.filter(({ name }) => origins.includes(name)).at(-1);
    if (origin) return [origin.name, origin.params] as Destination;
    captureException(new Error("Couldn't find a medication page in the route history."), {
      previous_screens: routes.map(({ name }) => name),
    });
    return [MainStackScreen.TODAYS_MEDICATION, { recipientId }];
  };
}
