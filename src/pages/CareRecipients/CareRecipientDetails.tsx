/*
 * Shows a client's profile, a short summary and links to the pages that hold the rest.
 * CareRecipientDetails finds the client in the store and Details draws the page, with the care
 * plan, its permissions and its refresh coming from useCarePlan. Summary and highlights are read
 * from the client record, so they do not wait for the plan. The plan's links do: they appear once
 * a plan is held or the loading has ended.
 */
import { useRoute } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { AgencyPermissions } from '@/domain/permissions';
import { getCallName } from '@/domain/personNames';
import { readISO } from '@/i18n/times/dates';
import { OfflineStatus } from '@/modules/NetworkStatus/OfflineStatus';
import { useHasPermission } from '@/modules/PermissionControl/useHasPermission';
import { NavigationService } from '@/navigation/navigationService';
import type { PageRoute } from '@/navigation/routeParams';
import { MainStackScreen } from '@/navigation/routes';
import { isDSCRRequirementsEnabled } from '@/services/vendors/featureFlags';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { getRecipientById } from '@/state/careRecipients/careRecipientsSelectors';
import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';
import { orvaneFeatureFlagEnabledForAgency } from '@/state/orvaneFeatureFlags/orvaneFeatureFlagsSelectors';
import { OrvaneFeatureFlag } from '@/state/orvaneFeatureFlags/orvaneFeatureFlagsTypes';
import type { RootState } from '@/state/rootState';
import { Card } from '@/ui/lists/Card';
import { LoadingRows } from '@/ui/lists/LoadingRows';
import { PressableListItem } from '@/ui/lists/PressableListItem';
import { PullToRefresh } from '@/ui/lists/PullToRefresh';
import { RefreshBanner } from '@/ui/lists/RefreshBanner';
import { PageContainer } from '@/ui/page/PageContainer';
import { useStickyHead } from '@/ui/screen/useStickyHead';
import { theme } from '@/ui/theme';
import { CarePlanLinks } from './CarePlanLinks';
import { textOf } from './clientFacts';
import { FactList, Facts } from './FactList';
import { ProfileHeader } from './ProfileHeader';
import { getSummary } from './summaryFacts';
import { useCarePlan } from './useCarePlan';

const { HIDE_RECIPIENT_PHONE_NUMBER } = OrvaneFeatureFlag;

function AboutMeSummary({ careRecipient }: { careRecipient: CareRecipientRecord }) {
  const { t } = useTranslation();
  const hidesPhoneNumber = useSelector((state: RootState) =>
    orvaneFeatureFlagEnabledForAgency(state, HIDE_RECIPIENT_PHONE_NUMBER, true),
  );
  // The flag is handed on to getSummary, which decides on the facts; the card below draws whatever
  // comes back.
  const facts = getSummary(careRecipient, t, hidesPhoneNumber);
  // With no facts at all the whole card is left out, since an empty one would still take up its
  // frame and margin.
  if (!facts.length) return null;
  return (
    <Card style={styles.summary}>
      <FactList>
        <Facts facts={facts} />
      </FactList>
    </Card>
  );
}

function AboutMeLinks({ careRecipient }: { careRecipient: CareRecipientRecord }) {
  const { t } = useTranslation();
  const firstname = getCallName(careRecipient);
  // Highlights get a link only when textOf finds some text in them, so nobody is led to an empty
  // page. The link to About Me is there in each case, and the feature flag changes just its label,
  // not where it leads.
  return (
    <>
      {textOf(careRecipient.highlights) ? (
        <PressableListItem
          testID="highlights"
          label={t('care_plan.highlights.title')}
          accessibilityLabel={t('care_recipient_details.view_care_plan_highlights')}
          onPress={() =>
            NavigationService.navigate(MainStackScreen.HIGHLIGHTS, { careRecipientId: careRecipient.id })
          }
        />
      ) : null}
      <PressableListItem
        testID="about-me"
        label={
          isDSCRRequirementsEnabled()
            ? t('care_recipient_details.client_information')
            : t('care_recipient_details.about_firstname', { firstname })
        }
        accessibilityLabel={t('care_recipient_details.view_about_me')}
        onPress={() =>
          NavigationService.navigate(MainStackScreen.ABOUT_ME, { careRecipientId: careRecipient.id })
        }
      />
    </>
  );
}

/**
 * Takes a client that is certain to exist, so useCarePlan can be called without a check;
 * CareRecipientDetails draws nothing when there is none.
 */
function Details({ careRecipient }: { careRecipient: CareRecipientRecord }) {
  const { t } = useTranslation();
  // The indices count the direct children of the ScrollView. A child put in ahead of ProfileHeader
  // would shift what they point to.
  const stickyHead = useStickyHead();
  // The flags have separate uses: mayView decides whether anything of the plan is drawn, canFetch
  // whether it can be refreshed, and isLoading only which of the two forms is shown.
  const { carePlan, lastSyncAt, mayView, canFetch, isLoading, refresh } = useCarePlan(careRecipient);
  // Chooses how a refresh is shown. With the permission the pull sign is invisible and has no
  // title, and the banner tells of loading and the last sync instead; without it the pull sign
  // does so alone. The banner also needs canFetch, as there is nothing to renew otherwise.
  const hasRefreshBanner = !!useHasPermission(AgencyPermissions.LIST_REFRESH_PULLDOWN_VIEW);
  // The two plan conditions near the end exclude each other. Loading without a plan gives the
  // placeholder rows; loading with a plan gives the links; not loading gives the links too, even
  // with a null plan, which CarePlanLinks accepts. If mayView is false, neither is drawn. Changing
  // one condition means changing the other, or both or none could show.
  return (
    <PageContainer>
      <ScrollView
        testID="scroll-view-care-plan"
        stickyHeaderIndices={stickyHead}
        contentContainerStyle={styles.content}
        refreshControl={
          <PullToRefresh
            enabled={canFetch}
            invisible={hasRefreshBanner}
            title={hasRefreshBanner ? undefined : t('care_recipient_details.refreshing_list')}
            refreshing={isLoading}
            onRefresh={refresh}
          />
        }
      >
        <ProfileHeader careRecipient={careRecipient} />
        <OfflineStatus message={t('care_recipient_details.care_plan_data_might_not_be_up_to_date')} />
        {hasRefreshBanner && canFetch ? (
          <RefreshBanner isFetching={isLoading} lastSyncAt={readISO(lastSyncAt)} style={styles.refresh} />
        ) : null}
        <AboutMeSummary careRecipient={careRecipient} />
        <AboutMeLinks careRecipient={careRecipient} />
        {/* What the phone holds can be read while a newer plan is on its way. */}
        {mayView && isLoading && !carePlan ? <LoadingRows testID="loading-care-plan" /> : null}
        {mayView && (!isLoading || carePlan) ? (
          <CarePlanLinks careRecipient={careRecipient} carePlan={carePlan} />
        ) : null}
      </ScrollView>
    </PageContainer>
  );
}

/** Who a client is, how to get in, and the ways to everything else that is known. */
function CareRecipientDetails() {
  const { careRecipientId } = useRoute<PageRoute<'CareRecipientDetails'>>().params;
  const careRecipient = useSelector((state: RootState) => getRecipientById(state, careRecipientId));
  // Takes the id from the route and not from the record, so the view can be reported even when the
  // client is not in the store.
  useScreenView('View overall care plan - Care Planning', () => ({ care_recipient_id: careRecipientId }));
  // Reads the client from the store on each change, so the page empties if the client is taken
  // away while it is open.
  return careRecipient ? <Details careRecipient={careRecipient} /> : null;
}

export default withProfiler(CareRecipientDetails, { name: 'CareRecipientDetails' });

const styles = StyleSheet.create({
  content: { paddingBottom: theme.space.med },
  // The head's own distance is enough.
  refresh: { marginTop: -theme.space.sm },
  summary: { marginBottom: theme.space.med },
});
