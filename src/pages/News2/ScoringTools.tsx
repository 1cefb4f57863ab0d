/*
 * Offers the two reference cards of the score, the escalation guidance and the scoring chart, each
 * as a row that opens its page.
 */
import { useContext } from 'react';
import { ScrollView } from 'react-native';
import { NavigationService } from '@/navigation/navigationService';
import AnalyticsService from '@/services/vendors/analytics';
import { CareRecipientIdContext } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { PressableListItem } from '@/ui/lists/PressableListItem';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { News2Screen } from './news2Routes';

function ScoringTools() {
  const care_recipient_id = useContext(CareRecipientIdContext);
  // The name is used for the key, the test id and the visible label, so renaming a card changes
  // all three.
  const cards = [
    {
      name: 'escalation',
      // False keeps the guidance for reading only: without its button, a look at the card can't
      // hand in a score.
      open: () => void NavigationService.navigate(News2Screen.escalation_guidance, { showCta: false }),
    },
    {
      name: 'scoring',
      open() {
        // The event is sent without waiting for it, so the chart opens at once whatever becomes of
        // the tracking.
        void AnalyticsService.track('Select NEWS2 score card - EWS', { care_recipient_id });
        NavigationService.navigate(News2Screen.scoring_chart);
      },
    },
  ];
  return (
    <PageContainer>
      <ScrollView>
        <PageHeading title="Scoring tools" />
        {cards.map(({ name, open }) => (
          <PressableListItem
            key={name}
            testID={`item_news2_${name}_card`}
            accessibilityLabel={`NEWS2™\uFE0F ${name} card`}
            label={`NEWS2™\uFE0F ${name} card`}
            onPress={open}
          />
        ))}
      </ScrollView>
    </PageContainer>
  );
}

export default withProfiler(ScoringTools, { name: 'ScoringTools' });
