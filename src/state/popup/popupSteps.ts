import type { Action } from 'redux';
import { delay, put, select } from 'typed-redux-saga';
import { getFullname } from '@/domain/personNames';
import { i18n, type TranslationKey } from '@/i18n/i18n';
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

/** A pack is refused medicine by medicine, and one download tells of a client's doses after the other. */
const pauseForOthers = 2000;

interface Notice<Item> {
  getNews(state: RootState): readonly Item[];
  title: TranslationKey;
  describe(item: Item): string;
  help: TranslationKey;
  /** Nothing tells of them again. */
  read(items: readonly Item[]): Action;
}

/** Tells of doses or tasks until it is read, of those of each client together. */
export function* tellByClient<Item extends { care_recipient_id?: string }>(notice: Notice<Item>) {
  yield* delay(pauseForOthers);
  const news = yield* select(notice.getNews);
  for (const about of new Set(news.map(({ care_recipient_id }) => care_recipient_id))) {
    const items = news.filter(({ care_recipient_id }) => care_recipient_id === about);
    const client = yield* select(findClient, about);
    const lines = [...items.map(notice.describe), '', i18n.t(notice.help)];
    yield* put(
      showGenericPopup({
        title: i18n.t(notice.title),
        about,
        subtitle: [...(client ? [getFullname(client)] : []), ...lines].join('\n'),
        confirmText: i18n.t('global.ok'),
        dismissText: null,
        onConfirm: (dispatch) => void dispatch(notice.read(items)),
      }),
    );
  }
}
