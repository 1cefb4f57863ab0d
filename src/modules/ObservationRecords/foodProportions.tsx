/*
 * Offers the choices for how much of a meal was eaten, each with its percentage, the key of its
 * label and a ready drawing.
 */
import type { ReactElement } from 'react';
import type { TranslationKey } from '@/i18n/i18n';
import { circle, iconPaths } from '@/ui/drawings/iconPaths';
import { LineDrawing } from '@/ui/drawings/LineDrawing';
import { theme } from '@/ui/theme';

/**
 * Found in OPTIONS by its percentage. That record is partial, so a number without an entry, such
 * as 30, gives undefined.
 */
interface FoodProportion {
  /** How much of the meal was eaten, in percent. */
  value: number;
  label: TranslationKey;
  icon: ReactElement;
}

type Key = 'none' | 'less_than_half' | 'half' | 'more_than_half' | 'all';

/**
 * Runs while the module loads, so each icon is one element that is made once, with the theme's
 * size and colour of that moment.
 */
const proportion = (value: number, key: Key, path: string): FoodProportion => ({
  value,
  label: `wellbeing_report.food.proportion_consumed.${key}`,
  icon: <LineDrawing path={path} size={theme.iconSizes.lg} colour={theme.colors.darkGray} />,
});

/** Listed from nothing to all of it. */
export const OPTIONS: Readonly<Partial<Record<number, FoodProportion>>> = {
  0: proportion(0, 'none', `${circle(12, 12, 9)}M5.7 5.7l12.6 12.6`),
  25: proportion(25, 'less_than_half', 'M7.5 7.5a9 9 0 0 1 9 9h-9z'),
  50: proportion(50, 'half', 'M7.5 3a9 9 0 0 1 0 18z'),
  75: proportion(75, 'more_than_half', 'M12 12V3a9 9 0 1 1-9 9z'),
  100: proportion(100, 'all', iconPaths.DoseTaken),
};
