/*
 * Lets the carer pick which visit plan to work from when starting a partner visit, or go on
 * without one. The page looks up the partner visit by the ID in the route; if it isn't in the
 * store, the carer is sent back to the visits list. Otherwise the plans for the same client are
 * read from the store and shown as a list, or as an empty state when there are none. Each way of
 * choosing ends in the same start action, which carries the chosen plan's ID or null.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getFirstname } from '@/domain/personNames';
import type { ScheduledVisit } from '@/domain/scheduledVisits';
import { fromISO } from '@/i18n/times/dates';
import { writeDate } from '@/i18n/times/writeDate';
import { useAsk } from '@/modules/Questions/useAsk';
import { NavigationService } from '@/navigation/navigationService';
import type { PageRoute } from '@/navigation/routeParams';
import { MainStackScreen } from '@/navigation/routes';
import AnalyticsService from '@/services/vendors/analytics';
import { captureException } from '@/services/vendors/errorReporting';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { getRecipientById } from '@/state/careRecipients/careRecipientsSelectors';
import type { RootState } from '@/state/rootState';
import { getSessionsConfig } from '@/state/sessionsConfig/sessionsConfigSelectors';
import { getCurrentUser, isUserLoggedIn } from '@/state/user/userSelectors';
import { attemptStartVisit } from '@/state/visit/visitActions';
import { getVisits } from '@/state/visits/visitsActions';
import {
  getLastVisitsSynchronisationTime,
  getLinkableOrvaneVisits,
  getLinkedOrvaneVisit,
  getScheduledVisit,
  isLoadingVisits,
} from '@/state/visits/visitsSelectors';
import { LinkButton } from '@/ui/buttons/LinkButton';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import { InvisibleRefreshControl } from '@/ui/lists/InvisibleRefreshControl';
import { RefreshBanner } from '@/ui/lists/RefreshBanner';
import { EmptyState } from '@/ui/page/EmptyState';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { useStickyHead } from '@/ui/screen/useStickyHead';
import { theme } from '@/ui/theme';
import { VisitPlanList } from './VisitPlanList';

const usePage = () => useRoute<PageRoute<'SelectVisitPlan'>>().params;

/** A refresh may take the visit away: it was cancelled, or given to somebody else. */
function VisitIsGone({ visitId }: { visitId: string }) {
  // Read so that the effect can tell a signed-out user from a visit that is really missing.
  const isSignedIn = useSelector(isUserLoggedIn);
  useEffect(() => {
    // Without a signed-in user a missing visit is no error, so nothing is reported and this page
    // does no navigating.
    if (!isSignedIn) return;
    captureException(new Error('Select visit plan: no visit found for this ID'), { visitId });
    // Navigation is a side effect and so belongs in the effect; the component itself renders
    // nothing.
    NavigationService.navigate(MainStackScreen.HOME, { screen: MainStackScreen.VISITS });
  }, [isSignedIn, visitId]);
  return null;
}

function PlansOfVisit({ partnerVisit }: { partnerVisit: ScheduledVisit }) {
  const { careRecipientId, visitId, visitValidationOptions } = usePage();
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const ask = useAsk();
  // The plans and the recipient's name are looked up by the client of the partner visit, whereas
  // starting the visit and the analytics use the careRecipientId from the route.
  const client = partnerVisit.care_recipient_id;
  const day = fromISO(partnerVisit.start_at);
  // The loading flag and the time of the last download are kept by day, so both are selected with
  // the date on which the visit starts.
  const date = day.toISODate();
  const plans = useSelector((state: RootState) => getLinkableOrvaneVisits(state, client, visitId));
  // A plan already linked to this visit takes precedence over the linkable ones in the list below.
  const linked = useSelector((state: RootState) => getLinkedOrvaneVisit(state, visitId));
  const isLoading = useSelector((state: RootState) => isLoadingVisits(state, date));
  const lastSyncAt = useSelector((state: RootState) => getLastVisitsSynchronisationTime(state, date));
  const recipient = useSelector((state: RootState) => getRecipientById(state, client));
  const sessions = useSelector(getSessionsConfig);
  const caregiverId = useSelector(getCurrentUser)?.id;
  useScreenView('Select visit plan', () => ({
    visit_id: visitId,
    care_recipient_id: careRecipientId,
    visit_plans: plans.map(({ id }) => id),
  }));

  // Called with a plan from the list, or with nothing to start without one. The analytics event
  // differs between the two, the start action doesn't.
  const choose = (plan?: ScheduledVisit) => {
    // The user may be absent from the store, and a visit can't be started without a caregiver ID,
    // so the choice is then dropped.
    if (!caregiverId) return;
    const ids = { care_recipient_id: careRecipientId, partnerVisitId: visitId };
    if (plan) void AnalyticsService.track('Selected visit plan', { ...ids, visitPlanId: plan.id });
    else void AnalyticsService.track('No visit plan selected', ids);
    // The skip flags come after the spread, so they override the same keys in the options from the
    // route. Without skip_visit_plan_selection at the end, an incoming false would win. A missing
    // plan becomes null, not undefined.
    dispatch(
      attemptStartVisit(careRecipientId, caregiverId, visitId, plan?.id ?? null, {
        ...visitValidationOptions,
        skip_visit_plan_selection: true,
        skip_unscheduled_visit_warning: true,
        skip_navigate_to_care_recipient: true,
      }),
    );
  };
  // Offered only when no plan is linked and at least one is listed, so the count in the subtitle
  // is 1 or more: 1 gives "There is 1 visit plan", 3 gives "There are 3 visit plans".
  const confirmNone = () =>
    ask({
      title: 'Continue without a visit plan?',
      subtitle:
        plans.length > 1
          ? `There are ${plans.length} visit plans for today.`
          : `There is ${plans.length} visit plan for today.`,
      actions: [
        { name: 'Continue without visit plan', type: 'primary', handle: () => choose() },
        { name: t('global.cancel'), type: 'secondary', handle: () => undefined },
      ],
    });

  // With a linked plan the list holds that one alone, yet still receives all linkable plans as
  // plansOfDay, and the way to go on without a plan is withheld. In the empty state that way needs
  // no confirmation. The pull-to-refresh is told that it isn't refreshing, since the banner below
  // the heading shows the progress.
  return (
    <PageContainer>
      <ScrollView
        style={styles.list}
        stickyHeaderIndices={useStickyHead()}
        refreshControl={
          <InvisibleRefreshControl refreshing={false} onRefresh={() => dispatch(getVisits(day, true))} />
        }
      >
        <PageHeading
          title="Select a visit plan"
          subtitle={writeDate(day, 'weekdayAndDate')}
          style={styles.heading}
        />
        <RefreshBanner isFetching={isLoading} lastSyncAt={lastSyncAt} />
        {linked || plans.length ? (
          <VisitPlanList
            plans={linked ? [linked] : plans}
            plansOfDay={plans}
            sessions={sessions}
            caregiverId={caregiverId ?? ''}
            onSelect={choose}
            onSelectNone={linked ? undefined : confirmNone}
          />
        ) : (
          <EmptyState
            image={<SvgIcon name="CalendarClock" size="xl" iconColour="gray" />}
            title="No visit plans today"
            subtitle={`Please contact your care manager or check in to the visit to see all of ${getFirstname(recipient, 'the care recipient')}’s tasks and medication for the entire day.`}
          >
            <LinkButton text="Continue without a visit plan" clickHandler={() => choose()} />
          </EmptyState>
        )}
      </ScrollView>
    </PageContainer>
  );
}

/** The visits of the rostering system don't say what is to be done: one of the client's own visits of the day does. */
function SelectVisitPlan() {
  const { visitId } = usePage();
  // Selected from the store rather than taken from the route, so a download that removes the visit
  // swaps this page for the redirect while it is open.
  const partnerVisit = useSelector((state: RootState) => getScheduledVisit(state, visitId));
  return partnerVisit ? <PlansOfVisit partnerVisit={partnerVisit} /> : <VisitIsGone visitId={visitId} />;
}

export default withProfiler(SelectVisitPlan, { name: 'SelectVisitPlan' });

const styles = StyleSheet.create({
  list: { flex: 1 },
  heading: { marginBottom: theme.space.xs },
});
