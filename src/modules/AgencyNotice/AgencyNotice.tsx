import { useDispatch, useSelector } from 'react-redux';
import { foldBanner } from '@/state/banner/bannerActions';
import { getAppBanner, isBannerFolded } from '@/state/banner/bannerSelectors';
import type { RootState } from '@/state/rootState';
import { AppBanner } from '@/ui/AppBanner';

/** For the top of a page: what the agency tells its carers, or on a client's page what they must know of this client. */
export function AgencyNotice({ careRecipientId }: { careRecipientId?: string }) {
  const dispatch = useDispatch();
  const banner = useSelector((state: RootState) => getAppBanner(state, careRecipientId));
  const isFolded = useSelector((state: RootState) => !!banner && isBannerFolded(state, banner));
  if (!banner) return null;
  return (
    <AppBanner {...banner} isFolded={isFolded} onToggle={() => dispatch(foldBanner(banner, !isFolded))} />
  );
}
