import type { VisitValidationOptions } from '../visit/visitTypes';
import type { StartAttempt } from './startVisitTypes';

/** The same attempt once the carer has answered a question; what was answered before stays answered. */
export const skipping = (attempt: StartAttempt, answered: keyof VisitValidationOptions): StartAttempt => ({
  ...attempt,
  options: { ...attempt.options, [answered]: true },
});
