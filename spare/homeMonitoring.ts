import { EventType } from '@/domain/eventTypes';

/** The steps of installing monitoring equipment in a home, in order. */
export const HardwareOnboardingEvents = [
  EventType.hardware_consultation_requested,
  EventType.hardware_consent_form_signed,
  EventType.hardware_referral_form_sent,
  EventType.hardware_equipment_ready,
  EventType.hardware_installation_appointment_booked,
  EventType.hardware_installation_complete,
  EventType.hardware_monitoring_live,
] as const satisfies readonly EventType[];
