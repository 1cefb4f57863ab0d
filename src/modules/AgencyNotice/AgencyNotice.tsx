import { useDispatch, useSelector } from 'react-redux';
import { foldBanner } from '@/state/banner/bannerActions';
import { getAppBanner, isBannerFolded } from '@/state/banner/bannerSelectors';
import type { RootState } from '@/state/rootState';
import { getCurrentUserAgencyCountry } from '@/state/user/userSelectors';
import { AppBanner } from '@/ui/lists/AppBanner';

/** For the top of a page: what the agency tells its carers, or on a client's page what they must know of this client. */
export function AgencyNotice({ careRecipientId }: { careRecipientId?: string }) {
  const dispatch = useDispatch();
  const banner = useSelector((state: RootState) => getAppBanner(state, careRecipientId));
  const region = useSelector(getCurrentUserAgencyCountry);
  const isFolded = useSelector((state: RootState) => !!banner && isBannerFolded(state, banner));
  if (!banner) return null;
  const toggle = () => void dispatch(foldBanner(banner, !isFolded));
  return <AppBanner {...banner} region={region} isFolded={isFolded} onToggle={toggle} />;
}
