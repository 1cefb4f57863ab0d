import { lazyPage } from './lazyPage';

export const Visits = lazyPage(() => import('@/pages/Visits/Visits'));
export const ShiftsList = lazyPage(() => import('@/pages/Shifts/ShiftsList'));
export const CareRecipients = lazyPage(() => import('@/pages/CareRecipients/CareRecipients'));
export const LogPage = lazyPage(() => import('@/pages/CareLog/LogPage'));
export const CircleCareMemberLogPage = lazyPage(() => import('@/pages/CareLog/CircleCareMemberLogPage'));
export const Support = lazyPage(() => import('@/pages/CareCircle/Support'));
export const NotificationsScreen = lazyPage(() => import('@/pages/Notifications/NotificationsScreen'));
