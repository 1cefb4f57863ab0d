/*
 * Asks the carer to confirm a check-in to the visit named in the route, and dispatches it with the
 * verification method NONE. The visit and the client shown come from the store, while the id to
 * check in to comes from the route. The two must agree: as soon as they differ, or the client is
 * gone, the page renders nothing and goes to the visits. The planned times are shown only if there
 * are some.
 */
import { useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getFullname } from '@/domain/personNames';
import { PresenceVerificationMethod } from '@/domain/presenceVerification';
import { haveSameTimes, tellPlannedTimes } from '@/i18n/texts/visitTimes';
import { NavigationService } from '@/navigation/navigationService';
import type { PageRoute } from '@/navigation/routeParams';
import { MainStackScreen } from '@/navigation/routes';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import type { RootState } from '@/state/rootState';
import { getPlannedTimes } from '@/state/visit/plannedTimesSelectors';
import { attemptCheckIn } from '@/state/visit/visitActions';
import { getCurrentVisitRecipient, getOngoingVisit, getOngoingVisitId } from '@/state/visit/visitSelectors';
import { Button } from '@/ui/buttons/Button';
import { PersonPicture } from '@/ui/lists/PersonPicture';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { underButton } from '@/ui/page/underButton';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { once } from '@/utils/once';
import { useLeaving } from './usePresenceCheck';

/** Where nothing proves that the carer is there, the carer says so. */
function CheckInConfirmation() {
  // The visit that the page was opened for. It stays fixed while the ongoing visit in the store
  // may change underneath.
  const { visitId } = useRoute<PageRoute<'CheckInConfirmation'>>().params;
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const activeVisitId = useSelector(getOngoingVisitId);
  const recipient = useSelector(getCurrentVisitRecipient);
  // haveSameTimes takes the place of the usual comparison by reference, so a new object with the
  // same times causes no render.
  const planned = useSelector(
    (state: RootState) => getPlannedTimes(state, getOngoingVisit(state)),
    haveSameTimes,
  );
  // Passed as a function, and with optional access, because the client may be missing when this
  // runs.
  useScreenView('View Check-in screen - Report Submission', () => ({
    care_recipient_id: recipient?.id,
    visit_id: activeVisitId,
  }));

  // The wrapper made by once has to outlive a render: made anew each time, it would let a second
  // tap after a re-render dispatch again. Another visitId gets a wrapper of its own.
  const checkIn = useMemo(() => {
    const presence_verification = { presence_verification_method: [PresenceVerificationMethod.NONE] };
    return once(() => dispatch(attemptCheckIn({ presence_verification }, visitId)));
  }, [dispatch, visitId]);

  // The office may have taken the visit away meanwhile.
  const isOver = !recipient || activeVisitId !== visitId;
  // Leaving is handed to a hook instead of being called here, since navigating is a side effect
  // that does not belong in a render.
  useLeaving(isOver, () => NavigationService.navigate(MainStackScreen.VISITS));
  // Must stay below all the hooks, which have to run in the same order on each render. It also
  // tells the compiler that recipient is set from here on.
  if (isOver) return null;
  return (
    <PageContainer>
      <ScrollView contentContainerStyle={styles.content}>
        <PageHeading
          title={t('check_in_confirmation_page.confirm_check_in', { careRecipientName: recipient.firstname })}
          question={{
            picture: (
              <View style={styles.person}>
                <PersonPicture person={recipient} size={theme.imageSizes.xl} />
                <ThemedText fontSize="h5" fontWeight="bold" textAlign="center">
                  {getFullname(recipient)}
                </ThemedText>
                {planned ? (
                  <ThemedText regular textAlign="center" color="darkGray">
                    {tellPlannedTimes(planned)}
                  </ThemedText>
                ) : null}
              </View>
            ),
          }}
        />
      </ScrollView>
      <Button
        primary
        floating
        text={t('check_in_confirmation_page.confirmed_check_in')}
        accessibilityLabel={t('spoken.confirm_check_in')}
        clickHandler={checkIn}
      />
    </PageContainer>
  );
}

/**
 * Pages that import the default get the profiled component; the bare one is not exported.
 */
export default withProfiler(CheckInConfirmation, { name: 'CheckInConfirmation' });

/**
 * flexGrow lets the content fill a tall screen and still scroll on a low one. The space kept free
 * for the floating button is smaller than underButton gives by theme.space.med.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: underButton.paddingBottom - theme.space.med },
  person: { alignItems: 'center', gap: theme.space.med, paddingVertical: theme.space.lg },
});
