/*
 * Ties the pages of the score into one stack that opens on the list of readings. VisitOnScreen
 * wraps the whole stack, so it surrounds the list, the reading screens, the scoring tools, the
 * chart and the guidance alike.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { VisitOnScreen } from '@/modules/ObservationRecords/VisitOnScreen';
import { NavigationService } from '@/navigation/navigationService';
import { withProfiler } from '@/services/vendors/withProfiler';
import { defaultNestedScreenOptions } from '@/ui/header/headerOptions';
import { SubHeaderButton } from '@/ui/header/SubHeaderButton';
import News2EscalationGuidance from './News2EscalationGuidance';
import News2IndexScreen from './News2IndexScreen';
import { News2Screen, type ScoredKey } from './news2Routes';
import { readingScreens } from './readingScreens';
import ScoringChart from './ScoringChart';
import ScoringTools from './ScoringTools';

/**
 * Routes take their names from News2Screen. For the readings the key in readingScreens looks the
 * name up, and the cast hides a mismatch from the type checker, so a key added there needs a route
 * of the same key.
 */
const Stack = createNativeStackNavigator();

/**
 * Shown in the header of the list only. The chart and the read-only guidance are reached from the
 * page it opens.
 */
const ScoringToolsButton = () => (
  <SubHeaderButton
    accessibilityLabel="NEWS2 scoring grid"
    onPress={() => void NavigationService.navigate(News2Screen.scoring_tools)}
  >
    Scoring tools
  </SubHeaderButton>
);

/** The early-warning score of the visit in progress. */
const News2Navigator = () => (
  <VisitOnScreen>
    <Stack.Navigator initialRouteName={News2Screen.index} screenOptions={defaultNestedScreenOptions}>
      <Stack.Screen
        name={News2Screen.index}
        component={News2IndexScreen}
        options={{ headerRight: () => <ScoringToolsButton /> }}
      />
      {Object.entries(readingScreens).map(([key, component]) => (
        <Stack.Screen key={key} name={News2Screen[key as ScoredKey]} component={component} />
      ))}
      <Stack.Screen name={News2Screen.scoring_tools} component={ScoringTools} />
      <Stack.Screen name={News2Screen.scoring_chart} component={ScoringChart} />
      <Stack.Screen name={News2Screen.escalation_guidance} component={News2EscalationGuidance} />
    </Stack.Navigator>
  </VisitOnScreen>
);

export default withProfiler(News2Navigator, { name: 'News2Navigator' });
