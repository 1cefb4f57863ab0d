import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { changeConnectionStatus } from '@/state/app/appActions';
import { isUserLoggedIn } from '@/state/user/userSelectors';
import { useChange } from '@/ui/timing/useChange';

const connectionOf = ({ isConnected, type }: NetInfoState) =>
  changeConnectionStatus({ status: isConnected, type });

/** Tells the store what the device says of its connection. */
export function ConnectivityChecker() {
  const dispatch = useDispatch();
  const device = useRef<NetInfoState>(undefined);

  useEffect(
    () =>
      NetInfo.addEventListener((state) => {
        const isNews = device.current?.isConnected !== state.isConnected;
        device.current = state;
        // A change of the type alone is not reported.
        if (isNews) dispatch(connectionOf(state));
      }),
    [dispatch],
  );

  const isSignedIn = useSelector(isUserLoggedIn);
  useChange(isSignedIn, () => {
    // A logout makes the store forget the connection.
    if (!isSignedIn && device.current) dispatch(connectionOf(device.current));
  });
  return null;
}
