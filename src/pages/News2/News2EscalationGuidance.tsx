/*
 * Lists the agreed escalation advice under the current score and, at the end of a submission,
 * offers the button that hands the score in. The route parameter showCta tells the two uses apart:
 * the list page sets it to true when submitting, the scoring tools set it to false for reading
 * only. The advice itself comes from guidance.ts, the same source CurrentScore draws on for its
 * single line.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useContext } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { HeldEscalationNotice } from '@/modules/Escalation/officeNotices';
import { useEscalationEvents } from '@/modules/Escalation/useEscalationEvents';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { CareRecipientIdContext, VisitIdContext } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { handInNews2 } from '@/state/visit/visitActions';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/lists/Card';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { underButton } from '@/ui/page/underButton';
import { Heading } from '@/ui/text/Heading';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { CurrentScore } from './CurrentScore';
import { guidance } from './guidance';

/** Whom to call. Opened to look something up, it only leads back. */
function News2EscalationGuidance() {
  // The route may come without parameters, which is read as showCta being false: no notice and no
  // button.
  const { params } = useRoute<RouteProp<{ guidance: { showCta?: boolean } | undefined }>>();
  const careRecipientId = useContext(CareRecipientIdContext) ?? '';
  // A missing visit id is passed on as undefined and not as null, as the reading screens do when
  // they record.
  const visitId = useContext(VisitIdContext) ?? undefined;
  const track = useEscalationEvents('NEWS2 guidance');
  const dispatch = useDispatch();
  // Reached from the Continue button alone. The list page's onSubmit only leads to this page; it
  // is this press that dispatches handInNews2. The dispatch goes before the navigation, so the
  // hand-in is under way when the visit page is asked for.
  const finish = () => {
    track('Confirm escalation advice read');
    dispatch(handInNews2(visitId));
    NavigationService.navigate(MainStackScreen.VISIT_PAGE, { careRecipientId });
  };
  // Headings and lines of advice double as React keys, so a heading must be unique in the guidance
  // and a line unique within its section. The notice and the button hang on the same condition and
  // should change together.
  return (
    <PageContainer>
      {/* Nothing on it can be pressed, so a keyboard scrolls the page itself. */}
      <ScrollView tabIndex={0} contentContainerStyle={underButton}>
        {/* Whoever is rung asks for the date of birth and the NHS number. */}
        <PageHeading showActiveVisitInfo title={'NEWS2™\uFE0F escalation'} subtitle={null} />
        {/* Whom to ring comes before what the office knows. */}
        <CurrentScore hasGuidance />
        {params?.showCta ? <HeldEscalationNotice /> : null}
        <Heading style={styles.heading}>Summary escalation guidelines</Heading>
        {guidance.map(([heading, advice]) => (
          <Card key={heading} head={{ text: heading }}>
            <View style={styles.advice}>
              {advice.map((text) => (
                <ThemedText key={text} regular>
                  {text}
                </ThemedText>
              ))}
            </View>
          </Card>
        ))}
        <ThemedText regular color="darkGray" style={styles.heading}>
          For the detailed process flow please see your training material.
        </ThemedText>
      </ScrollView>
      {params?.showCta ? (
        <Button
          primary
          floating
          testID="button-finish-news2"
          accessibilityLabel="Finish NEWS2 observations"
          text="Continue"
          clickHandler={finish}
        />
      ) : null}
    </PageContainer>
  );
}

export default withProfiler(News2EscalationGuidance, { name: 'MeasuredNews2EscalationGuidance' });

/**
 * The heading style also spaces the closing line about the training material, so a change to it
 * moves both.
 */
const styles = StyleSheet.create({
  heading: { marginHorizontal: theme.space.med, marginTop: theme.space.sm, marginBottom: theme.space.xs },
  advice: { gap: theme.space.sm },
});
