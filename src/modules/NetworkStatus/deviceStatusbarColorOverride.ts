import type { RootState } from '@/state/rootState';
import { StatusBarConfigs, type StatusBarConfig } from '@/ui/theme';

/** The system bar takes the colour of the network banner that stands below it. */
export function deviceStatusbarColorOverride({ networkState }: RootState): StatusBarConfig | undefined {
  if (networkState.networkStatus === 'offline') return StatusBarConfigs.black;
  if (networkState.networkStatus === 'trying to connect' || networkState.syncingEvents) {
    return StatusBarConfigs.yellow;
  }
  return undefined;
}
