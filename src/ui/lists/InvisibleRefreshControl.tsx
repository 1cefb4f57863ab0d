import { PullToRefresh, type PullToRefreshProps } from './PullToRefresh';

/** Pull to refresh for a scroll view's `refreshControl`, without a spinner of its own. */
export function InvisibleRefreshControl(props: Omit<PullToRefreshProps, 'invisible'>) {
  return <PullToRefresh {...props} invisible />;
}
