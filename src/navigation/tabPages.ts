/*
 * Wraps the pages in loader functions, so that importing this module does not itself run their
 * `require`. The paths are literals because Metro has to resolve them when bundling.
 */
import { lazyPage } from './lazyPage';

export const Visits = lazyPage(() => require('@/pages/Visits/Visits'));
export const ShiftsList = lazyPage(() => require('@/pages/Shifts/ShiftsList'));
export const CareRecipients = lazyPage(() => require('@/pages/CareRecipients/CareRecipients'));
export const LogPage = lazyPage(() => require('@/pages/CareLog/LogPage'));
export const CareCircleMemberLogPage = lazyPage(() => require('@/pages/CareLog/CareCircleMemberLogPage'));
export const Support = lazyPage(() => require('@/pages/CareCircle/Support'));
export const NotificationsScreen = lazyPage(() => require('@/pages/Notifications/NotificationsScreen'));
