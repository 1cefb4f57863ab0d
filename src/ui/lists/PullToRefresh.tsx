import { Platform, RefreshControl, type RefreshControlProps } from 'react-native';
import { theme } from '@/ui/theme';

export interface PullToRefreshProps extends Pick<
  RefreshControlProps,
  'refreshing' | 'title' | 'style' | 'testID' | 'children'
> {
  onRefresh(): void;
  /** While false a pull does nothing. */
  enabled?: boolean;
  /** Shows no spinner: the page says by itself that it refreshes. */
  invisible?: boolean;
}

const spinner = { tintColor: theme.colors.gray, colors: [theme.colors.darkTeal] };
// Android draws the shadow of a transparent spinner all the same, so there it turns above the screen.
const noSpinner = { tintColor: 'transparent', colors: ['transparent'], progressViewOffset: -200 };

/** Pull to refresh, for the `refreshControl` of a scroll view, which gives it its `style` and `children`. */
export function PullToRefresh({ enabled = true, invisible = false, ...rest }: PullToRefreshProps) {
  // The iPhone's control cannot be switched off, only left out.
  if (!enabled && Platform.OS === 'ios') return null;
  return <RefreshControl {...rest} enabled={enabled} {...(invisible ? noSpinner : spinner)} />;
}
