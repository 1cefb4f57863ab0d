import { i18n } from '@/i18n/i18n';
import { call, put, select } from 'typed-redux-saga';
import { getNow } from '@/i18n/times/dates';
import { fetchRotaOfOne } from '@/services/records/rotas';
import type { ActionOf } from '../actionOf';
import { reportError } from '../errorStore/errorStoreActions';
import { getCareRecipientRotaFailure, getCareRecipientRotaSuccess } from './careRecipientRotaActions';
import { maySeeRota } from './careRecipientRotaSelectors';

/** Without the right to see it, the rota stays as it is: loading, so that nothing is said of coming visits. */
export function* getCareRecipientRota({ recipientId }: ActionOf<'GET_CARE_RECIPIENT_ROTA'>) {
  if (!recipientId || !(yield* select(maySeeRota, recipientId))) return;
  try {
    const visits = yield* call(fetchRotaOfOne, recipientId);
    yield* put(getCareRecipientRotaSuccess(recipientId, visits, getNow().toISO()));
  } catch (error) {
    yield* put(getCareRecipientRotaFailure(recipientId));
    yield* put(reportError(error, { message: i18n.t('global.not_loaded') }));
  }
}
