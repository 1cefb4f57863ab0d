/*
 * Shows a client's care plan as a list of categories, each of which opens a page of its own.
 * BetaCarePlan reads the plan and its loading state from the store and settles on one of four
 * outcomes: the plan, word that the phone is offline, an offer to try again, or loading rows.
 * Categories then groups the plan and hands the initial and the additional groups to a
 * CarePlanSection each. A tap passes on ids alone, and the category page looks its content up in
 * the store again.
 */
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { CarePlanRecord } from '@/domain/carePlan';
import { getCallName } from '@/domain/personNames';
import { OfflineCarePlanStatus } from '@/modules/CarePlan/OfflineCarePlanStatus';
import { useClientOnPage } from '@/modules/ClientAccess/useClientOnPage';
import { CareRecipientHeading } from '@/modules/VisitPageHeading/CareRecipientHeading';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import { getCarePlan } from '@/state/carePlan/carePlanActions';
import { getCarePlanByCareRecipientId } from '@/state/carePlan/carePlanSelectors';
import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';
import { LoadingRows } from '@/ui/lists/LoadingRows';
import { PressableListItem } from '@/ui/lists/PressableListItem';
import { PageContainer } from '@/ui/page/PageContainer';
import { useStickyHead } from '@/ui/screen/useStickyHead';
import { Heading } from '@/ui/text/Heading';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { type CarePlanCategoryGroup, groupCarePlan } from './groupCarePlan';
import { NoContent } from './NoContent';

/**
 * Given to some() below, so that a single category with something in it is enough for the whole
 * list to show.
 */
const hasContent = ({ has_content }: CarePlanCategoryGroup) => has_content;

/**
 * carePlan is not optional here: BetaCarePlan has to make sure of it before it renders Categories.
 */
interface Plan {
  careRecipient: CareRecipientRecord;
  title: string;
  carePlan: CarePlanRecord;
}

function Categories({ careRecipient, title, carePlan }: Plan) {
  const { t } = useTranslation();
  const stickyHead = useStickyHead();
  // Grouping goes through the tasks and risks anew for each category, so it is done again only
  // when the store hands over another plan object.
  const { initial, additional } = useMemo(() => groupCarePlan(carePlan), [carePlan]);
  // Additional groups exist only where there are risks, so this holds when no initial category has
  // content and no group was added. The hooks stay above this return, because React needs the same
  // hooks in the same order at each render.
  if (![...initial, ...additional].some(hasContent)) {
    const careRecipientFirstname = getCallName(careRecipient);
    const subtitle = t('care_plan.beta_care_plan.no_content_in_care_plan', { careRecipientFirstname });
    return <NoContent careRecipient={careRecipient} title={title} subtitle={subtitle} />;
  }
  return (
    <PageContainer>
      <ScrollView stickyHeaderIndices={stickyHead}>
        <CareRecipientHeading careRecipient={careRecipient} title={title} />
        <OfflineCarePlanStatus />
        <CarePlanSection
          title={t('care_plan.beta_care_plan.initial_categories')}
          subtitle={t('care_plan.beta_care_plan.initial_categories_subtitle')}
          groups={initial}
          careRecipient={careRecipient}
        />
        {additional.length ? (
          <CarePlanSection
            title={t('care_plan.beta_care_plan.additional_categories')}
            subtitle={t('care_plan.beta_care_plan.additional_categories_subtitle')}
            groups={additional}
            careRecipient={careRecipient}
          />
        ) : null}
      </ScrollView>
    </PageContainer>
  );
}

/** The plan as it lies on the phone; a newer one takes its place as soon as it has arrived. */
function BetaCarePlan() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const careRecipient = useClientOnPage();
  // Loading belongs to the plan of this one client, and the order of the checks below decides how
  // much it counts.
  const { carePlan, loading } = useSelector(getCarePlanByCareRecipientId(careRecipient.id));
  const isOnline = useSelector(isNetworkAvailable);
  useScreenView('View care plan - Beta Care Planning', () => ({ care_recipient_id: careRecipient.id }));

  const page = { careRecipient, title: t('care_plan.beta_care_plan.care_plan_by_category_header') };
  // A plan at hand comes before both the network and the loading state, so neither a refresh nor a
  // lost connection takes it off the screen.
  if (carePlan) return <Categories {...page} carePlan={carePlan} />;
  // Asked before loading, so that a phone without a network gives the reason even while a load is
  // still marked as running.
  if (!isOnline) {
    const reason = t('care_plan.beta_care_plan.network_not_available');
    return <NoContent {...page} subtitle={reason} mood="sleep" />;
  }
  // Online, without a plan and with no load under way: the carer has to be able to start one, as
  // nothing else on this page does.
  if (!loading) {
    const reason = t('care_plan.beta_care_plan.not_loaded');
    // The retry only dispatches. The page changes when the selector returns a plan or a loading
    // state that differs.
    const retry = () => dispatch(getCarePlan(careRecipient.id));
    return <NoContent {...page} subtitle={reason} mood="think" onRetry={retry} />;
  }
  return (
    <PageContainer>
      <CareRecipientHeading {...page} />
      <LoadingRows />
    </PageContainer>
  );
}

/**
 * Both texts come in translated; the section itself looks up only the words that its rows share.
 */
interface Section {
  title: string;
  subtitle: string;
  groups: CarePlanCategoryGroup[];
  careRecipient: CareRecipientRecord;
}

/**
 * An empty category keeps its row and can still be opened. It is drawn quietly with a status line,
 * so that the carer sees that nothing was written, not that the category has been lost.
 */
function CarePlanSection({ title, subtitle, groups, careRecipient }: Section) {
  const { t } = useTranslation();
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <Heading>{title}</Heading>
        <ThemedText regular color="darkGray">
          {subtitle}
        </ThemedText>
      </View>
      {groups.map((category) => (
        <PressableListItem
          key={category.id}
          label={category.title}
          labelColor={category.has_content ? undefined : 'darkGray'}
          accessibilityLabel={t('care_plan.beta_care_plan.view_care_plan_category')}
          isQuiet={!category.has_content}
          status={
            category.has_content ? undefined : t('care_plan.beta_care_plan.no_content_available_in_category')
          }
          onPress={() =>
            NavigationService.navigate(MainStackScreen.CARE_PLAN_CATEGORY, {
              careRecipientId: careRecipient.id,
              categoryId: category.id,
            })
          }
        />
      ))}
    </View>
  );
}

export default withProfiler(BetaCarePlan, { name: 'BetaCarePlan' });

const styles = StyleSheet.create({
  section: { marginBottom: theme.space.med },
  header: { paddingHorizontal: theme.space.med, marginBottom: theme.space.sm },
});
