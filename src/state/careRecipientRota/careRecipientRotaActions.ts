/*
 * Builds the actions that start, complete or fail the download of one client's rota.
 */
import type { RotaVisit } from '@/domain/rotas';

export const types = {
  GET_CARE_RECIPIENT_ROTA: 'GET_CARE_RECIPIENT_ROTA',
  GET_CARE_RECIPIENT_ROTA_SUCCESS: 'GET_CARE_RECIPIENT_ROTA_SUCCESS',
  GET_CARE_RECIPIENT_ROTA_FAILURE: 'GET_CARE_RECIPIENT_ROTA_FAILURE',
} as const;

export const getCareRecipientRota = (recipientId: string) =>
  ({ type: types.GET_CARE_RECIPIENT_ROTA, recipientId }) as const;
/**
 * `syncDate` is ISO text supplied by the caller; the reducer records it as given instead of
 * reading the clock.
 */
export const getCareRecipientRotaSuccess = (recipientId: string, visits: RotaVisit[], syncDate: string) =>
  ({ type: types.GET_CARE_RECIPIENT_ROTA_SUCCESS, recipientId, visits, syncDate }) as const;
export const getCareRecipientRotaFailure = (recipientId: string) =>
  ({ type: types.GET_CARE_RECIPIENT_ROTA_FAILURE, recipientId }) as const;
