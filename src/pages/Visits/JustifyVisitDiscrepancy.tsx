/*
 * Asks for a note on why the visit's length differed from the plan and sends it along with a new
 * attempt to check out. The way forward is submitting the form; the way back withdraws the
 * check-out and returns to the visit page. The texts depend on the sign of the discrepancy and on
 * whether checking out also hands the report in.
 */
import { useRoute } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { tellMoment } from '@/i18n/texts/visitTimes';
import { NoteTakingScreen } from '@/modules/NoteTaking/NoteTakingScreen';
import { VisitOnScreen } from '@/modules/ObservationRecords/VisitOnScreen';
import { NavigationService } from '@/navigation/navigationService';
import type { PageRoute } from '@/navigation/routeParams';
import { MainStackScreen } from '@/navigation/routes';
import { closeWithoutAsking } from '@/services/phone/openForms';
import { withProfiler } from '@/services/vendors/withProfiler';
import { attemptCheckOut, checkOutTakenBack } from '@/state/visit/visitActions';
import { getOngoingVisit, shouldAutoCompleteVisitAfterCheckout } from '@/state/visit/visitSelectors';
import { Form } from '@/ui/fields/Form';
import { useOnlyBackButton } from '@/ui/header/OnlyBackButton';

/** The carer says why the visit took more or less time than planned, or has not left yet and goes back. */
function Reason() {
  const { visitId, durationDiscrepancy } = useRoute<PageRoute<'JustifyVisitDiscrepancy'>>().params;
  const dispatch = useDispatch();
  const { t } = useTranslation();
  const visit = useSelector(getOngoingVisit);
  // Changes only the button's text here; the same action is dispatched either way.
  const handsReportIn = useSelector(shouldAutoCompleteVisitAfterCheckout);

  // Going back means the carer has not left yet, so the check-out is withdrawn before the visit
  // page opens. The recipient's id comes from the visit of this render, so the dispatch just
  // before cannot take it away.
  useOnlyBackButton(() => {
    dispatch(checkOutTakenBack(visitId));
    // The back press is itself the decision to leave, so guards that consult
    // `mayCloseWithoutAsking` let this navigation through.
    closeWithoutAsking(() =>
      NavigationService.navigate(MainStackScreen.VISIT_PAGE, { careRecipientId: visit!.careRecipientId }),
    );
  });

  // Missing when there is no ongoing visit or no check-out on it. The subtitle then consists of
  // its first line alone, as the filter removes the empty part before joining.
  const leftAt = visit?.checkOut?.event.timestamp;
  const time = leftAt && tellMoment(leftAt);
  // Picks the translation keys: 15 gives 'longer_title', -15 gives 'shorter_title'. Zero would
  // fall under 'shorter'.
  const difference = durationDiscrepancy > 0 ? 'longer' : 'shorter';
  return (
    <Form
      initialValues={{ note: '' }}
      onSubmit={({ note }) =>
        void dispatch(attemptCheckOut({ visit_duration_discrepancy_reason: note }, visitId))
      }
    >
      <NoteTakingScreen
        required
        buttonTitle={t(
          handsReportIn ? 'visit_page.submit_report.submit' : 'visit_page.check_out_list_item.check_out',
        )}
        heading={{
          title: t(`visit_page.discrepancy.${difference}_title`),
          subtitle: [
            t(`visit_page.discrepancy.${difference}_subtitle`),
            time && t('visit_page.discrepancy.check_out_time', { time }),
          ]
            .filter(Boolean)
            .join('\n'),
        }}
      />
    </Form>
  );
}

/**
 * `Reason` is a component of its own so that its hooks run inside `VisitOnScreen` and not beside
 * it.
 */
const JustifyVisitDiscrepancy = () => (
  <VisitOnScreen>
    <Reason />
  </VisitOnScreen>
);

export default withProfiler(JustifyVisitDiscrepancy, { name: 'JustifyVisitDiscrepancy' });
