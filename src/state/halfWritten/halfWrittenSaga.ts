import isEqual from 'fast-deep-equal';
import { buffers, eventChannel } from 'redux-saga';
import { call, delay, put, race, select, take } from 'typed-redux-saga';
import { getFullname } from '@/domain/personNames';
import { i18n } from '@/i18n/i18n';
import { fromISOSetZone, toTime } from '@/i18n/times/dates';
import { humanDate } from '@/i18n/times/formats';
import { getSubjectsOfEntries, isAnythingEntered, onOpenFormsChange } from '@/services/phone/openForms';
import { capitalise } from '@/utils/capitalise';
import { getRecipientById } from '../careRecipients/careRecipientsSelectors';
import { types as collection } from '../eventSender/eventSenderActions';
import { waitUntilRestored } from '../persistence/persistenceSteps';
import { showGenericPopup } from '../popup/popupActions';
import type { RootState } from '../rootState';
import { getCurrentTimezone } from '../user/userSelectors';
import { getOngoingVisit } from '../visit/visitSelectors';
import { halfWritten, nothingHalfWritten, types } from './halfWrittenActions';

const getLeft = (state: RootState) => state.halfWritten.left;

/** Whatever was open when the phone ended the app is gone: whoever thinks that it was recorded would not write it again. */
function* tellOfLoss() {
  yield* call(waitUntilRestored);
  const left = yield* select(getLeft);
  if (!left) return;
  yield* put(halfWritten({ ...left, isLost: true }));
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
      onConfirm: (dispatch) => void dispatch(nothingHalfWritten()),
    }),
  );
  // It may wait for the passcode, and the app may end before it is read.
  yield* take([types.NOTHING_HALF_WRITTEN, 'LOGOUT']);
}

/** Written only when it differs: this runs at every key. */
function* noteEntries() {
  const left = yield* select(getLeft);
  if (!isAnythingEntered()) {
    if (left) yield* put(nothingHalfWritten());
    return;
  }
  const subjects = getSubjectsOfEntries();
  if (left && isEqual(left.subjects, subjects)) return;
  const careRecipientId = (yield* select(getOngoingVisit))?.careRecipientId;
  yield* put(halfWritten({ at: new Date().toISOString(), careRecipientId, subjects }));
}

/** What was recorded may stand in its form until that has closed: nobody must be asked to write it again. */
const timeToClose = 2000;

export function* halfWrittenSaga() {
  // What an earlier run has left is told of, not forgotten.
  yield* call(tellOfLoss);
  const changes = eventChannel<true>((emit) => onOpenFormsChange(() => emit(true)), buffers.sliding(1));
  for (;;) {
    yield* call(noteEntries);
    const { isRecorded } = yield* race({
      isChanged: take(changes),
      isRecorded: take([collection.QUEUE_EVENT_FOR_COLLECTION, collection.QUEUE_EVENTS_FOR_COLLECTION]),
    });
    if (isRecorded) yield* delay(timeToClose);
  }
}
