import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { tellPlannedTimes } from '@/i18n/texts/visitTimes';
import { fromISO } from '@/i18n/times/dates';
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
import { OnlyBackButton } from '@/ui/header/OnlyBackButton';

/** The carer says why the visit took more or less time than planned, or has not left yet and goes back. */
function Reason() {
  const { visitId, durationDiscrepancy } = useRoute<PageRoute<'JustifyVisitDiscrepancy'>>().params;
  const dispatch = useDispatch();
  const { t } = useTranslation();
  const navigation = useNavigation();
  const visit = useSelector(getOngoingVisit);
  const handsReportIn = useSelector(shouldAutoCompleteVisitAfterCheckout);

  const stay = useEffectEvent(() => {
    dispatch(checkOutTakenBack(visitId));
    closeWithoutAsking(() =>
      NavigationService.navigate(MainStackScreen.VISIT_PAGE, { careRecipientId: visit!.careRecipientId }),
    );
  });
  useLayoutEffect(() => {
    navigation.setOptions({ headerLeft: () => <OnlyBackButton onPress={() => stay()} /> });
  }, [navigation]);

  const leftAt = visit?.checkOut?.event.timestamp;
  const time = leftAt && tellPlannedTimes({ start_at: fromISO(leftAt).toLocal().toISO() });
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

const JustifyVisitDiscrepancy = () => (
  <VisitOnScreen>
    <Reason />
  </VisitOnScreen>
);

export default withProfiler(JustifyVisitDiscrepancy, { name: 'JustifyVisitDiscrepancy' });
