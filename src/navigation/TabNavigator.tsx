/*
 * Builds the home tabs from the rights of the user. The rights are read once per draw and passed
 * to the list of tabs, the header and the bar, so the three agree with each other. Header and bar
 * first draw an empty ground and get their content through Later.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useSelector } from 'react-redux';
import {
  AgencyPermissions,
  type Permission,
  type RecipientPermission,
  RecipientPermissionTemplate,
} from '@/domain/permissions';
import { isGranted } from '@/state/permissions/permissionsSelectors';
import type { RootState } from '@/state/rootState';
import { hasPermissionOnAnyRecipient, isCareCircleMember } from '@/state/user/careCircleSelectors';
import { withoutHeader } from '@/ui/header/headerOptions';
import { Later } from '@/ui/timing/Later';
import { WhileFocused } from '@/ui/timing/WhileFocused';
import { HomeHeader, HomeHeaderGround } from './HomeHeader';
import { buildNavigationConfig, type HomeRights } from './homeTabs';
import { TabBar, TabBarGround } from './TabBar';

const Tab = createBottomTabNavigator();

function useRights(): HomeRights {
  // Each of these two makes a selector for one permission. The selectors are new on every draw, so
  // useSelector runs them again then as well as on changes of the store.
  const isAllowed = (permission: Permission) => (state: RootState) => isGranted(state, permission);
  const isAllowedForAny = (permissionTemplate: RecipientPermission) => (state: RootState) =>
    hasPermissionOnAnyRecipient(state, { permissionTemplate });
  // Every hook runs on each draw and in the same order; none may depend on the answer of another.
  return {
    isCareCircleMember: useSelector(isCareCircleMember),
    hasAccessToAnyCarePlans: useSelector(isAllowedForAny(RecipientPermissionTemplate.CARE_PLAN_VIEW)),
    hasAccessToFutureVisits: useSelector(
      isAllowedForAny(RecipientPermissionTemplate.TAMSEL_VIEW_CARE_RECIPIENT_ROTA),
    ),
    hasVisitListPermission: useSelector(isAllowed(AgencyPermissions.VISITS_LIST)),
    canViewShifts: useSelector(isAllowed(AgencyPermissions.SHIFTS_VIEW)),
    hasGeneralCommunicationsViewPermission: useSelector(
      isAllowed(AgencyPermissions.GENERAL_COMMUNICATIONS_VIEW),
    ),
  };
}

export default function TabNavigator() {
  const rights = useRights();
  // They show before the rights of today have arrived, and follow them.
  const tabs = buildNavigationConfig(rights);

  // The layout puts the header above the screens, outside each of them, so one header serves all
  // tabs and takes the name of the focused route. Keyed by name, a tab stays the same one when a
  // right adds another before it.
  return (
    <Tab.Navigator
      screenOptions={withoutHeader}
      screenLayout={({ route, children }) => <WhileFocused tab={route.name}>{children}</WhileFocused>}
      layout={({ state, children }) => (
        <>
          <Later meanwhile={<HomeHeaderGround tab={state.routes[state.index]?.name} />}>
            {() => <HomeHeader tab={state.routes[state.index]?.name ?? ''} {...rights} />}
          </Later>
          {children}
        </>
      )}
      tabBar={(props) => (
        <Later meanwhile={<TabBarGround {...props} />}>{() => <TabBar {...props} {...rights} />}</Later>
      )}
    >
      {tabs.map(([name, screen]) => (
        <Tab.Screen key={name} name={name} component={screen} />
      ))}
    </Tab.Navigator>
  );
}
