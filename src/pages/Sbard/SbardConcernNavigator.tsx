/*
 * Builds the stack of SBARD pages: the index first, then one page for each entry of sbardSections.
 * The sections share a single screen component and differ only in the key, title and prompt passed
 * to it, so a new entry in that list gets its page here without further code.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { VisitOnScreen } from '@/modules/ObservationRecords/VisitOnScreen';
import { withProfiler } from '@/services/vendors/withProfiler';
import { defaultNestedScreenOptions } from '@/ui/header/headerOptions';
import GenericSbardSectionScreen from './GenericSbardSectionScreen';
import SbardConcernIndexScreen from './SbardConcernIndexScreen';
import { SbardConcernScreen, sbardSections } from './sbardSections';

/**
 * Created once at module level; made during a render, it would be a new component type each time
 * and the pages would lose their state.
 */
const Stack = createNativeStackNavigator();

/** A case is handed over in the visit in progress. */
const SbardConcernNavigator = () => (
  <VisitOnScreen>
    <Stack.Navigator initialRouteName={SbardConcernScreen.index} screenOptions={defaultNestedScreenOptions}>
      <Stack.Screen name={SbardConcernScreen.index} component={SbardConcernIndexScreen} />
      {sbardSections.map(({ field, title, prompt }) => (
        <Stack.Screen key={field} name={SbardConcernScreen[field]}>
          {() => <GenericSbardSectionScreen field={field} title={title} subtitle={prompt} />}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  </VisitOnScreen>
);

export default withProfiler(SbardConcernNavigator, { name: 'SbardConcernNavigator' });
