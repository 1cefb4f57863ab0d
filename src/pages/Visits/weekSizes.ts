import { theme } from '@/ui/theme';

/* By themselves: the page keeps the week's room free before anything of the week is drawn. */
export const discSize = 38;
export const markSize = 5;
export const hoursHeight = 20;

/** Between the lines of a day. */
export const dayGap = theme.space.xxxs;

const weekHeight = 2 * (theme.space.xxs + dayGap) + theme.lineHeights.small + discSize + markSize;
export const summaryHeight = hoursHeight + weekHeight + theme.space.xxs;
