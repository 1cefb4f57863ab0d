/** How good the connection is, as the monitor judges it. */
export enum NetworkStateValues {
  Online = 'online',
  Offline = 'offline',
  TryingToConnect = 'trying to connect',
}
