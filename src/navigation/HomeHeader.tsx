/*
 * Draws the header above the home tabs, with texts, colours and buttons that follow the focused
 * tab. The visits tab shows the selected week in white on blue with a button for today; the others
 * show their title in purple on white, some with a search. The colours come from one place for the
 * bar, its contents and the phone's status bar, so they change together. HomeHeaderGround draws
 * the same bar while it has nothing to show in it.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { formatInterval } from '@/i18n/times/formatInterval';
import { isCodePushUpdateDownloaded } from '@/state/app/appSelectors';
import type { RootState } from '@/state/rootState';
import { getCurrentTimezone } from '@/state/user/userSelectors';
import { IconButton } from '@/ui/buttons/IconButton';
import { HeaderBar } from '@/ui/header/HeaderBar';
import { HeaderTitle } from '@/ui/header/HeaderTitle';
import { useUpdateOrvaneStatusBar } from '@/ui/screen/useUpdateOrvaneStatusBar';
import { HeaderColors, theme } from '@/ui/theme';
import { getHeaderTitle, type HomeRights } from './homeTabs';
import { NavigationService } from './navigationService';
import { MainStackScreen } from './routes';
import { TodaysVisitsButton } from './TodaysVisitsButton';

/** A line may end after the dash, not within a date. */
const withWholeDates = (interval: string) => interval.replace(/(?<!-) /g, '\u00a0');

/**
 * Returns shared constants rather than new objects, so the effect below that depends on them runs
 * again only when the colours really change.
 */
const coloursOf = (tab?: string) =>
  tab === MainStackScreen.VISITS ? HeaderColors.whiteOnBlue : HeaderColors.purpleOnWhite;

/**
 * Used by both headers, so the empty one has the same colour and height as the full one. On other
 * tabs the second entry is false, which React Native ignores.
 */
const styleOf = (tab?: string) => [
  { backgroundColor: coloursOf(tab).backgroundColor },
  tab === MainStackScreen.VISITS && styles.aboveWeek,
];

/** The header without its texts and buttons. */
export const HomeHeaderGround = ({ tab }: { tab?: string }) => <HeaderBar style={styleOf(tab)} />;

interface Props extends HomeRights {
  /** The focused one. */
  tab: string;
}

export function HomeHeader({ tab, isCareCircleMember, hasAccessToFutureVisits }: Props) {
  const { t } = useTranslation();
  const tz = useSelector(getCurrentTimezone);
  const week = useSelector((state: RootState) => state.visits.selectedWeek);
  const hasUpdate = useSelector(isCodePushUpdateDownloaded);
  const showsVisits = tab === MainStackScreen.VISITS;
  const colours = coloursOf(tab);

  const updateStatusBar = useUpdateOrvaneStatusBar();
  // Runs after drawing, as it changes something outside this component.
  useEffect(() => updateStatusBar(colours.statusBarProps), [updateStatusBar, colours]);

  // Until a week is selected the title is empty. In a text such as "11 May - 17 May" only the
  // space after the dash stays breakable; the others hold each date together.
  const weekText = week ? withWholeDates(formatInterval(week.start, week.end, tz)) : '';
  const title = showsVisits ? weekText : getHeaderTitle(t, tab, isCareCircleMember, hasAccessToFutureVisits);
  // On the visits tab the button for today takes this place.
  const canSearch = !isCareCircleMember && !showsVisits && tab !== MainStackScreen.NOTIFICATIONS;
  return (
    <HeaderBar
      style={styleOf(tab)}
      left={
        <IconButton
          testID="icon-profile"
          icon={isCareCircleMember ? 'Settings' : 'SingleUser'}
          accessibilityLabel={t('spoken.view_profile')}
          color={colours.textColor}
          onPress={() => NavigationService.navigate(MainStackScreen.PROFILE_PAGE)}
        >
          {hasUpdate ? <View testID="update-dot" style={styles.dot} /> : null}
        </IconButton>
      }
      title={
        <HeaderTitle
          title={title}
          colour={showsVisits ? colours.textColor : undefined}
          isWhole={showsVisits}
        />
      }
      right={
        showsVisits ? (
          <TodaysVisitsButton tz={tz} />
        ) : canSearch ? (
          <IconButton
            icon="Search"
            accessibilityLabel={t('spoken.view_search')}
            color={colours.textColor}
            onPress={() => NavigationService.navigate(MainStackScreen.SEARCH_PAGE)}
          />
        ) : null
      }
    />
  );
}

const dotSize = theme.space.sm;
/**
 * The empty space between the edge of a button's touch target and its icon. With a target of 48
 * and an icon of 24 it would be 12, which puts the dot 10 from the top and 7 from the right.
 */
const iconMargin = (theme.touchTarget - theme.iconSizes.lg) / 2;

const styles = StyleSheet.create({
  // The week belongs to it.
  aboveWeek: { minHeight: 48 },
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
