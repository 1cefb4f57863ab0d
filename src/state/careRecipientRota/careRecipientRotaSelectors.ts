/*
 * Reads a client's rota from the state and decides whether the user may see it; the download step
 * asks `maySeeRota` before it fetches.
 */
import { RecipientPermissionTemplate } from '@/domain/permissions';
import { traceSelector } from '@/services/vendors/tracing';
import { notDownloaded } from '../download';
import { isGranted } from '../permissions/permissionsSelectors';
import type { RootState } from '../rootState';
import { isCareCircleMember } from '../user/careCircleSelectors';
import type { CareRecipientRota } from './careRecipientRotaTypes';

/**
 * One shared object, so repeated reads for a client without a rota return the same reference.
 */
const noRota: CareRecipientRota = { visits: [], ...notDownloaded };

export const getCareRecipientRotaValues = traceSelector(
  'getCareRecipientRotaValues',
  (state: RootState, recipientId: string) => state.careRecipientRota[recipientId] ?? noRota,
);

/** Carers and family members are given the right to see a client's coming visits each in their own way. */
export const maySeeRota = traceSelector('maySeeRota', (state: RootState, recipientId: string): boolean => {
  const { TAMSEL_VIEW_CARE_RECIPIENT_ROTA, VIEW_CARE_RECIPIENT_ROTA_IN_APP } = RecipientPermissionTemplate;
  // Only the right for the user's own kind is checked; holding the other one does not help.
  const right = isCareCircleMember(state) ? TAMSEL_VIEW_CARE_RECIPIENT_ROTA : VIEW_CARE_RECIPIENT_ROTA_IN_APP;
  return isGranted(state, right, recipientId);
});
