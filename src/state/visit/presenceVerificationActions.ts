/*
 * Wraps the proof from one method into the options of a check-in or check-out attempt, so that a
 * screen needn't know which action to dispatch.
 */
import { EventType } from '@/domain/eventTypes';
import type { PresenceVerificationMethod } from '@/domain/presenceVerification';
import type { VerificationType } from './presenceVerificationSelectors';
import { attemptCheckIn, attemptCheckOut } from './visitActions';
import type { PresenceVerification } from './visitTypes';

export type ProvingMethod = Exclude<PresenceVerificationMethod, 'none'>;
/**
 * With null and undefined taken out, an attempt can't be built without its proof.
 */
export type Proof<Method extends ProvingMethod> = NonNullable<PresenceVerification[Method]>;

/** Goes on with a check-in or check-out, with what one method of proving presence has given. */
export function attemptWithProof<Method extends ProvingMethod>(
  verificationType: VerificationType,
  visitId: string,
  method: Method,
  proof: Proof<Method>,
) {
  const attempt = verificationType === EventType.check_in ? attemptCheckIn : attemptCheckOut;
  // The method serves twice: as the one entry in the list of methods, and as the key under which
  // its proof lies.
  const presence_verification = { presence_verification_method: [method], [method]: proof };
  return attempt({ presence_verification }, visitId);
}
