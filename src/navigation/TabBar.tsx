/*
 * Draws the bar of the home tabs: an icon and a title for each route, and a count of unread
 * messages on the notifications. TabBar works out the titles and the count and hands each Tab
 * plain values, so the memo can skip tabs whose values stayed the same. A press emits an event
 * first and navigates only if no listener prevented it. TabBarGround is an empty bar of the same
 * height, to be drawn until the real one is.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { memo, useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { isUnreadBy, useCommunications } from '@/services/records/communications';
import { getCurrentUser } from '@/state/user/userSelectors';
import { useUncovered } from '@/ui/buttons/pressableParts';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';
import { getTabTitle, tabIcons, type HomeRights } from './homeTabs';
import { MainStackScreen } from './routes';

/**
 * A route without an entry in tabIcons gets no icon rather than an error.
 */
export const getTabIcon = (name: string, focused: boolean) => {
  const icon = tabIcons[name];
  return icon ? <SvgIcon name={icon} size="lg" iconColour={focused ? 'darkPurple' : 'darkGray'} /> : null;
};

/**
 * 99 is shown as it is, 100 as '99+', so the text never exceeds three characters. The multiplier
 * of 1 stops it from growing with the phone's font size and out of its fixed height.
 */
const Badge = ({ count }: { count: number }) => (
  <View style={styles.badge}>
    <ThemedText fontSize="small" fontWeight="bold" color="white" maxFontSizeMultiplier={1}>
      {count > 99 ? '99+' : count}
    </ThemedText>
  </View>
);

/**
 * Height of the tabs alone. The ground adds the top border and the bottom inset, which the real
 * bar has as border and padding, so nothing moves when one replaces the other.
 */
const tabHeight = theme.tabBarHeight - theme.space.med;

/** The bar without its tabs. */
export const TabBarGround = ({ insets }: BottomTabBarProps) => (
  <View style={[styles.bar, { height: tabHeight + theme.borderWidths.default + insets.bottom }]} />
);

/**
 * Gives 0 as long as there is no data.
 */
function useUnreadCount(isEnabled: boolean) {
  const me = useSelector(getCurrentUser)?.id;
  const { data } = useCommunications(isEnabled);
  // Filters the messages again only when they or the user change, not on each redraw of the bar.
  return useMemo(() => data?.filter((message) => isUnreadBy(me, message)).length ?? 0, [data, me]);
}

/** In a smaller window German titles would touch. */
const leastWidthForLargeTitles = 360;

interface TabProps extends Pick<BottomTabBarProps, 'navigation'> {
  /** The key of its route. */
  target: string;
  /**
   * Name of the route; it also picks the icon and makes the test id, so 'Visits' becomes
   * 'visits-tab'.
   */
  name: string;
  title: string;
  /** Unread messages. */
  unread: number;
  focused: boolean;
}

/** Of five tabs two change when another one is opened. */
const Tab = memo(function Tab({ target, name, title, unread, focused, navigation }: TabProps) {
  // At a width of 359 the title keeps its plain size; from 360 on it may grow by up to a fifth
  // with the phone's font setting.
  const { width } = useWindowDimensions();
  const press = () => {
    // The target sends the event to this tab's route alone, where a listener may call
    // preventDefault to keep the tab from opening.
    const event = navigation.emit({ type: 'tabPress', target, canPreventDefault: true });
    // The log keeps the days that were chosen; the visits open at today.
    const merge = name === MainStackScreen.LOG_PAGE;
    // The event goes out for the tab in front too, but only another one is navigated to. Without
    // merge, the undefined parameters replace those the route had.
    if (!focused && !event.defaultPrevented) navigation.navigate(name, undefined, { merge });
  };
  return (
    <Touchable
      testID={`${name.toLowerCase()}-tab`}
      role="tab"
      aria-selected={focused}
      aria-label={unread ? `${title}, ${unread}` : title}
      // A long press shows a tab's title in the size that the bar has no room for.
      accessibilityShowsLargeContentViewer
      accessibilityLargeContentTitle={title}
      onPress={press}
      style={styles.tab}
    >
      <View style={[styles.icon, focused && styles.focused]}>
        {getTabIcon(name, focused)}
        {unread ? <Badge count={unread} /> : null}
      </View>
      <ThemedText
        fontSize="small"
        fontWeight={focused ? 'bold' : 'medium'}
        color={focused ? 'darkPurple' : 'darkGray'}
        textAlign="center"
        numberOfLines={1}
        maxFontSizeMultiplier={width < leastWidthForLargeTitles ? 1 : 1.2}
      >
        {title}
      </ThemedText>
    </Touchable>
  );
});

export function TabBar({
  state,
  navigation,
  insets,
  isCareCircleMember,
  hasAccessToFutureVisits,
  hasGeneralCommunicationsViewPermission,
}: BottomTabBarProps & HomeRights) {
  const { t } = useTranslation();
  // The hook runs whether or not the right is there, as hooks must; the right is passed on as its
  // switch. Tabs other than the notifications get a constant 0, so a new message changes the props
  // of one tab only.
  const unread = useUnreadCount(hasGeneralCommunicationsViewPermission);
  return (
    <View ref={useUncovered()} role="tablist" style={[styles.bar, { paddingBottom: insets.bottom }]}>
      {state.routes.map(({ key, name }, index) => (
        <Tab
          key={key}
          target={key}
          name={name}
          title={getTabTitle(t, name, isCareCircleMember, hasAccessToFutureVisits)}
          unread={name === MainStackScreen.NOTIFICATIONS ? unread : 0}
          focused={index === state.index}
          navigation={navigation}
        />
      ))}
    </View>
  );
}

/**
 * The badge hangs over the icon's right half: in a box 56 wide it starts at 32 and, at its least
 * width of 18, ends at 50. Longer counts widen it to the right.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    backgroundColor: theme.colors.white,
    borderTopWidth: theme.borderWidths.default,
    borderColor: theme.colors.lightPurple,
  },
  // Long words take room from short ones.
  tab: {
    flexGrow: 1,
    flexShrink: 1,
    height: tabHeight,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.space.xxxs,
  },
  icon: {
    width: 56,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radii.full,
  },
  focused: { backgroundColor: theme.colors.lightPurple },
  badge: {
    position: 'absolute',
    top: 0,
    left: 32,
    minWidth: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: theme.space.xxs,
    borderRadius: theme.radii.full,
    backgroundColor: theme.colors.red,
  },
});
