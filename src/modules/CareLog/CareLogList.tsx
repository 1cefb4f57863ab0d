import { useCallback, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { CareLogItem } from '@/domain/careLog';
import { NotLoaded } from '@/modules/NotLoaded/NotLoaded';
import type { RouteName } from '@/navigation/routes';
import { Button } from '@/ui/buttons/Button';
import { Mascot } from '@/ui/drawings/Mascot';
import { LoadingRows } from '@/ui/lists/LoadingRows';
import { ScrollableList } from '@/ui/lists/ScrollableList';
import { EmptyState } from '@/ui/page/EmptyState';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { LogItem } from './LogItem';
import type { useCareLog } from './useCareLog';

type CareLog = ReturnType<typeof useCareLog>;

/**
 * Else the last report that has arrived would look like the first one ever written. Before anybody sees the button, the
 * next page is on its way, unless it failed: also when a refresh has forgotten that since.
 */
function Further({ log: { loading, error, loadMore } }: { log: CareLog }) {
  const { t } = useTranslation();
  return (
    <View style={styles.end}>
      {loading ? (
        <ThemedText regular color="darkGray" textAlign="center">
          {t('global.loading')}
        </ThemedText>
      ) : (
        <Button
          secondary
          text={t(error ? 'global.retry' : 'wellbeing_report.vital_signs.notes_show_more')}
          clickHandler={loadMore}
        />
      )}
    </View>
  );
}

interface Props {
  log: CareLog;
  /** For product analytics. */
  trackingSourcePage?: RouteName;
  /** Above all else, where the reports say how old they are. */
  AgencyBanner?: ReactNode;
  /** Above the first report. */
  header?: ReactNode;
  canRefresh?: boolean;
  /** Above the reports stands how old they are. */
  saysAge?: boolean;
  /** Says that there are no reports. */
  nothing?: string;
  /** Where more is loaded than the reports: whether the pull's own sign turns. */
  isRefreshing?: boolean;
  /** The page has a floating button. */
  isUnderButton?: boolean;
}

/** Reports, page after page. */
export function CareLogList({
  log,
  trackingSourcePage,
  header,
  canRefresh = true,
  nothing,
  saysAge = false,
  ...list
}: Props) {
  const { t } = useTranslation();
  const tryLater = t('log_page.zero_state_placeholder_message.nothing_to_display');
  const renderItem = useCallback(
    ({ item }: { item: CareLogItem }) => (
      <LogItem
        item={item}
        trackingSourcePage={trackingSourcePage}
        accessibilityLabel={t('spoken.care_log_item')}
      />
    ),
    [trackingSourcePage, t],
  );
  let emptyState = <LoadingRows />;
  if (log.error) {
    emptyState = <NotLoaded onRetry={log.refresh} />;
  } else if (log.page > 0) {
    emptyState = <EmptyState image={<Mascot mood="up" />} subtitle={nothing ?? tryLater} />;
  }
  return (
    <ScrollableList
      {...list}
      // Cards, each as high as three rows.
      firstRows={5}
      data={log.items}
      keyExtractor={({ id }) => id}
      renderItem={renderItem}
      loading={log.loading}
      onRefresh={canRefresh ? log.refresh : undefined}
      onScrollEnd={log.loadMore}
      lastSyncAt={log.lastSyncAt}
      showRefreshBanner={saysAge}
      headerComponent={<>{header ?? (saysAge ? null : <View style={styles.top} />)}</>}
      emptyStateComponent={emptyState}
      footerComponent={log.page > 0 && log.hasMore ? <Further log={log} /> : undefined}
    />
  );
}

const styles = StyleSheet.create({
  top: { height: theme.space.sm },
  end: { padding: theme.space.med },
});
