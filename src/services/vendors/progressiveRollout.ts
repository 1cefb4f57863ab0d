import envConfig from '@/services/envConfig';
import { secureStorage } from '@/services/secrets/secureStorage';

interface Decision {
  isEnabled: boolean;
  /** The stage for which it was drawn. */
  rollout: number;
}

/** The percentage to enable now among the devices that the stages before have left out. */
export function getAdditionalRollout(stages = [100]): number {
  const [previous = 0, current] = stages.slice(-2);
  if (!current) return previous;
  if (current < previous) throw new Error('You must increase the rollout');
  return ((current - previous) / (100 - previous)) * 100;
}

const reads = new Map<string, Promise<string | null>>();

export function load(key: string): Promise<string | null> {
  const read = reads.get(key) ?? secureStorage.getItem(key);
  reads.set(key, read);
  return read;
}

/** Whether this device has the feature: drawn once for each stage, and kept for good once it is on. */
export async function progressiveRollout(featureName: string, stages = [100]): Promise<boolean> {
  if (envConfig.ENV !== 'prod') return true;
  const key = `ff-${featureName}`;
  const stored = await load(key);
  const rollout = stages.at(-1) ?? 100;
  const share = getAdditionalRollout(stages);
  if (stored) {
    const decision: Decision = JSON.parse(stored);
    if (decision.isEnabled || decision.rollout === rollout) return decision.isEnabled;
  }
  const decision: Decision = { isEnabled: Math.floor(Math.random() * 100) <= share, rollout };
  reads.delete(key);
  await secureStorage.setItem(key, JSON.stringify(decision));
  return decision.isEnabled;
}
