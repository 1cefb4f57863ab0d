import { EventType } from '@/domain/eventTypes';
import { RecipientPermissionTemplate } from '@/domain/permissions';
import { PresenceVerificationMethod } from '@/domain/presenceVerification';
import { traceSelector } from '@/services/vendors/tracing';
import { finiteCoordinates } from '@/utils/distance';
import { getRecipientById } from '../careRecipients/careRecipientsSelectors';
import { isGranted } from '../permissions/permissionsSelectors';
import type { RootState } from '../rootState';
import { getCurrentVisitRecipient, getOngoingVisit } from './visitSelectors';

/** What the carer proves to be there for; names the event and the screens' parameter `verificationType`. */
export type VerificationType = typeof EventType.check_in | typeof EventType.check_out;

const { VISIT_WITH_GEO, VISIT_WITH_OTP, VISIT_WITH_QR } = RecipientPermissionTemplate;
const { GEO, OTP, QR, NONE } = PresenceVerificationMethod;

/** The secret of the device that shows codes in the home of the active visit's client. */
export const getOtpSecretForCurrentVisit = traceSelector(
  'getOtpSecretForCurrentVisit',
  (state: RootState) => {
    const device = getCurrentVisitRecipient(state)?.otp_device;
    return device?.id ? device.secret : undefined;
  },
);

export const doesVisitRequireGeoVerification = traceSelector(
  'doesVisitRequireGeoVerification',
  (state: RootState, careRecipientId: string) =>
    isGranted(state, VISIT_WITH_GEO, careRecipientId) &&
    !!finiteCoordinates(getRecipientById(state, careRecipientId)?.address?.coordinates),
);

const doesVisitRequireOTPVerification = (state: RootState, careRecipientId: string) =>
  !!getOtpSecretForCurrentVisit(state) && isGranted(state, VISIT_WITH_OTP, careRecipientId);

const doesVisitRequireQRVerification = (state: RootState, careRecipientId: string) =>
  isGranted(state, VISIT_WITH_QR, careRecipientId);

/** In the order of a check-in: the carer arrives. A check-out takes them the other way round. */
const methods = [
  { method: GEO, applies: doesVisitRequireGeoVerification },
  { method: OTP, applies: doesVisitRequireOTPVerification },
  { method: QR, applies: doesVisitRequireQRVerification },
];

/** How the carer has to prove being with the client, in order; "none" alone when there is no way to. */
export const getPresenceVerificationMethods = traceSelector(
  'getPresenceVerificationMethods',
  (state: RootState, careRecipientId: string, eventType: VerificationType): PresenceVerificationMethod[] => {
    const applying = methods
      .filter(({ applies }) => applies(state, careRecipientId))
      .map(({ method }) => method);
    if (!applying.length) return [NONE];
    return eventType === EventType.check_in ? applying : applying.reverse();
  },
);

export const isVerificationComplete = traceSelector(
  'isVerificationComplete',
  (state: RootState, eventType: VerificationType, method: PresenceVerificationMethod): boolean => {
    const visit = getOngoingVisit(state);
    const attempt = eventType === EventType.check_in ? visit?.checkIn : visit?.checkOut;
    return !!attempt?.completed_verification_steps.includes(method);
  },
);
