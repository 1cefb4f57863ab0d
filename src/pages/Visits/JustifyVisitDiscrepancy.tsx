import { useRoute } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { useSelector, useStore } from 'react-redux';
import { NoteTakingScreen } from '@/modules/NoteTaking/NoteTakingScreen';
import type { PageRoute } from '@/navigation/routeParams';
import { useBackButton } from '@/services/phone/useBackButton';
import { withProfiler } from '@/services/vendors/withProfiler';
import type { RootState } from '@/state/rootState';
import { attemptCheckOut } from '@/state/visit/visitActions';
import { getOngoingVisit, shouldAutoCompleteVisitAfterCheckout } from '@/state/visit/visitSelectors';
import { Form } from '@/ui/fields/Form';

/** In which a check-out that passes its checks has gone through. */
const checkOutInMs = 1500;

/** The carer says why the visit took more or less time than planned. There is no way back from here. */
function JustifyVisitDiscrepancy() {
  const { visitId, visitValidationOptions, durationDiscrepancy } =
    useRoute<PageRoute<'JustifyVisitDiscrepancy'>>().params;
  const { dispatch, getState } = useStore<RootState>();
  const { t } = useTranslation();
  const handsReportIn = useSelector(shouldAutoCompleteVisitAfterCheckout);
  useBackButton(() => undefined);

  const checkOut = async ({ note }: { note: string }) => {
    const options = { ...visitValidationOptions, visit_duration_discrepancy_reason: note };
    dispatch(attemptCheckOut(options, visitId));
    await new Promise((resolve) => setTimeout(resolve, checkOutInMs));
    // Whoever was stopped by another check tries again.
    const visit = getOngoingVisit(getState());
    return visit?.visitId !== visitId || !!visit.checkOut?.is_complete;
  };

  const difference = durationDiscrepancy > 0 ? 'longer' : 'shorter';
  return (
    <Form initialValues={{ note: '' }} onSubmit={checkOut}>
      <NoteTakingScreen
        required
        buttonTitle={t(
          handsReportIn ? 'visit_page.submit_report.submit' : 'visit_page.check_out_list_item.check_out',
        )}
        heading={{
          title: t(`visit_page.discrepancy.${difference}_title`),
          subtitle: t(`visit_page.discrepancy.${difference}_subtitle`),
        }}
      />
    </Form>
  );
}

export default withProfiler(JustifyVisitDiscrepancy, { name: 'JustifyVisitDiscrepancy' });
