import type { ScheduledVisit } from './scheduledVisits';
import { getVisitStatus, VisitStatus } from './visits';

/** Two or more carers share the work. A carer with an involvement of another kind makes it an ordinary visit. */
export const isDoubleUpVisit = ({ caregivers = [] }: ScheduledVisit): boolean =>
  caregivers.length > 1 && !caregivers.some(({ interaction_type }) => interaction_type);

/**
 * What became of a planned visit for one carer. It was taken away when it was called off, given to somebody else, or is no
 * longer in the plan at all.
 */
export function whatBecameOf(
  visit: ScheduledVisit | undefined,
  userId: string,
): 'planned' | 'taken away' | 'finished' {
  if (!visit) return 'taken away';
  if (getVisitStatus(visit, userId) === VisitStatus.COMPLETED) return 'finished';
  const { status, caregivers = [] } = visit;
  const isCalledOff = status === VisitStatus.CANCELLED || status === VisitStatus.DELETED;
  const isHandedOver = caregivers.length > 0 && !caregivers.some(({ user }) => user?.id === userId);
  return isCalledOff || isHandedOver ? 'taken away' : 'planned';
}

/** Whether the carer is with the client for something else than the care of the visit. */
export const isInteractionCarer = ({ caregivers = [] }: ScheduledVisit, userId: string): boolean =>
  caregivers.some(({ user, interaction_type }) => !!interaction_type && user?.id === userId);

/** Two or more carers do the work, whoever else is with the client. */
export const isPairedVisit = ({ caregivers = [] }: ScheduledVisit): boolean =>
  caregivers.filter(({ interaction_type }) => !interaction_type).length > 1;
