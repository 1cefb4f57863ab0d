/*
 * The page on which a carer leaves a visit plan that was chosen for a visit. The button at the
 * bottom asks for confirmation; on a yes, the link between visit and plan is removed if recording
 * is allowed, and the page closes. All three IDs come from the route, and the unlink action needs
 * every one of them.
 */
import { useRoute } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useMayRecord } from '@/modules/ObservationRecords/useMayRecord';
import { useAsk } from '@/modules/Questions/useAsk';
import { NavigationService } from '@/navigation/navigationService';
import type { PageRoute } from '@/navigation/routeParams';
import AnalyticsService from '@/services/vendors/analytics';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { unlinkPartnerVisitFromOrvaneVisit } from '@/state/visits/visitsActions';
import { Button } from '@/ui/buttons/Button';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { underButton } from '@/ui/page/underButton';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { once } from '@/utils/once';

/** The way out of a plan that was chosen by mistake. */
function UnselectVisitPlan() {
  const { careRecipientId, visitId, visitPlanId } = useRoute<PageRoute<'UnselectVisitPlan'>>().params;
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const ask = useAsk();
  // Gives a function rather than an answer, so the check can be made at the moment of confirming
  // instead of at render.
  const mayRecord = useMayRecord(visitId);
  useScreenView('Exit visit plan', () => ({
    visit_id: visitId,
    visit_plan_id: visitPlanId,
    care_recipient_id: careRecipientId,
  }));

  // Runs after the confirmation. The analytics event isn't awaited, so it can't hold up the
  // unlinking.
  const exitPlan = () => {
    // If recording isn't allowed, the link stays and nothing is tracked, but the page still
    // closes.
    if (mayRecord()) {
      void AnalyticsService.track('User confirmed visit plan unlinking', {
        visitId,
        visitPlanId,
        careRecipientId,
      });
      // Dispatched before going back, while the page and its route params are still there.
      dispatch(unlinkPartnerVisitFromOrvaneVisit(visitId, visitPlanId, careRecipientId));
    }
    // Outside the condition on purpose of the flow: both outcomes leave the page.
    NavigationService.goBack();
  };
  // Wrapped in once, and anew for each question: a double tap on the confirm button would
  // otherwise unlink twice and go back two pages, while a question that was cancelled can be asked
  // again.
  const confirm = () =>
    ask({
      title: 'Are you sure you want to exit this visit plan?',
      dismissText: t('global.cancel'),
      confirmText: "Yes, I'm sure",
      onConfirm: once(exitPlan),
    });

  return (
    <PageContainer>
      <ScrollView contentContainerStyle={underButton}>
        <PageHeading title="Checked into the wrong visit plan?" />
        <View style={styles.texts}>
          <ThemedText regular>
            If the tasks and medications listed are not what you expect you may have checked into the wrong
            visit plan.
          </ThemedText>
          <ThemedText regular>
            You can exit this plan and continue to provide care for this client by selecting tasks and
            medications planned for today.
          </ThemedText>
        </View>
      </ScrollView>
      <Button primary floating text="Exit visit plan" clickHandler={confirm} />
    </PageContainer>
  );
}

export default withProfiler(UnselectVisitPlan, { name: 'UnselectVisitPlan' });

const styles = StyleSheet.create({ texts: { padding: theme.space.med, gap: theme.space.med } });
