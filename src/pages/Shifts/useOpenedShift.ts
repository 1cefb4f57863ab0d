/*
 * Gives a page its shift and closes the page once that shift has been taken away. The last shift
 * seen is kept in local state, so the page still has something to show when the store drops it.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { NavigationService } from '@/navigation/navigationService';
import type { RootState } from '@/state/rootState';
import { getCheckInTimestamp, getShift, isShiftTakenAway } from '@/state/shifts/shiftsSelectors';
import type { KnownShift } from '@/state/shifts/shiftsTypes';
import { showSnackbar } from '@/state/snackbar/snackbarActions';
import { isUserLoggedIn } from '@/state/user/userSelectors';

/** The shift of a page, also when its day is kept no longer. The page closes when somebody else works it, or nobody. */
export function useOpenedShift(shiftId: string): KnownShift | undefined {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const shift = useSelector((state: RootState) => getShift(state, shiftId));
  const [known, setKnown] = useState(shift);
  // Set during render, so React renders again at once with the new value. The comparison ends
  // this, provided that `getShift` returns the same object for an unchanged shift.
  if (shift && shift !== known) setKnown(shift);
  // A shift remembered for another id is not used.
  const latest = shift ?? (known?.id === shiftId ? known : undefined);

  // A check-in time for the shift, a logged-out user or having no shift to judge each keep the
  // page open.
  const isTakenAway = useSelector(
    (state: RootState) =>
      !!latest &&
      isUserLoggedIn(state) &&
      !getCheckInTimestamp(state, latest.id) &&
      isShiftTakenAway(state, latest),
  );
  // Going back from an unfocused page would close whichever page lies on top, so closing waits for
  // the focus.
  const mustClose = useIsFocused() && isTakenAway;
  useEffect(() => {
    if (!mustClose) return;
    dispatch(showSnackbar({ message: t('shifts.taken_away'), error: true }));
    NavigationService.goBack();
  }, [mustClose, dispatch, t]);
  return latest;
}
