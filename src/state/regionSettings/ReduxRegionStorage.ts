/*
 * Connects the region settings of the request services to the Redux store. Reads use the state of
 * the moment and writes are dispatched, so no copy is held here that could grow stale.
 */
import type { Store } from 'redux';
import type { RegionStore } from '@/services/requests/region';
import type { RootState } from '../rootState';
import { regionSettingsSetRegionAction } from './regionSettingsActions';
import { regionSettingsFromState } from './regionSettingsSelectors';

/** Lets the region settings read and write the store. */
export class ReduxRegionStorage implements RegionStore {
  constructor(private readonly store: Store<RootState>) {}

  getLocale = () => regionSettingsFromState(this.store.getState());
  setLocale = (region: string) => {
    this.store.dispatch(regionSettingsSetRegionAction(region));
  };
}
