import type { DateTime } from 'luxon';
import { memo, useCallback, type ReactElement, type ReactNode } from 'react';
import { FlatList, StyleSheet, View, type ListRenderItemInfo } from 'react-native';
import type { TranslationKey } from '@/i18n/i18n';
import type { KitProps } from '@/ui/kitProps';
import { underButton } from '@/ui/page/underButton';
import { I18nText } from '@/ui/text/I18nText';
import { theme } from '@/ui/theme';
import { LoadingRows } from './LoadingRows';
import { PullToRefresh } from './PullToRefresh';
import { RefreshBanner } from './RefreshBanner';
import { endThreshold, useScrollEnd } from './useScrollEnd';

interface Row<T> {
  item: T;
  index: number;
}

export interface ScrollableListProps<T> extends KitProps {
  data: readonly T[];
  /** A row keeps nothing in its own state: it is gone while it is far off the screen. */
  renderItem(row: Row<T>): ReactElement;
  keyExtractor(item: T): string;
  onRefresh?(): void;
  /** The end has come within half a screen: time to load the next page. */
  onScrollEnd?(): void;
  loading?: boolean;
  /** Whether the pull's own sign turns, if that is not the same. */
  isRefreshing?: boolean;
  /** More than a screen holds; the others are drawn right after them. */
  firstRows?: number;
  /** A floating button lies over the list's end. */
  isUnderButton?: boolean;
  /** No row can be pressed: a keyboard scrolls the list itself, as it does an empty one. */
  isForReading?: boolean;
  lastSyncAt?: DateTime;
  AgencyBanner?: ReactNode;
  ListBanner?: ReactNode;
  headerComponent?: ReactElement;
  /** Below the last row. */
  footerComponent?: ReactElement;
  showRefreshBanner?: boolean;
  /** Shown when there is nothing, in place of `zeroStatePlaceholder`. */
  emptyStateComponent?: ReactElement;
  zeroStatePlaceholder?: TranslationKey;
}

/** As many as one page of every paged service has. */
const rowsPerBatch = 20;

/** Between two batches of rows. With the usual 50, hard flicks one after the other can overtake the drawing. */
const pauseInMs = 10;

const ListRow = memo(function ListRow({
  render,
  item,
  index,
}: Row<unknown> & { render(row: Row<unknown>): ReactElement }) {
  return render({ item, index });
});

export function ScrollableList<T>({
  data,
  renderItem,
  keyExtractor,
  onRefresh,
  onScrollEnd,
  loading = false,
  isRefreshing = loading,
  firstRows = 10,
  isUnderButton = false,
  isForReading = false,
  lastSyncAt,
  AgencyBanner,
  ListBanner,
  headerComponent,
  footerComponent,
  showRefreshBanner = true,
  emptyStateComponent,
  zeroStatePlaceholder = 'log_page.zero_state_placeholder_message.nothing_to_display',
  accessibilityLabel,
  testID,
  style,
}: ScrollableListProps<T>) {
  const scrollEnd = useScrollEnd({ rowCount: data.length, loading, onScrollEnd });
  const drawRow = useCallback(
    ({ item, index }: ListRenderItemInfo<T>) => (
      <ListRow item={item} index={index} render={renderItem as (row: Row<unknown>) => ReactElement} />
    ),
    [renderItem],
  );
  const nothingToShow = emptyStateComponent ?? (
    <I18nText i18n={zeroStatePlaceholder} color="darkGray" textAlign="center" style={styles.placeholder} />
  );
  return (
    <FlatList
      {...scrollEnd}
      tabIndex={isForReading || data.length === 0 ? 0 : undefined}
      data={data}
      renderItem={drawRow}
      keyExtractor={keyExtractor}
      onEndReachedThreshold={endThreshold}
      initialNumToRender={firstRows}
      maxToRenderPerBatch={rowsPerBatch}
      updateCellsBatchingPeriod={pauseInMs}
      refreshControl={onRefresh && <PullToRefresh refreshing={isRefreshing} onRefresh={() => onRefresh()} />}
      ListHeaderComponent={
        <View>
          {AgencyBanner}
          {showRefreshBanner && <RefreshBanner isFetching={loading} lastSyncAt={lastSyncAt} />}
          {ListBanner}
          {headerComponent}
        </View>
      }
      ListFooterComponent={footerComponent}
      ListEmptyComponent={loading ? <LoadingRows /> : nothingToShow}
      aria-label={accessibilityLabel}
      testID={testID}
      style={[styles.list, style]}
      contentContainerStyle={[data.length === 0 && styles.fullHeight, isUnderButton && underButton]}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  fullHeight: { flexGrow: 1 },
  placeholder: { padding: theme.space.xl },
});
