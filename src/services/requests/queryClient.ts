import NetInfo from '@react-native-community/netinfo';
import { onlineManager, QueryClient } from '@tanstack/react-query';

/** The one cache of what is read straight from a service, such as the agency's messages. */
export const queryClient = new QueryClient();

/** Requests of the cache wait while the device says that it is not connected. */
export function bindQueryClientToConnection() {
  onlineManager.setEventListener((setOnline) =>
    NetInfo.addEventListener((state) => setOnline(!!state.isConnected)),
  );
}
