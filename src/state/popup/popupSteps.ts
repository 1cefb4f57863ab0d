import type { Action } from 'redux';
import { call, delay, put, select } from 'typed-redux-saga';
import { getFullname } from '@/domain/personNames';
import { i18n } from '@/i18n/i18n';
import { getSubjectsOfEntries } from '@/services/phone/openForms';
import { getRecipientById } from '../careRecipients/careRecipientsSelectors';
import type { RootState } from '../rootState';
import { getCurrentVisitRecipient } from '../visit/visitSelectors';
import { getAllVisits } from '../visits/visitsSelectors';
import { showGenericPopup } from './popupActions';
import type { PopupRecord } from './popupTypes';

/** Whether what was entered may be lost. It may lie under another page, so that it is said whose it is. */
export function questionToLeave(state: RootState, leave: PopupRecord['onConfirm']): PopupRecord {
  const client = getFullname(getCurrentVisitRecipient(state));
  const about = [...(client ? [client] : []), ...getSubjectsOfEntries()];
  return {
    title: i18n.t('global.leave_form.title'),
    subtitle: [...about, i18n.t('global.leave_form.explanation')].join('\n'),
    confirmText: i18n.t('global.leave_form.leave'),
    dismissText: i18n.t('global.leave_form.stay'),
    isHarmful: true,
    onConfirm: leave,
  };
}

/** Who has gone to another agency meanwhile is known from the visits alone. */
const findClient = (state: RootState, clientId: string | undefined) =>
  getRecipientById(state, clientId) ??
  getAllVisits(state).find((visit) => visit.care_recipient_id === clientId)?.careRecipient;

/** Tells something of a client until it is read. */
export function* tellOfClient(
  clientId: string | undefined,
  title: string,
  lines: readonly string[],
  read: Action,
) {
  const client = yield* select(findClient, clientId);
  yield* put(
    showGenericPopup({
      title,
      about: clientId,
      subtitle: [...(client ? [getFullname(client)] : []), ...lines].join('\n'),
      confirmText: i18n.t('global.ok'),
      dismissText: null,
      onConfirm: (dispatch) => void dispatch(read),
    }),
  );
}

/** A pack is refused medicine by medicine, and one download tells of a client's doses after the other. */
const pauseForOthers = 2000;

/** Tells of doses, those of each client together. */
export function* tellByClient<Dose extends { care_recipient_id?: string }>(
  getDoses: (state: RootState) => readonly Dose[],
  tellOf: (doses: readonly Dose[]) => Generator,
) {
  yield* delay(pauseForOthers);
  const doses = yield* select(getDoses);
  for (const clientId of new Set(doses.map(({ care_recipient_id }) => care_recipient_id)))
    yield* call(
      tellOf,
      doses.filter(({ care_recipient_id }) => care_recipient_id === clientId),
    );
}
