import { getFullname } from '@/domain/personNames';
import { i18n } from '@/i18n/i18n';
import { tellPlannedTimes } from '@/i18n/texts/visitTimes';
import { getRecipientById } from '../careRecipients/careRecipientsSelectors';
import type { RootState } from '../rootState';
import { getScheduledVisit } from '../visits/visitsSelectors';
import type { OngoingVisit, PlannedTimes } from './visitTypes';

type NamedVisit = Pick<OngoingVisit, 'careRecipientId' | 'planned'> & { visitId: string | null };

/** As the office has it now, or had it when the visit began. Nothing for a visit that was not planned. */
export const getPlannedTimes = (state: RootState, visit?: NamedVisit | null): PlannedTimes | undefined =>
  visit ? (getScheduledVisit(state, visit.visitId) ?? visit.planned) : undefined;

/** "Visit with Ivy Marlowe, 12:30-13:00". */
export function nameVisit(state: RootState, visit: NamedVisit): string {
  const careRecipientName = getFullname(getRecipientById(state, visit.careRecipientId));
  const planned = getPlannedTimes(state, visit);
  return [
    i18n.t('visit_page.visit_with_cr_name', { careRecipientName }),
    planned && tellPlannedTimes(planned),
  ]
    .filter(Boolean)
    .join(', ');
}
