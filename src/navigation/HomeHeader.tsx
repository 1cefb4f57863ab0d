import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { formatInterval } from '@/i18n/formatInterval';
import { isCodePushUpdateDownloaded } from '@/state/app/appSelectors';
import type { RootState } from '@/state/rootState';
import { getCurrentTimezone } from '@/state/user/userSelectors';
import { SvgIcon } from '@/ui/SvgIcon';
import { HeaderColors, theme } from '@/ui/theme';
import { Touchable } from '@/ui/Touchable';
import { useUpdateOrvaneStatusBar } from '@/ui/useUpdateOrvaneStatusBar';
import { HeaderBar } from './HeaderBar';
import { HeaderTitle } from './HeaderTitle';
import { getHeaderTitle } from './homeTabs';
import { NavigationService } from './navigationService';
import { MainStackScreen } from './routes';
import { TodaysVisitsButton } from './TodaysVisitsButton';

/** A line may end after the dash, not within a date. */
const withWholeDates = (interval: string) => interval.replace(/(?<!-) /g, '\u00a0');

interface Props {
  /** The focused one. */
  tab: string;
  isCareCircleMember: boolean;
  hasAccessToFutureVisits: boolean;
}

export function HomeHeader({ tab, isCareCircleMember, hasAccessToFutureVisits }: Props) {
  const { t } = useTranslation();
  const tz = useSelector(getCurrentTimezone);
  const week = useSelector((state: RootState) => state.visits.selectedWeek);
  const hasUpdate = useSelector(isCodePushUpdateDownloaded);
  const showsVisits = tab === MainStackScreen.VISITS;
  const colours = showsVisits ? HeaderColors.whiteOnBlue : HeaderColors.purpleOnWhite;

  const updateStatusBar = useUpdateOrvaneStatusBar();
  useEffect(() => updateStatusBar(colours.statusBarProps), [updateStatusBar, colours]);

  const weekText = week ? withWholeDates(formatInterval(week.start, week.end, tz)) : '';
  const title = showsVisits ? weekText : getHeaderTitle(t, tab, isCareCircleMember, hasAccessToFutureVisits);
  const canSearch = !isCareCircleMember && !showsVisits && tab !== MainStackScreen.NOTIFICATIONS;
  return (
    <HeaderBar
      style={{ backgroundColor: colours.backgroundColor }}
      left={
        <Touchable
          testID="icon-profile"
          aria-label="View profile page"
          onPress={() => NavigationService.navigate(MainStackScreen.PROFILE_PAGE)}
          style={styles.control}
        >
          {hasUpdate ? <View testID="update-dot" style={styles.dot} /> : null}
          <SvgIcon
            name={isCareCircleMember ? 'Settings' : 'SingleUser'}
            size="lg"
            iconColour={colours.textColor}
          />
        </Touchable>
      }
      title={<HeaderTitle title={title} colour={colours.textColor} isWhole={showsVisits} />}
      right={
        showsVisits ? (
          <TodaysVisitsButton tz={tz} />
        ) : canSearch ? (
          <Touchable
            aria-label="View search page"
            onPress={() => NavigationService.navigate(MainStackScreen.SEARCH_PAGE)}
            style={styles.control}
          >
            <SvgIcon name="Search" size="lg" iconColour={colours.textColor} />
          </Touchable>
        ) : null
      }
    />
  );
}

const dotSize = theme.space.sm;
const iconMargin = (theme.touchTarget - theme.iconSizes.lg) / 2;

const styles = StyleSheet.create({
  control: {
    width: theme.touchTarget,
    height: theme.touchTarget,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // Looks out from behind the icon's corner.
  dot: {
    position: 'absolute',
    top: iconMargin - 2,
    right: iconMargin - 5,
    width: dotSize,
    height: dotSize,
    borderRadius: theme.radii.full,
    backgroundColor: theme.colors.red,
  },
});
