/*
 * The attempt action that the checks before a visit's start share.
 */
import type { ActionOf } from '../actionOf';

export type StartAttempt = ActionOf<'ATTEMPT_START_VISIT'>;
