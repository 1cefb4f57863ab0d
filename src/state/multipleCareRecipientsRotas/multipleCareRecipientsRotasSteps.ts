/*
 * Loads one rota for several clients and puts the outcome into the store. The permissions are
 * checked against the state first, then the records service is asked once for all ids together.
 * Each run that isn't cancelled ends in a success or a failure action.
 */
import { i18n } from '@/i18n/i18n';
import { call, put, select } from 'typed-redux-saga';
import { RecipientPermissionTemplate } from '@/domain/permissions';
import { getNow } from '@/i18n/times/dates';
import { fetchRotaOfSeveral } from '@/services/records/rotas';
import type { ActionOf } from '../actionOf';
import { reportError } from '../errorStore/errorStoreActions';
import { isGranted } from '../permissions/permissionsSelectors';
import type { RootState } from '../rootState';
import {
  getMultipleCareRecipientRotasFailure,
  getMultipleCareRecipientRotasSuccess,
} from './multipleCareRecipientsRotasActions';

/**
 * The length is checked because `every` holds for an empty list: without it, no ids at all would
 * count as permitted and be sent off.
 */
const mayBeSeen = (state: RootState, recipientIds: string[]) =>
  recipientIds.length > 0 &&
  recipientIds.every((id) =>
    isGranted(state, RecipientPermissionTemplate.TAMSEL_VIEW_CARE_RECIPIENT_ROTA, id),
  );

/** Fetches nothing unless the rota of every client may be seen. */
export function* getMultipleCareRecipientRotas({
  recipientIds,
}: ActionOf<'GET_MULTIPLE_CARE_RECIPIENT_ROTAS'>) {
  if (!(yield* select(mayBeSeen, recipientIds))) {
    // Nothing is on its way, and nobody knows whether there are visits.
    yield* put(getMultipleCareRecipientRotasFailure());
    return;
  }
  try {
    const visits = yield* call(fetchRotaOfSeveral, recipientIds);
    // The time is taken after the answer has come, so it tells when the visits arrived, not when
    // they were asked for.
    yield* put(getMultipleCareRecipientRotasSuccess(visits, getNow().toISO()));
  } catch (error) {
    yield* put(getMultipleCareRecipientRotasFailure());
    yield* put(reportError(error, { message: i18n.t('global.not_loaded') }));
  }
}
