/*
 * Draws the page of one client's visit in progress: heading, notices, numbered steps and the
 * button that submits the report. The route names the client, and selectors look up the recipient
 * and the ongoing visit for that id, so nothing is drawn until both are in the store. The visit
 * feeds useVisitSteps, whose steps decide the next one to do, and that in turn decides where the
 * button sits and what is kept in sight. When the page goes away, a visit that was not begun is
 * cleared from the store.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { RecipientPermissionTemplate } from '@/domain/permissions';
import { AgencyNotice } from '@/modules/AgencyNotice/AgencyNotice';
import { HeldEscalationNotice, UnsentConcernNotice } from '@/modules/Escalation/officeNotices';
import { useHasPermission } from '@/modules/PermissionControl/useHasPermission';
import type { PageRoute } from '@/navigation/routeParams';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { getRecipientById } from '@/state/careRecipients/careRecipientsSelectors';
import { isRecipientPaperCareLogOnly } from '@/state/careRecipientSettings/careRecipientSettingsSelectors';
import type { RootState } from '@/state/rootState';
import { getLastSyncAt, isVisitPageRefreshing } from '@/state/tasks/tasksSelectors';
import { stripVisitObservations } from '@/state/visit/stripVisitObservations';
import { getWhatBecameOf } from '@/state/visit/plannedTimesSelectors';
import { clearVisit } from '@/state/visit/visitActions';
import {
  checkVisitHasStarted,
  getOngoingVisit,
  getOngoingVisitOf,
  isCheckInHalfDone,
} from '@/state/visit/visitSelectors';
import { InformationBanner } from '@/ui/lists/InformationBanner';
import { InvisibleRefreshControl } from '@/ui/lists/InvisibleRefreshControl';
import { RefreshBanner } from '@/ui/lists/RefreshBanner';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { underButton } from '@/ui/page/underButton';
import { useStickyHead } from '@/ui/screen/useStickyHead';
import { theme } from '@/ui/theme';
import { SubmitReportButton } from './SubmitReportButton';
import { useNextInSight } from './useNextInSight';
import { useVisitInSync } from './useVisitInSync';
import { nextStepOf, useVisitSteps } from './useVisitSteps';
import { VisitSteps } from './VisitSteps';

/** A visit that was opened but not begun ends with its page. A half-done check-in can be gone on with for a while. */
function useClearingUnstartedVisit(visitId: string | undefined) {
  // The store is read through getState instead of a selector, so the cleanup below sees the state
  // at the moment the page closes and not that of an earlier render.
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  // Keeps the last visit id that was defined. If the visit leaves the store while the page is
  // open, visitId turns undefined but the ref still tells which visit was shown here.
  const shown = useRef(visitId);
  useEffect(() => {
    if (visitId) shown.current = visitId;
  }, [visitId]);
  // The effect does nothing but return its cleanup. Its dependencies stay the same for one store,
  // so the cleanup runs when the page unmounts and not whenever the visit changes. Adding visitId
  // to them would clear visits while the page is still open.
  useEffect(
    () => () => {
      // Three things must hold before the visit is cleared: it has not started, its check-in is
      // not half done, and it is the one shown here. If this page showed visit A and B has become
      // the active one by now, the ids differ and B stays.
      const active = getOngoingVisit(getState());
      const isOver = !checkVisitHasStarted(active) && !isCheckInHalfDone(getState());
      if (active && active.visitId === shown.current && isOver) dispatch(clearVisit());
    },
    [dispatch, getState],
  );
}

/**
 * Gathers what the page needs about one client and lays it out. All hooks run on each render, also
 * while the visit or the recipient is still absent, and the early return comes after them.
 */
function VisitOfClient({ careRecipientId }: { careRecipientId: string }) {
  const { t } = useTranslation();
  const recipient = useSelector((state: RootState) => getRecipientById(state, careRecipientId));
  const visit = useSelector((state: RootState) => getOngoingVisitOf(state, careRecipientId));
  const isTakenAway = useSelector(
    (state: RootState) => !!visit && getWhatBecameOf(state, visit) === 'taken away',
  );
  // Turned into a plain boolean, as it is passed on to the steps and the submit button and decides
  // below whether the button waits for a check-in.
  const usesVisitCheckIn = !!useHasPermission(RecipientPermissionTemplate.VISIT_CHECK_IN, careRecipientId);
  const seesTasks = useHasPermission(RecipientPermissionTemplate.TASKS_VIEW, careRecipientId);
  const isOnPaper = useSelector((state: RootState) => isRecipientPaperCareLogOnly(state, careRecipientId));
  const isLoading = useSelector((state: RootState) => isVisitPageRefreshing(state, careRecipientId));
  const lastSyncAt = useSelector((state: RootState) => getLastSyncAt(state, careRecipientId));
  const refresh = useVisitInSync(careRecipientId);
  const stickyHead = useStickyHead();
  const steps = useVisitSteps(visit, usesVisitCheckIn);
  // Must stay above the early return: it has to be in place for the whole life of the page,
  // including renders without a visit.
  useClearingUnstartedVisit(visit?.visitId);
  useScreenView('View Visit screen - Report Submission', () => ({
    care_recipient_id: careRecipientId,
    needCheckIn: usesVisitCheckIn,
    has_tasks: seesTasks,
    visit_id: visit?.visitId,
    visit: stripVisitObservations(visit),
  }));

  // Falsy once no step is left to do, which is what moves the submit button out of the list and
  // marks it as next.
  const next = nextStepOf(steps);
  const isCheckedOut = !!visit?.checkOut?.is_complete;
  const { listProps, onStepLayout } = useNextInSight(next, isCheckedOut);

  // Hooks may not be skipped between renders, so this return has to stay below the last of them.
  if (!visit || !recipient) return null;
  // Where the steps need all of the room, it would lie over the one that is to be done.
  const isBelowSteps = !!next;
  // Where check-in is used, there is no button until the check-in is complete. Without that
  // permission the button shows from the start, as no check-in will come.
  const submitButton =
    usesVisitCheckIn && !visit.checkIn?.is_complete ? null : (
      <SubmitReportButton
        visit={visit}
        recipient={recipient}
        usesVisitCheckIn={usesVisitCheckIn}
        isCheckOutComplete={isCheckedOut}
        isNext={!next}
        style={isBelowSteps && styles.belowSteps}
      />
    );
  // The same button element is placed in one of two spots: as the last item of the scrolled
  // content while a step is next, or outside the ScrollView once none is. The content style
  // changes along with it, so both must follow isBelowSteps.
  return (
    <PageContainer testID="the visit page">
      <ScrollView
        {...listProps}
        style={styles.list}
        stickyHeaderIndices={stickyHead}
        contentContainerStyle={isBelowSteps ? styles.page : underButton}
        refreshControl={<InvisibleRefreshControl refreshing={false} onRefresh={refresh} />}
      >
        <PageHeading showActiveVisitInfo style={styles.heading} />
        {isTakenAway ? <InformationBanner text={t('visit_start.no_longer_planned')} icon="Help" /> : null}
        {isOnPaper ? <InformationBanner text={t('visit_page.care_log_disabled')} icon="Help" /> : null}
        <UnsentConcernNotice />
        <HeldEscalationNotice />
        <AgencyNotice careRecipientId={careRecipientId} />
        <RefreshBanner isFetching={isLoading} lastSyncAt={lastSyncAt} />
        <VisitSteps visit={visit} recipient={recipient} steps={steps} onStepLayout={onStepLayout} />
        {isBelowSteps ? submitButton : null}
      </ScrollView>
      {isBelowSteps ? null : submitButton}
    </PageContainer>
  );
}

/** The steps of the visit in progress. Each client's visit has a page of its own, though the screen is one. */
function VisitPage() {
  // The key makes React mount a new VisitOfClient when the route changes to another client. Refs
  // and effects then start afresh, and the cleanup for the former client's visit runs.
  const { careRecipientId } = useRoute<PageRoute<'VisitPage'>>().params;
  return <VisitOfClient key={careRecipientId} careRecipientId={careRecipientId} />;
}

export default withProfiler(VisitPage, { name: 'VisitPage' });

/**
 * The page style grows to the full height of the list, and the automatic top margin of belowSteps
 * uses up what is left, so the button rests at the bottom when the steps are short and follows
 * after them when they are long.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  heading: { marginBottom: theme.space.xs },
  page: { flexGrow: 1, paddingBottom: theme.space.med },
  // Where it would float, as long as the steps leave it the room.
  belowSteps: {
    position: 'relative',
    left: 0,
    right: 0,
    bottom: 0,
    marginTop: 'auto',
    marginHorizontal: theme.space.med,
    boxShadow: theme.shadowFloating,
  },
});
