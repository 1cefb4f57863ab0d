import { useCallback, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { CareLogItem } from '@/domain/careLog';
import type { RouteName } from '@/navigation/routes';
import { Button } from '@/ui/Button';
import { EmptyState } from '@/ui/EmptyState';
import { LoadingRows } from '@/ui/LoadingRows';
import { Mascot } from '@/ui/Mascot';
import { ScrollableList } from '@/ui/ScrollableList';
import { theme } from '@/ui/theme';
import { LogItem } from './LogItem';
import type { useCareLog } from './useCareLog';

interface Props {
  log: ReturnType<typeof useCareLog>;
  /** For product analytics. */
  trackingSourcePage?: RouteName;
  /** Above the first report. */
  header?: ReactNode;
  canRefresh?: boolean;
  /** Where more is loaded than the reports: whether the pull's own sign turns. */
  isRefreshing?: boolean;
  /** The page has a floating button. */
  isUnderButton?: boolean;
}

/** Reports, page after page. */
export function CareLogList({ log, trackingSourcePage, header, canRefresh = true, ...list }: Props) {
  const { t } = useTranslation();
  const renderItem = useCallback(
    ({ item }: { item: CareLogItem }) => (
      <LogItem item={item} trackingSourcePage={trackingSourcePage} accessibilityLabel="View care log item" />
    ),
    [trackingSourcePage],
  );
  const retry = <Button secondary text={t('global.retry')} clickHandler={log.refresh} />;
  const nothing = t('log_page.zero_state_placeholder_message.nothing_to_display');
  let emptyState = <LoadingRows />;
  if (log.error && !log.isOnline) {
    emptyState = (
      <EmptyState image={<Mascot mood="sleep" />} subtitle={t('visit_page.not_available_offline')}>
        {retry}
      </EmptyState>
    );
  } else if (log.error) {
    emptyState = (
      <EmptyState image={<Mascot mood="think" />} subtitle={nothing}>
        {retry}
      </EmptyState>
    );
  } else if (log.page > 0 && !log.loading) {
    emptyState = <EmptyState image={<Mascot mood="up" />} subtitle={nothing} />;
  }
  return (
    <ScrollableList
      {...list}
      data={log.items}
      keyExtractor={({ id }) => id}
      renderItem={renderItem}
      loading={log.loading}
      onRefresh={canRefresh ? log.refresh : undefined}
      onScrollEnd={log.loadMore}
      showRefreshBanner={false}
      headerComponent={<View style={styles.top}>{header}</View>}
      emptyStateComponent={emptyState}
      footerComponent={
        // Else the last report that has arrived would look like the first one ever written.
        log.error && log.items.length > 0 && log.hasMore ? (
          <View style={styles.end}>
            <Button secondary text={t('global.retry')} clickHandler={log.loadMore} />
          </View>
        ) : undefined
      }
    />
  );
}

const styles = StyleSheet.create({
  top: { paddingTop: theme.space.xs },
  end: { padding: theme.space.med },
});
