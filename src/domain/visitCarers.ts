import type { ScheduledVisit } from './scheduledVisits';

/** Two or more carers share the work. A carer with an involvement of another kind makes it an ordinary visit. */
export const isDoubleUpVisit = ({ caregivers = [] }: ScheduledVisit): boolean =>
  caregivers.length > 1 && !caregivers.some(({ interaction_type }) => interaction_type);

/** Whether the carer is with the client for something else than the care of the visit. */
export const isInteractionCarer = ({ caregivers = [] }: ScheduledVisit, userId: string): boolean =>
  caregivers.some(({ user, interaction_type }) => !!interaction_type && user?.id === userId);

/** Two or more carers do the work, whoever else is with the client. */
export const isPairedVisit = ({ caregivers = [] }: ScheduledVisit): boolean =>
  caregivers.filter(({ interaction_type }) => !interaction_type).length > 1;
