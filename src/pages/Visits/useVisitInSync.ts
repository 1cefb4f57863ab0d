/*
 * Fetches the client's data while the visit page is open and leaves the page when the client is no
 * longer known. Three ways lead to the same fetch: the focus of the page, delayed and throttled; a
 * return, quietly; and the carer's own wish, at once. All but the last need the client to be in
 * the store. Results aren't handled here: the actions are dispatched and not awaited.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { useOnReturn } from '@/modules/OnReturn/useOnReturn';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import AnalyticsService from '@/services/vendors/analytics';
import { getResidentBanner } from '@/state/banner/bannerActions';
import { getCarePlan } from '@/state/carePlan/carePlanActions';
import { addCareRecipientsToKeepSynced, getResident } from '@/state/careRecipients/careRecipientsActions';
import { getRecipientById } from '@/state/careRecipients/careRecipientsSelectors';
import { getResidentSettings } from '@/state/careRecipientSettings/careRecipientSettingsActions';
import { isRecipientPaperCareLogOnly } from '@/state/careRecipientSettings/careRecipientSettingsSelectors';
import { reportError } from '@/state/errorStore/errorStoreActions';
import type { RootState } from '@/state/rootState';
import { showSnackbar } from '@/state/snackbar/snackbarActions';
import { getResidentTasks } from '@/state/tasks/tasksActions';
import { isUserLoggedIn } from '@/state/user/userSelectors';
import { getOngoingVisitOf } from '@/state/visit/visitSelectors';
import { refreshVisit } from '@/state/visits/visitsActions';
import { throttle } from '@/utils/throttle';

/**
 * Holds for the refresh on focus only; the carer's own and the one on return pass it by.
 */
const refreshWaitInMs = 60_000;
/** The page is drawn first. */
const drawnInMs = 100;

/** Keeps what the client's visit needs up to date while its page is open. Gives the refresh that the carer asks for. */
export function useVisitInSync(careRecipientId: string): () => void {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const isLinked = useSelector((state: RootState) => !!getRecipientById(state, careRecipientId));

  const leaveWithoutRecipient = useCallback(() => {
    // Signing out takes the clients away as well.
    if (!isUserLoggedIn(getState())) return;
    // One message serves both: the report is kept off the screen because the snackbar shows it.
    const message = t('visit_page.no_recipient_error');
    NavigationService.navigate(MainStackScreen.CARE_RECIPIENTS);
    dispatch(reportError(new Error(message), { skipDisplay: true }));
    dispatch(showSnackbar({ message, error: true }));
  }, [dispatch, getState, t]);

  const fetch = useCallback(
    (isQuiet = false) => {
      // Read once, before the requests: the plan and the paper setting are those known at this
      // moment, and a setting that arrives with this refresh counts from the next.
      const state = getState();
      dispatch(getResident(careRecipientId));
      dispatch(getResidentSettings(careRecipientId));
      dispatch(getResidentBanner(careRecipientId));
      dispatch(getCarePlan(careRecipientId));
      // Without an ongoing visit, or with one that has no plan, there is no planned visit to
      // refresh.
      const visitPlanId = getOngoingVisitOf(state, careRecipientId)?.visitPlanId;
      if (visitPlanId) dispatch(refreshVisit(careRecipientId, visitPlanId));
      if (!isRecipientPaperCareLogOnly(state, careRecipientId))
        dispatch(getResidentTasks(careRecipientId, isQuiet));
    },
    [careRecipientId, dispatch, getState],
  );
  // Calls `fetch` without an argument, so the tasks are not asked for quietly as they are on
  // return.
  const refresh = useCallback(() => {
    void AnalyticsService.track('Refresh visit - Visit screen');
    fetch();
  }, [fetch]);
  useOnReturn(() => {
    if (isLinked) fetch(true);
  });

  // Runs again once the client turns up in the store, so one that was missing at first is kept
  // synced as well.
  useEffect(() => {
    if (isLinked) dispatch(addCareRecipientsToKeepSynced([careRecipientId]));
  }, [isLinked, careRecipientId, dispatch]);
  useFocusEffect(
    useCallback(() => {
      // Not from below another page: the carer may be writing something about the client.
      if (!isLinked) leaveWithoutRecipient();
    }, [isLinked, leaveWithoutRecipient]),
  );

  // Made anew when the client changes, so that the next one doesn't have to wait out the minute of
  // the last.
  const throttled = useMemo(() => throttle(refresh, refreshWaitInMs), [refresh]);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useFocusEffect(
    useCallback(() => {
      // Clears what an earlier focus left, so that one timer at most is pending.
      clearTimeout(timer.current);
      // Not ended with the focus: whoever goes on at once needs it on the next page, perhaps without a signal.
      if (isLinked) timer.current = setTimeout(() => throttled.call(), drawnInMs);
    }, [isLinked, throttled]),
  );
  // Ends the pending timer and the throttled call when the page is removed, or when another client
  // gets a throttle of its own; otherwise the former client would still be refreshed.
  useEffect(
    () => () => {
      clearTimeout(timer.current);
      throttled.cancel();
    },
    [throttled],
  );

  return refresh;
}
