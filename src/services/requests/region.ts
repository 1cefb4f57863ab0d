import envConfig, { type EnvKey } from '@/services/envConfig';
import type { ValueOf } from '@/utils/ValueOf';

export const Region = { GB: 'GB', DE: 'DE' } as const;
export type Region = ValueOf<typeof Region>;

export const defaultRegion = Region.GB;

/** Named as the store of the locale, so that both settings are bound alike. */
export interface RegionStore {
  getLocale(): string;
  setLocale(region: string): void;
}

class RegionSettings {
  readonly availableRegions: ReadonlySet<string> = new Set(Object.values(Region));
  private store?: RegionStore;

  /** Until somebody has chosen a region, the first one counts that has services. */
  setStore(store: RegionStore, ...likely: (string | null | undefined)[]) {
    this.store = store;
    const isAvailable = (region?: string | null) => !!region && this.availableRegions.has(region);
    if (!store.getLocale()) store.setLocale(likely.find(isAvailable) ?? defaultRegion);
  }

  getRegion(): Region {
    const region = this.store?.getLocale();
    return region && this.availableRegions.has(region) ? (region as Region) : defaultRegion;
  }
}

export const settings = new RegionSettings();

/** The value of a setting for a region; without one that in which the carer's agency works. */
export function getRegionSpecificConfig(key: EnvKey, region = settings.getRegion()): string {
  const regional = region === Region.GB ? undefined : envConfig[`${key}_${region}` as EnvKey];
  return String(regional || envConfig[key] || '');
}
