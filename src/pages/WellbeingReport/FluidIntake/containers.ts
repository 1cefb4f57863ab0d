/*
 * Holds the container sizes and translates between counts, volumes and words. Recorded events
 * carry a volume but no container, so the summary finds the container again by exact volume.
 */
import { i18n } from '@/i18n/i18n';
import { writeVolume } from '@/i18n/language/writeVolume';
import { inSentence } from '@/i18n/texts/inSentence';

/**
 * The order decides the order of the items and of the recorded volumes. The sizes must stay
 * distinct, or the reverse lookup by volume would return the first match for both. Changing a size
 * makes earlier records of the old volume read as a plain drink.
 */
const volumes = { sip: 20, cup: 230, glass: 250, can: 330, mug: 350, pint: 568 } as const;
export type Container = keyof typeof volumes;

const nameOf = (container: Container) => i18n.t(`wellbeing_report.fluid_intake_container.${container}`);

/**
 * A function, so that names and volumes are written in the language current at the call.
 */
export const getItems = () =>
  (Object.keys(volumes) as Container[]).map((key) => ({
    key,
    label: nameOf(key),
    description: `${i18n.t('global.approx')} ${writeVolume(volumes[key])}`,
  }));

/** A volume for every container that was counted. */
export const volumesOf = (counts: Partial<Record<Container, number>>): number[] =>
  (Object.keys(volumes) as Container[]).flatMap((key) => Array<number>(counts[key] ?? 0).fill(volumes[key]));

/**
 * The match is exact: 230 gives the cup, while 200 gives the general word for a drink.
 */
function drinkNameFromQuantity(volume: number): string {
  const container = (Object.keys(volumes) as Container[]).find((key) => volumes[key] === volume);
  return container ? nameOf(container) : i18n.t('wellbeing_report.fluid_intake.drink');
}

/**
 * "glass" becomes "glasses" and "sip" becomes "sips".
 */
const inPlural = (word: string) => word + (word.endsWith('s') ? 'es' : 's');

/** "2 cups", "2 tazas grandes". German has no rule for the plural: "2× Tasse". */
function counted(count: number, name: string): string {
  if (count === 1) return `1 ${name}`;
  if (i18n.language.startsWith('de')) return `${count}× ${name}`;
  // Each word takes the plural, which suits names where the adjective agrees with the noun.
  return `${count} ${name.split(' ').map(inPlural).join(' ')}`;
}

/** "1 sip, 2 cups and 1 glass". */
export function drinkSummaryFromEvents(events: readonly { consumed_volume_ml: number }[]): string {
  // Counted by name, not by volume, so 200 and 300 merge into two drinks. A Map keeps insertion
  // order, so names appear as they first occur in the events.
  const counts = new Map<string, number>();
  for (const { consumed_volume_ml } of events) {
    const name = inSentence(drinkNameFromQuantity(consumed_volume_ml));
    counts.set(name, (counts.get(name) ?? 0) + 1);
  }
  const parts = [...counts].map(([name, count]) => counted(count, name));
  // The last part is taken off to stand after "and"; a single part is returned alone, and no
  // events give an empty string.
  const last = parts.pop() ?? '';
  return parts.length ? `${parts.join(', ')} ${i18n.t('global.and')} ${last}` : last;
}
