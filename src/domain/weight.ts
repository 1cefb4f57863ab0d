export const WeightUnit = { kg: 'Kilograms', st: 'Stone' } as const;
export type WeightUnit = keyof typeof WeightUnit;

export const STONES_TO_KG_RATIO = 6.35;
const poundInStones = 1 / 14;

/** A weight as it is told: in kilograms, or in stones and pounds. */
export interface ToldWeight {
  unit: WeightUnit;
  /** Numbers as text, as they were typed. */
  kilograms?: string;
  stones?: string;
  pounds?: string;
}

/** Pounds alone are no weight. */
function inItsUnit({ unit, kilograms, stones, pounds }: ToldWeight): number | undefined {
  if (unit === 'kg') return kilograms === undefined ? undefined : Number(kilograms);
  if (stones === undefined) return undefined;
  // Nobody weighs to a hundredth of a stone.
  return pounds === undefined
    ? Number(stones)
    : Number((Number(stones) + Number(pounds) * poundInStones).toFixed(2));
}

/** To one decimal. */
export function toKilograms(weight: ToldWeight): number | undefined {
  const value = inItsUnit(weight);
  if (value === undefined) return undefined;
  return Math.round((weight.unit === 'kg' ? value : STONES_TO_KG_RATIO * value) * 10) / 10;
}
