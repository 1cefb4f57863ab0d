/*
 * Tells the carer, in a popup for each, of the open shifts whose loss is still marked as untold. A
 * shift leaves that list through the action that its popup dispatches on confirmation, so showing
 * the popup alone does not count as telling.
 */
import { call, put, select } from 'typed-redux-saga';
import { i18n } from '@/i18n/i18n';
import { tellPlannedTimes } from '@/i18n/texts/visitTimes';
import { fromISOSetZone } from '@/i18n/times/dates';
import { showGenericPopup } from '../popup/popupActions';
import { waitForPasscode } from '../popup/popupSteps';
import type { RootState } from '../rootState';
import { getCurrentTimezone } from '../user/userSelectors';
import { shiftLossTold } from './shiftsActions';
import { getOpenShifts } from './shiftTimes';

const getUntold = ({ shifts }: RootState) => getOpenShifts(shifts).filter(({ loss }) => loss === 'untold');

/** Whoever works on a shift that the office has cancelled, or given to somebody else, must know it. */
export function* tellOfLostShifts() {
  // The zone and the shifts are read after this wait, so the popups follow the state of that
  // moment and not of the saga's start.
  yield* call(waitForPasscode);
  const zone = yield* select(getCurrentTimezone);
  const tell = (time: string) => fromISOSetZone(time, zone).toISO();
  for (const { id, name, start, end } of yield* select(getUntold))
    yield* put(
      showGenericPopup({
        title: i18n.t('shifts.taken_away'),
        subtitle: [
          name,
          tellPlannedTimes({ start_at: tell(start), end_at: tell(end) }),
          '',
          i18n.t('shifts.taken_away_at_work'),
        ].join('\n'),
        confirmText: i18n.t('global.ok'),
        dismissText: null,
        onConfirm: (dispatch) => void dispatch(shiftLossTold(id)),
      }),
    );
}
