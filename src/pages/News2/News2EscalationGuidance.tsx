import { useRoute, type RouteProp } from '@react-navigation/native';
import { useContext } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { UnsentEscalationNotice } from '@/modules/Escalation/officeNotices';
import { useEscalationEvents } from '@/modules/Escalation/useEscalationEvents';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { CareRecipientIdContext } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/lists/Card';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { underButton } from '@/ui/page/underButton';
import { Heading } from '@/ui/text/Heading';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { CurrentScore } from './CurrentScore';

/* What the agencies' clinicians have agreed on, word for word. */
const guidance: [heading: string, advice: string[]][] = [
  [
    'At all times remember',
    [
      "• If it's emergency always follow the Emergency Procedure: ring 999, stay with client and follow instructions from Emergency Services",
      '• If concerned or in doubt, ring the GP, notify the Office and NOK - do not hesitate - if NOK not present, stay with client',
      '• If concerned and the client asks you to leave or refuses to have the observations taken, ring the GP immediately, notify office and NOK - depending on the situation you may be required to stay with the client',
      '• All clinical decisions remain with the GP/111/999 at all all times, and L1 Care Worker should never ring you (L2 Care Worker) instead of the GP/111/999',
      '• If at any time you need non-medical support, ring the branch',
    ],
  ],
  [
    'For NEWS2 observations',
    [
      '• If the NEWS2 observation for your client results in a score of 7 or above, ring 999, stay with the client and follow instructions from Emergency Services',
      '• If the NEWS2 observation for your client results in a score of 3+ (including for partial or incomplete NEWS2 observations), email the NEWS2 and SBARD observations to the GP, ring the GP Practice to inform them, and stay with the client until GP calls you back. If you have not had a response within 30 minutes you will need to escalate this to 111. In the case of a partial or incomplete NEWS2 score, please include the circumstances in the SBARD.',
      '• If the NEWS2 observation for your client results in a score of 0 to 3 (including for partial or incomplete NEWS2 observations), email the NEWS2 and SBARD observations to the GP, ring the GP Practice to inform them, and if NOK not present stay with the client until GP calls you back. In the case of a partial or incomplete NEWS2 score, please include the circumstances in the SBARD.',
    ],
  ],
];

/** Whom to call. Opened to look something up, it only leads back. */
function News2EscalationGuidance() {
  const { params } = useRoute<RouteProp<{ guidance: { showCta?: boolean } | undefined }>>();
  const careRecipientId = useContext(CareRecipientIdContext) ?? '';
  const track = useEscalationEvents('NEWS2 guidance');
  const finish = () => {
    track('Confirm escalation advice read');
    NavigationService.navigate(MainStackScreen.VISIT_PAGE, { careRecipientId });
  };
  return (
    <PageContainer>
      {/* Nothing on it can be pressed, so a keyboard scrolls the page itself. */}
      <ScrollView tabIndex={0} contentContainerStyle={underButton}>
        {/* Whoever is rung asks for the date of birth and the NHS number. */}
        <PageHeading showActiveVisitInfo title={'NEWS2™\uFE0F escalation'} subtitle={null} />
        <View style={styles.notice}>{params?.showCta ? <UnsentEscalationNotice /> : null}</View>
        <CurrentScore />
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

const styles = StyleSheet.create({
  notice: { marginBottom: theme.space.xs },
  heading: { marginHorizontal: theme.space.med, marginTop: theme.space.sm, marginBottom: theme.space.xs },
  advice: { gap: theme.space.sm },
});
