import { textSetting } from '@/services/envConfig';
import { callService } from '@/services/requests/http';
import { secureStorage } from '@/services/secrets/secureStorage';
import { msPerDay } from '@/utils/timeUnits';

/** In the order in which they are stored. */
const fields = ['latestNativeVersionUpdatedAt', 'latestNativeVersion', 'latestDeprecatedVersion'] as const;

/** Keeps what the maker has published of the newest versions; throws at the first field that is missing. */
export async function storeLatestVersions(): Promise<void> {
  const file = (await callService({ base: textSetting('LATEST_VERSION_URL'), path: '' })) as Record<
    string,
    unknown
  >;
  for (const field of fields) {
    if (file[field] == null) throw new Error(`The latest-version file has no ${field}`);
    await secureStorage.setItem(field, String(file[field]));
  }
}

function parse(version: string): number[] {
  const parts = /^(\d+)\.(\d+)\.(\d+)(?:[-+].*)?$/.exec(version);
  if (!parts) throw new Error(`No version: ${version}`);
  return parts.slice(1).map(Number);
}

/** Below 0 when the first version is the older one. */
export function compareVersions(one: string, other: string): number {
  const [first, second] = [parse(one), parse(other)];
  const differences = first.map((part, index) => part - (second[index] ?? 0));
  return differences.find((difference) => difference !== 0) ?? 0;
}

/** Whether the store has a newer version that the carer should hear of, going by what was last published. */
export async function findStoreUpdate(
  version: string,
  graceInDays: number,
): Promise<'required' | 'available' | undefined> {
  const [updatedAt, latest, deprecated] = await Promise.all(fields.map(secureStorage.getItem));
  if (!updatedAt || !latest || compareVersions(version, latest) >= 0) return undefined;
  if (deprecated && compareVersions(version, deprecated) <= 0) return 'required';
  const ageInDays = Math.abs(Date.now() - parseInt(updatedAt, 10)) / msPerDay;
  return ageInDays >= graceInDays ? 'available' : undefined;
}
