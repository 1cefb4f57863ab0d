import { call, fork, put, select, take, takeEvery } from 'typed-redux-saga';
import { getFullname } from '@/domain/personNames';
import { i18n } from '@/i18n/i18n';
import { fromISOSetZone, toTime } from '@/i18n/times/dates';
import { humanDate } from '@/i18n/times/formats';
import { getSubjectsOfEntries, isAnythingEntered } from '@/services/phone/openForms';
import { capitalise } from '@/utils/capitalise';
import type { ActionOf } from '../actionOf';
import { types as app } from '../app/appActions';
import { getRecipientById } from '../careRecipients/careRecipientsSelectors';
import { waitUntilRestored } from '../persistence/persistenceSteps';
import { showGenericPopup } from '../popup/popupActions';
import type { RootState } from '../rootState';
import { getCurrentTimezone } from '../user/userSelectors';
import { getOngoingVisit } from '../visit/visitSelectors';
import { backToForms, leftHalfWritten } from './halfWrittenActions';

const getLeft = (state: RootState) => state.halfWritten.left;

/** Whatever was open when the phone ended the app is gone: whoever thinks that it was recorded would not write it again. */
function* tellOfLoss() {
  yield* call(waitUntilRestored);
  const left = yield* select(getLeft);
  if (!left) return;
  const client = yield* select(getRecipientById, left.careRecipientId);
  const time = fromISOSetZone(left.at, yield* select(getCurrentTimezone));
  const when = `${capitalise(humanDate(time, i18n.language))}, ${toTime(time)}`;
  yield* put(
    showGenericPopup({
      title: i18n.t('global.not_kept'),
      subtitle: [
        client && getFullname(client),
        ...(left.subjects ?? []),
        when,
        i18n.t('global.not_kept_help'),
      ]
        .filter(Boolean)
        .join('\n'),
      confirmText: i18n.t('global.ok'),
      dismissText: null,
    }),
  );
  yield* put(backToForms());
}

function* noteOpenForms() {
  if (!isAnythingEntered()) return;
  const careRecipientId = (yield* select(getOngoingVisit))?.careRecipientId;
  yield* put(
    leftHalfWritten({ at: new Date().toISOString(), careRecipientId, subjects: getSubjectsOfEntries() }),
  );
}

function* forgetOnReturn({ appState }: ActionOf<'APP_STATE_UPDATE'>) {
  if (appState === 'active' && (yield* select(getLeft))) yield* put(backToForms());
}

export function* halfWrittenSaga() {
  yield* takeEvery(app.BACKGROUND_APP, noteOpenForms);
  yield* fork(tellOfLoss);
  // What an earlier run has left is told of, not forgotten.
  yield* take(app.BACKGROUND_APP);
  yield* takeEvery(app.APP_STATE_UPDATE, forgetOnReturn);
}
