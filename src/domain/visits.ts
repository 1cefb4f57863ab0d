import type { ValueOf } from '@/utils/ValueOf';

export const VisitStatus = {
  SCHEDULED: 'SCHEDULED',
  IN_PROGRESS: 'IN_PROGRESS',
  COMPLETED: 'COMPLETED',
  NOT_STARTED: 'NOT_STARTED',
  CANCELLED: 'CANCELLED',
  DELETED: 'DELETED',
} as const;
export type VisitStatus = ValueOf<typeof VisitStatus>;

/** How far a submitted report has come. */
export enum Progress {
  IN_PROGRESS,
  COMPLETED,
  CANCELLED,
}

interface CaregiverOfVisit {
  user?: { id?: string } | null;
  actual_start_at?: string | null;
  actual_end_at?: string | null;
}

/** How far one carer has come with a visit, whatever the status of the visit as a whole. */
export const getVisitStatus = (
  visit: { caregivers?: readonly CaregiverOfVisit[] | null },
  userId: string,
): VisitStatus => {
  const caregivers = Array.isArray(visit.caregivers) ? visit.caregivers : [];
  const own = caregivers.find((caregiver) => caregiver?.user?.id === userId);
  if (!own?.actual_start_at) return VisitStatus.SCHEDULED;
  return own.actual_end_at ? VisitStatus.COMPLETED : VisitStatus.IN_PROGRESS;
};
