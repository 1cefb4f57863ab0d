import { theme } from '@/ui/theme';

/* By themselves: the page keeps the week's room free before anything of the week is drawn. */
export const discSize = 38;
export const markSize = 5;
export const hoursHeight = 20;

const weekHeight = 4 * theme.space.xxs + theme.lineHeights.small + discSize + markSize;
export const summaryHeight = hoursHeight + weekHeight + theme.space.xs;
