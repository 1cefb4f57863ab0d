import { EventType } from '@/domain/eventTypes';

/** Translation keys by what the position is for. */
export const geolocationTexts = {
  [EventType.check_in]: {
    heading: 'presence_verification.geolocation.check_in_to',
    submit: 'presence_verification.geolocation.check_in',
    outsideZone: 'presence_verification.geolocation.trigger_force_check_in_alert',
    permissionRequired: 'presence_verification.geolocation.permission_required_for_check_in',
    noPermission: 'presence_verification.geolocation.retry_location_fetch_check_in',
    force: 'presence_verification.geolocation.force_check_in',
  },
  [EventType.check_out]: {
    heading: 'presence_verification.geolocation.check_out_from',
    submit: 'presence_verification.geolocation.check_out',
    outsideZone: 'presence_verification.geolocation.trigger_force_check_out_alert',
    permissionRequired: 'presence_verification.geolocation.permission_required_for_check_out',
    noPermission: 'presence_verification.geolocation.retry_location_fetch_check_out',
    force: 'presence_verification.geolocation.force_check_out',
  },
} as const;
