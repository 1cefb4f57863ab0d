/*
 * The actions for downloading the rotas of several clients in one request. A success brings the
 * visits of all of them in one list with the time of the download; a failure brings nothing.
 */
import type { RotaVisit } from '@/domain/rotas';

export const types = {
  GET_MULTIPLE_CARE_RECIPIENT_ROTAS: 'GET_MULTIPLE_CARE_RECIPIENT_ROTAS',
  GET_MULTIPLE_CARE_RECIPIENT_ROTAS_SUCCESS: 'GET_MULTIPLE_CARE_RECIPIENT_ROTAS_SUCCESS',
  GET_MULTIPLE_CARE_RECIPIENT_ROTAS_FAILURE: 'GET_MULTIPLE_CARE_RECIPIENT_ROTAS_FAILURE',
} as const;

export const getMultipleCareRecipientRotas = (recipientIds: string[]) =>
  ({ type: types.GET_MULTIPLE_CARE_RECIPIENT_ROTAS, recipientIds }) as const;
export const getMultipleCareRecipientRotasSuccess = (visits: RotaVisit[], syncDate: string) =>
  ({ type: types.GET_MULTIPLE_CARE_RECIPIENT_ROTAS_SUCCESS, visits, syncDate }) as const;
export const getMultipleCareRecipientRotasFailure = () =>
  ({ type: types.GET_MULTIPLE_CARE_RECIPIENT_ROTAS_FAILURE }) as const;
