/*
 * Shows earlier and coming visits as two tabs below a segmented control. A bottom-tab navigator
 * does the switching, with its bar replaced and moved to the top. The control reads the position
 * from the navigator's state and navigates by route name, so the page holds no selection of its
 * own.
 */
import { createBottomTabNavigator, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useRoute } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { UpcomingVisits } from '@/modules/UpcomingVisits/UpcomingVisits';
import type { PageRoute } from '@/navigation/routeParams';
import { withProfiler } from '@/services/vendors/withProfiler';
import { withoutHeader } from '@/ui/header/headerOptions';
import { SegmentedTabs } from '@/ui/lists/SegmentedTabs';
import { PageContainer } from '@/ui/page/PageContainer';
import { theme } from '@/ui/theme';
import { WhileFocused } from '@/ui/timing/WhileFocused';
import PreviousVisits from './PreviousVisits';
import { useLogView } from './useLogView';

/**
 * The values are the route names by which the navigator tells the tabs apart, so they must differ.
 */
const CareCircleMemberLogScreen = { PREVIOUS: 'Home', UPCOMING: 'CareCircleMemberLog-Upcoming' } as const;

/**
 * Made once, outside the component: a navigator created while rendering would be a new component
 * each time, and its screens would lose their state.
 */
const Tab = createBottomTabNavigator();

function TopTabs({ state, navigation }: BottomTabBarProps) {
  const { t } = useTranslation();
  // In the order of the Tab.Screen elements below, because a position is turned into a route by
  // its index: 1 leads to the upcoming visits.
  const titles = [t('log_page.tabs.previous_visits'), t('log_page.tabs.upcoming_visits')];
  return (
    <View style={styles.head}>
      <SegmentedTabs
        tabs={titles.map((title) => ({ key: title, title }))}
        position={state.index}
        onSelect={(position) => navigation.navigate(state.routeNames[position] ?? '')}
      />
    </View>
  );
}

/** A family member's tab: the visits that were, and those that come. */
function CareCircleMemberLogPage() {
  // Read outside the tabs, so these are the params of the Log route and not those of a tab.
  const { params } = useRoute<PageRoute<'Log'>>();
  useLogView('View Log - Care Circle Member Log', params);
  return (
    <Tab.Navigator
      screenOptions={{ ...withoutHeader, tabBarPosition: 'top' }}
      screenLayout={({ route, children }) => <WhileFocused tab={route.name}>{children}</WhileFocused>}
      tabBar={(props) => <TopTabs {...props} />}
    >
      <Tab.Screen name={CareCircleMemberLogScreen.PREVIOUS}>
        {() => <PreviousVisits days={params} />}
      </Tab.Screen>
      <Tab.Screen name={CareCircleMemberLogScreen.UPCOMING}>
        {() => (
          <PageContainer hasLip>
            <UpcomingVisits />
          </PageContainer>
        )}
      </Tab.Screen>
    </Tab.Navigator>
  );
}

export default withProfiler(CareCircleMemberLogPage, { name: 'CareCircleMemberLogPage' });

const styles = StyleSheet.create({
  head: { paddingBottom: theme.space.sm, backgroundColor: theme.colors.white },
});
