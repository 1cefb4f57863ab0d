import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useNavigationState } from '@react-navigation/native';
import { Suspense, useMemo, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { AgencyPermissions, RecipientPermissionTemplate } from '@/domain/permissions';
import { isUnreadBy, useCommunications } from '@/services/communications';
import { isGranted } from '@/state/permissions/permissionsSelectors';
import type { RootState } from '@/state/rootState';
import { hasPermissionOnAnyRecipient, isCareCircleMember } from '@/state/user/careCircleSelectors';
import { getCurrentUser } from '@/state/user/userSelectors';
import { Later } from '@/ui/Later';
import { withoutHeader } from './headerOptions';
import { HomeHeader, HomeHeaderGround } from './HomeHeader';
import { buildNavigationConfig, getTabTitle, type HomeRights } from './homeTabs';
import { MainStackScreen } from './routes';
import { TabBar, TabBarGround } from './TabBar';

const Tab = createBottomTabNavigator();

function useRights(): HomeRights {
  const isAllowed = (permission: AgencyPermissions) => (state: RootState) => isGranted(state, permission);
  const isAllowedForAny = (permissionTemplate: RecipientPermissionTemplate) => (state: RootState) =>
    hasPermissionOnAnyRecipient(state, { permissionTemplate });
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

function useUnreadCount(isEnabled: boolean) {
  const me = useSelector(getCurrentUser)?.id;
  const { data } = useCommunications(isEnabled);
  return useMemo(() => data?.filter((message) => isUnreadBy(me, message)).length ?? 0, [data, me]);
}

/** A tab begins afresh on each return. */
function WhileFocused({ tab, children }: { tab: string; children: ReactNode }) {
  const isFocused = useNavigationState(({ routes, index }) => routes[index]?.name === tab);
  return isFocused ? <Suspense fallback={null}>{children}</Suspense> : null;
}

export default function TabNavigator() {
  const { t } = useTranslation();
  const rights = useRights();
  const { isCareCircleMember: isMember, hasAccessToFutureVisits } = rights;
  const unread = useUnreadCount(rights.hasGeneralCommunicationsViewPermission);
  // They show before the rights of today have arrived, and follow them.
  const tabs = buildNavigationConfig(rights);

  return (
    <Tab.Navigator
      screenOptions={withoutHeader}
      screenLayout={({ route, children }) => <WhileFocused tab={route.name}>{children}</WhileFocused>}
      layout={({ state, children }) => (
        <>
          <Later meanwhile={<HomeHeaderGround tab={state.routes[state.index]?.name} />}>
            {() => (
              <HomeHeader
                tab={state.routes[state.index]?.name ?? ''}
                isCareCircleMember={isMember}
                hasAccessToFutureVisits={hasAccessToFutureVisits}
              />
            )}
          </Later>
          {children}
        </>
      )}
      tabBar={(props) => <Later meanwhile={<TabBarGround {...props} />}>{() => <TabBar {...props} />}</Later>}
    >
      {tabs.map(([name, screen]) => (
        <Tab.Screen
          key={name}
          name={name}
          component={screen}
          options={{
            title: getTabTitle(t, name, isMember, hasAccessToFutureVisits),
            tabBarBadge: name === MainStackScreen.NOTIFICATIONS && unread ? unread : undefined,
          }}
        />
      ))}
    </Tab.Navigator>
  );
}
