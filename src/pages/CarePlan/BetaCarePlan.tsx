import { useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getFirstname, getLastname } from '@/domain/personNames';
import { OfflineCarePlanStatus } from '@/modules/CarePlan/OfflineCarePlanStatus';
import { CareRecipientHeading } from '@/modules/VisitPageHeading/CareRecipientHeading';
import { NavigationService } from '@/navigation/navigationService';
import type { PageRoute } from '@/navigation/routeParams';
import { MainStackScreen } from '@/navigation/routes';
import { useScreenView } from '@/services/useScreenView';
import { withProfiler } from '@/services/withProfiler';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import { getCarePlan } from '@/state/carePlan/carePlanActions';
import { getCarePlanByCareRecipientId } from '@/state/carePlan/carePlanSelectors';
import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';
import { Heading } from '@/ui/Heading';
import { LoadingRows } from '@/ui/LoadingRows';
import { PageContainer } from '@/ui/PageContainer';
import { PressableListItem } from '@/ui/PressableListItem';
import { theme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { useStickyHead } from '@/ui/useStickyHead';
import {
  groupCarePlanByAdditionalAssessmentCategories,
  groupCarePlanByCategory,
  type CarePlanCategoryGroup,
} from './groupCarePlan';
import { NoContent } from './NoContent';

const hasContent = ({ has_content }: CarePlanCategoryGroup) => has_content;

/** The plan as it lies on the phone; a newer one takes its place as soon as it has arrived. */
function BetaCarePlan() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const stickyHead = useStickyHead();
  const { careRecipient } = useRoute<PageRoute<'BetaCarePlan'>>().params;
  const { carePlan, loading } = useSelector(getCarePlanByCareRecipientId(careRecipient.id));
  const isOnline = useSelector(isNetworkAvailable);
  const initial = useMemo(() => (carePlan ? groupCarePlanByCategory(carePlan) : []), [carePlan]);
  const additional = useMemo(
    () => (carePlan ? groupCarePlanByAdditionalAssessmentCategories(carePlan) : []),
    [carePlan],
  );
  useScreenView('View care plan - Beta Care Planning', () => ({ care_recipient_id: careRecipient.id }));

  const title = t('care_plan.beta_care_plan.care_plan_by_category_header');
  const page = { careRecipient, title };
  if (!carePlan && !isOnline) {
    const reason = t('care_plan.beta_care_plan.network_not_available');
    return <NoContent {...page} subtitle={reason} mood="sleep" />;
  }
  const heading = <CareRecipientHeading {...page} />;
  if (!carePlan && loading) {
    return (
      <PageContainer>
        {heading}
        <LoadingRows />
      </PageContainer>
    );
  }
  if (!carePlan) {
    const reason = t('care_plan.beta_care_plan.not_loaded');
    const retry = () => dispatch(getCarePlan(careRecipient.id));
    return <NoContent {...page} subtitle={reason} mood="think" onRetry={retry} />;
  }
  if (![...initial, ...additional].some(hasContent)) {
    const careRecipientFirstname = getFirstname(careRecipient, getLastname(careRecipient));
    const subtitle = t('care_plan.beta_care_plan.no_content_in_care_plan', { careRecipientFirstname });
    return <NoContent {...page} subtitle={subtitle} />;
  }
  return (
    <PageContainer>
      <ScrollView stickyHeaderIndices={stickyHead}>
        {heading}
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

interface Section {
  title: string;
  subtitle: string;
  groups: CarePlanCategoryGroup[];
  careRecipient: CareRecipientRecord;
}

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
          key={category.title}
          label={category.title}
          labelColor={category.has_content ? undefined : 'darkGray'}
          accessibilityLabel={t('care_plan.beta_care_plan.view_care_plan_category')}
          disabled={!category.has_content}
          onPress={() =>
            NavigationService.navigate(MainStackScreen.CARE_PLAN_CATEGORY, { careRecipient, category })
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
