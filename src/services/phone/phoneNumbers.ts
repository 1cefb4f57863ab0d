import { shareRun } from '@/utils/shareRun';

/**
 * Knows the numbers of every country, and weighs as much. What two pages import is loaded with the first screen, so
 * every page gets it from here.
 */
export const loadPhoneNumbers = shareRun(() => import('./parsePhoneNumber'));
