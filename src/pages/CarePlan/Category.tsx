/*
 * Shows one category of a care plan, found by the id in the route. The plan comes from the store
 * and is grouped again by findCategory, so the page follows a newer plan while it is open. What
 * has no content ends in NoContent; the rest goes to the cards for the summary, the tasks and the
 * risks.
 */
import { useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { OfflineCarePlanStatus } from '@/modules/CarePlan/OfflineCarePlanStatus';
import { useClientOnPage } from '@/modules/ClientAccess/useClientOnPage';
import { CareRecipientHeading } from '@/modules/VisitPageHeading/CareRecipientHeading';
import type { PageRoute } from '@/navigation/routeParams';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import { getCarePlanByCareRecipientId } from '@/state/carePlan/carePlanSelectors';
import { PageContainer } from '@/ui/page/PageContainer';
import { ReadingScrollView } from '@/ui/page/ReadingScrollView';
import { useStickyHead } from '@/ui/screen/useStickyHead';
import { Risks, Summary, Tasks } from './categorySections';
import { findCategory } from './groupCarePlan';
import { NoContent } from './NoContent';

/** All that the plan says about one side of a client's life. */
function Category() {
  const { t } = useTranslation();
  const stickyHead = useStickyHead();
  const { categoryId } = useRoute<PageRoute<'Category'>>().params;
  const careRecipient = useClientOnPage();
  const { carePlan } = useSelector(getCarePlanByCareRecipientId(careRecipient.id));
  // Undefined without a plan, and also when no group has this id. That can happen to an additional
  // category as soon as a newer plan no longer holds its risks.
  const category = useMemo(() => carePlan && findCategory(carePlan, categoryId), [carePlan, categoryId]);
  const isOnline = !!useSelector(isNetworkAvailable);
  // Without a category there is no title to send, so the callback returns undefined.
  useScreenView('View care plan - Beta Care Planning', () =>
    category ? { category: category.title } : undefined,
  );

  // One check for a category that is not found and one that is empty. The empty one still has its
  // own title to show; the other falls back on the general heading.
  if (!category?.has_content) {
    const title = category?.title ?? t('care_plan.beta_care_plan.care_plan_by_category_header');
    const subtitle = t('care_plan.beta_care_plan.no_content_available_in_category');
    return <NoContent careRecipient={careRecipient} title={title} subtitle={subtitle} />;
  }
  // Additional categories are built without a summary and with an empty list of tasks, so those
  // two cards would have nothing to say and are left out.
  return (
    <PageContainer>
      <ReadingScrollView stickyHeaderIndices={stickyHead}>
        <CareRecipientHeading careRecipient={careRecipient} title={category.title} />
        <OfflineCarePlanStatus />
        {category.is_additional_category ? null : (
          <>
            <Summary summary={category.summary} />
            <Tasks schedules={category.task_schedules} isOnline={isOnline} />
          </>
        )}
        <Risks risks={category.risk_assessments} />
      </ReadingScrollView>
    </PageContainer>
  );
}

export default withProfiler(Category, { name: 'Category' });
