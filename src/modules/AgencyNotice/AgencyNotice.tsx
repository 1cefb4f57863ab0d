import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { foldBanner } from '@/state/banner/bannerActions';
import { getAppBanner, isBannerFolded } from '@/state/banner/bannerSelectors';
import type { RootState } from '@/state/rootState';
import { getCurrentUserAgencyCountry } from '@/state/user/userSelectors';
import { AppBanner, isWarning } from '@/ui/lists/AppBanner';
import { useIsLow } from '@/ui/screen/useStickyHead';

interface Props {
  careRecipientId?: string;
  /** Where the carer begins the day: elsewhere only warnings stand before the work. */
  isOpen?: boolean;
}

/** For the top of a page: what the agency tells its carers, or on a client's page what they must know of this client. */
export function AgencyNotice({ careRecipientId, isOpen = false }: Props) {
  const dispatch = useDispatch();
  const banner = useSelector((state: RootState) => getAppBanner(state, careRecipientId));
  const region = useSelector(getCurrentUserAgencyCountry);
  const wasFolded = useSelector((state: RootState) => !!banner && isBannerFolded(state, banner));
  const [wasOpened, setWasOpened] = useState(false);
  const isLow = useIsLow();
  // In a low window, or in large type, nothing of the page's own would show beside it.
  const isFolded = wasFolded || ((isLow || !isOpen) && !wasOpened && !!banner && !isWarning(banner));

  const navigation = useNavigation();
  const isBeingRead = !!banner?.is_active && !isFolded && !isWarning(banner);
  useEffect(() => {
    if (!isBeingRead) return undefined;
    // Whoever goes on to the work has had it before them. From then on it is one line.
    return navigation.addListener('blur', () => dispatch(foldBanner(banner, true)));
  }, [isBeingRead, banner, navigation, dispatch]);

  if (!banner) return null;
  const toggle = () => {
    setWasOpened(isFolded);
    dispatch(foldBanner(banner, !isFolded));
  };
  return <AppBanner {...banner} region={region} isFolded={isFolded} onToggle={toggle} />;
}
