/*
 * Builds the actions of a care plan download, each carrying the client's id so that the reducer
 * changes only that client's entry; the error action brings no cause, which is reported
 * separately.
 */
import type { CarePlanRecord } from '@/domain/carePlan';

export const types = {
  GET_CARE_PLAN: 'GET_CARE_PLAN',
  GET_CARE_PLAN_SUCCESS: 'GET_CARE_PLAN_SUCCESS',
  GET_CARE_PLAN_ERROR: 'GET_CARE_PLAN_ERROR',
} as const;

export const getCarePlan = (careRecipientId: string) =>
  ({ type: types.GET_CARE_PLAN, careRecipientId }) as const;
export const getCarePlanSuccess = ({
  carePlan,
  careRecipientId,
}: {
  carePlan: CarePlanRecord;
  careRecipientId: string;
}) => ({ type: types.GET_CARE_PLAN_SUCCESS, carePlan, careRecipientId }) as const;
export const getCarePlanError = (careRecipientId: string) =>
  ({ type: types.GET_CARE_PLAN_ERROR, careRecipientId }) as const;
