/*
 * Shows above a list whether it is being refreshed, or else invites a pull, with the time since
 * the last fetch beside it. It only displays: the pulling and fetching happen elsewhere and arrive
 * here as `isFetching` and `lastSyncAt`.
 */
import type { DateTime } from 'luxon';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingIndicator } from '@/ui/buttons/LoadingIndicator';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import type { KitProps } from '@/ui/kitProps';
import { I18nText } from '@/ui/text/I18nText';
import { TimeSince } from '@/ui/text/TimeSince';
import { theme } from '@/ui/theme';

export interface RefreshBannerProps extends KitProps {
  isFetching: boolean;
  /** Absent when nothing was ever fetched. */
  lastSyncAt?: DateTime;
}

/**
 * `memo` compares the props by identity, so a list that redraws often leaves this alone as long as
 * it passes the same `lastSyncAt` and `style` objects.
 */
export const RefreshBanner = memo(function RefreshBanner({
  isFetching,
  lastSyncAt,
  testID = 'refresh-banner',
  accessibilityLabel,
  style,
}: RefreshBannerProps) {
  return (
    <View testID={testID} aria-label={accessibilityLabel} style={[styles.banner, style]}>
      {isFetching ? <LoadingIndicator /> : <SvgIcon name="ArrowDown" size="sm" iconColour="darkGray" />}
      <View style={styles.texts}>
        <I18nText
          i18n={isFetching ? 'pull_to_refresh.refreshing' : 'pull_to_refresh.cta'}
          regular
          color="darkGray"
          fontSize="medium"
          maxFontSizeMultiplier={theme.maxFontScale}
          style={styles.text}
        />
        {lastSyncAt && (
          <TimeSince time={lastSyncAt} textAlign="right" maxFontSizeMultiplier={theme.maxFontScale} />
        )}
      </View>
    </View>
  );
});

/**
 * `flexGrow` on the first text takes the spare width of its line, which pushes the time to the far
 * end.
 */
const styles = StyleSheet.create({
  banner: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.xs,
    paddingHorizontal: 20,
  },
  // Where both do not fit one line, each has its own.
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: theme.space.xs },
  text: { flexGrow: 1 },
});
