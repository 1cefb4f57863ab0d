/*
 * Draws one client's home page: a care log list whose header tells of the last and the coming
 * visits, and a button that starts a visit. CareRecipient looks the client up in the store and,
 * once there is one, hands over to LinkedCareRecipient, which gathers log, rota and started
 * visits. Without a client it shows the state of the list download, while useLeaveUnlinked deals
 * with someone who is no longer linked. One refresh serves both the log and the rota. Starting a
 * visit ends in a dispatched attemptStartVisit.
 */
import { useRoute } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { RecipientPermissionTemplate } from '@/domain/permissions';
import { getCallName } from '@/domain/personNames';
import { readISO } from '@/i18n/times/dates';
import { CareLogList } from '@/modules/CareLog/CareLogList';
import { useCareLog } from '@/modules/CareLog/useCareLog';
import { useLeaveUnlinked } from '@/modules/ClientAccess/useLeaveUnlinked';
import { InProgressActivitiesBanner } from '@/modules/InProgressVisits/InProgressActivitiesBanner';
import { OfflineStatus } from '@/modules/NetworkStatus/OfflineStatus';
import { NotLoaded } from '@/modules/NotLoaded/NotLoaded';
import { useHasPermission } from '@/modules/PermissionControl/useHasPermission';
import { NextVisitCard } from '@/modules/UpcomingVisits/NextVisitCard';
import { useRota } from '@/modules/UpcomingVisits/useRota';
import { NavigationService } from '@/navigation/navigationService';
import type { PageRoute } from '@/navigation/routeParams';
import { MainStackScreen } from '@/navigation/routes';
import AnalyticsService from '@/services/vendors/analytics';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { maySeeRota } from '@/state/careRecipientRota/careRecipientRotaSelectors';
import type { CareRecipientRota } from '@/state/careRecipientRota/careRecipientRotaTypes';
import { getRecipientById } from '@/state/careRecipients/careRecipientsSelectors';
import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';
import type { RootState } from '@/state/rootState';
import { getCurrentUser } from '@/state/user/userSelectors';
import {
  getStartedOngoingVisitForCareRecipient,
  hasActiveOrInactiveVisitStartedForCareRecipient,
} from '@/state/visit/startedVisitsSelectors';
import { attemptStartVisit } from '@/state/visit/visitActions';
import { Button } from '@/ui/buttons/Button';
import { LoadingRows } from '@/ui/lists/LoadingRows';
import { RefreshBanner } from '@/ui/lists/RefreshBanner';
import { PageContainer } from '@/ui/page/PageContainer';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { LastVisit } from './LastVisit';
import { useRecipientList } from './useRecipientList';
import { VisitButton } from './VisitButton';

const { VISIT_START, VIEW_CARE_RECIPIENT_ROTA_ADDITIONAL_VISITS } = RecipientPermissionTemplate;

interface Client {
  careRecipient: CareRecipientRecord;
}

/** Who comes next; then the reports of those who came. */
function ComingVisits({ careRecipient, rota }: Client & { rota: CareRecipientRota }) {
  const { t } = useTranslation();
  const { id: careRecipientId } = careRecipient;
  const name = getCallName(careRecipient);
  // Concerns the button to further visits only; whether the rota is shown at all was settled by
  // seesRota in LinkedCareRecipient.
  const seesMore = useHasPermission(VIEW_CARE_RECIPIENT_ROTA_ADDITIONAL_VISITS, careRecipientId);
  return (
    <>
      <RefreshBanner isFetching={rota.loading} lastSyncAt={readISO(rota.lastSyncAt)} />
      <NextVisitCard careRecipient={careRecipient} upcomingVisits={rota} />
      {seesMore ? (
        <Button
          secondary
          text={t('care_recipient.next_visit.see_upcoming_visits')}
          clickHandler={() =>
            NavigationService.navigate(MainStackScreen.UPCOMING_VISITS, { careRecipientId })
          }
          style={styles.more}
        />
      ) : null}
      <ThemedText regular color="darkGray" textAlign="center" style={styles.previous}>
        {t('care_recipient.next_visit.previous_visits', { name })}
      </ThemedText>
    </>
  );
}

/**
 * Kept apart from CareRecipient so that its hooks run only when there is a client. Log and rota
 * are therefore not asked for while it is still open whether the carer is linked.
 */
function LinkedCareRecipient({ careRecipient }: Client) {
  const { id } = careRecipient;
  const { params } = useRoute<PageRoute<'CareRecipient'>>();
  const dispatch = useDispatch();
  const me = useSelector(getCurrentUser);
  const seesRota = useSelector((state: RootState) => maySeeRota(state, id));
  const hasStarted = useSelector((state: RootState) =>
    hasActiveOrInactiveVisitStartedForCareRecipient(state, id),
  );
  const startedVisit = useSelector((state: RootState) => getStartedOngoingVisitForCareRecipient(state, id));
  // The visit named by the route goes before one already started: with 'v1' in the route and 'v2'
  // started, 'v1' is used. With neither it stays undefined and the visit counts as unscheduled.
  const visitId = params.visitId ?? startedVisit?.visitId;
  // Of a planned visit, the way to it says why it is closed.
  const mayStart = useHasPermission(VISIT_START, id);
  // One log for both the list and LastVisit, so the two cannot show different states of it.
  const log = useCareLog({ recipientId: id });
  const { rota, refresh: refreshRota } = useRota(id);
  useScreenView('View Care Recipient Page - Clients', () => ({
    care_recipient_id: id,
    visit_id: visitId,
    hasVisitStartedForCareRecipient: hasStarted,
  }));

  // Replaces the log's own refresh in what CareLogList receives, so that one pull renews both. The
  // rota is left out when offline, while the log is told either way.
  const refresh = () => {
    log.refresh();
    if (log.isOnline) refreshRota();
  };
  // Without a signed-in user there is no carer id to start the visit for, so the press does
  // nothing and is not tracked either.
  const start = () => {
    if (!me) return;
    const attributes = { care_recipient_id: id, visit_id: visitId };
    void AnalyticsService.track('Start Report - Report Submission', attributes);
    const options = { skip_navigate_to_care_recipient: true };
    // An undefined visitId is turned into null here, so an unscheduled visit reaches the action as
    // an explicit null. The analytics event above keeps the undefined.
    dispatch(attemptStartVisit(id, me.id, visitId ?? null, null, options));
  };

  // The list counts as refreshing only while log and rota both load: as soon as one of them is
  // done, the sign goes, even if the other is still under way. The visit button needs the
  // permission or a known visit: a carer without VISIT_START still gets it when the route names
  // 'v1'.
  return (
    <PageContainer>
      <View style={styles.page}>
        <CareLogList
          log={{ ...log, refresh }}
          isRefreshing={log.loading && rota.loading}
          isUnderButton
          trackingSourcePage={MainStackScreen.CARE_RECIPIENTS}
          header={
            <>
              <LastVisit careRecipient={careRecipient} log={log} />
              <OfflineStatus />
              {seesRota ? <ComingVisits careRecipient={careRecipient} rota={rota} /> : null}
            </>
          }
        />
        {mayStart || visitId ? (
          <VisitButton careRecipientId={id} hasStarted={hasStarted} hasVisitId={!!visitId} onPress={start} />
        ) : null}
      </View>
      <InProgressActivitiesBanner />
    </PageContainer>
  );
}

/** One client's home: who comes next, what was reported, and the way into a visit. */
function CareRecipient() {
  const { careRecipientId } = useRoute<PageRoute<'CareRecipient'>>().params;
  const careRecipient = useSelector((state: RootState) => getRecipientById(state, careRecipientId));
  const { isMissing, isLoading, refresh } = useRecipientList();
  // Has to stay above the early returns, because hooks must run in the same order on each render.
  // It is also needed when no client is found, which is where the returns below end the render.
  useLeaveUnlinked(careRecipientId);

  // A client in the store wins over the state of the list, so a failed or running download does
  // not hide a page that can be shown.
  if (careRecipient) return <LinkedCareRecipient careRecipient={careRecipient} />;
  // The list is there but the client is not in it. Nothing is drawn, as the page is about to be
  // left for the unlinked one.
  if (!isMissing) return null;
  return (
    <PageContainer hasLip>{isLoading ? <LoadingRows /> : <NotLoaded onRetry={refresh} />}</PageContainer>
  );
}

export default withProfiler(CareRecipient, { name: 'CareRecipient' });

const styles = StyleSheet.create({
  page: { flex: 1 },
  more: { marginHorizontal: theme.space.med },
  previous: { marginTop: theme.space.med, marginBottom: theme.space.sm, marginHorizontal: theme.space.med },
});
