import { useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { OfflineCarePlanStatus } from '@/modules/CarePlan/OfflineCarePlanStatus';
import { NavigationService } from '@/navigation/navigationService';
import type { PageRoute } from '@/navigation/routeParams';
import { MainStackScreen } from '@/navigation/routes';
import { useScreenView } from '@/services/useScreenView';
import { withProfiler } from '@/services/withProfiler';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import { FormScrollView } from '@/ui/FormScrollView';
import { Heading } from '@/ui/Heading';
import { PageContainer } from '@/ui/PageContainer';
import { PageHeading } from '@/ui/PageHeading';
import { PressableListItem } from '@/ui/PressableListItem';
import { theme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import {
  groupCarePlanByAdditionalAssessmentCategories,
  groupCarePlanByCategory,
  type CarePlanCategoryGroup,
} from './groupCarePlan';
import { NoContent } from './NoContent';

const hasContent = ({ has_content }: CarePlanCategoryGroup) => has_content;

function BetaCarePlan() {
  const { t } = useTranslation();
  const { careRecipient, carePlan } = useRoute<PageRoute<'BetaCarePlan'>>().params;
  const isOnline = useSelector(isNetworkAvailable);
  const initial = useMemo(() => (carePlan ? groupCarePlanByCategory(carePlan) : []), [carePlan]);
  const additional = useMemo(
    () => (carePlan ? groupCarePlanByAdditionalAssessmentCategories(carePlan) : []),
    [carePlan],
  );
  useScreenView('View care plan - Beta Care Planning', () => ({ care_recipient_id: careRecipient.id }));

  const title = t('care_plan.beta_care_plan.care_plan_by_category_header');
  if (!carePlan) {
    const reason = isOnline
      ? t('care_plan.beta_care_plan.not_loaded')
      : t('care_plan.beta_care_plan.network_not_available');
    return <NoContent title={title} subtitle={reason} mood={isOnline ? 'think' : 'sleep'} />;
  }
  if (![...initial, ...additional].some(hasContent)) {
    const careRecipientFirstname = careRecipient.firstname;
    const subtitle = t('care_plan.beta_care_plan.no_content_in_care_plan', { careRecipientFirstname });
    return <NoContent title={title} subtitle={subtitle} />;
  }
  return (
    <PageContainer>
      <PageHeading title={title} />
      <FormScrollView>
        <OfflineCarePlanStatus />
        <CarePlanSection
          title={t('care_plan.beta_care_plan.initial_categories')}
          subtitle={t('care_plan.beta_care_plan.initial_categories_subtitle')}
          groups={initial}
        />
        {additional.length ? (
          <CarePlanSection
            title={t('care_plan.beta_care_plan.additional_categories')}
            subtitle={t('care_plan.beta_care_plan.additional_categories_subtitle')}
            groups={additional}
          />
        ) : null}
      </FormScrollView>
    </PageContainer>
  );
}

interface Section {
  title: string;
  subtitle: string;
  groups: CarePlanCategoryGroup[];
}

function CarePlanSection({ title, subtitle, groups }: Section) {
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
          onPress={() => NavigationService.navigate(MainStackScreen.CARE_PLAN_CATEGORY, { category })}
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
