import { useEffect, useState } from 'react';
import { isLowSignalBannerEnabled } from '@/services/vendors/featureFlags';

/** Whether network banners and the colour of the system's bar tell of the connection, in place of `OfflineStatus`. */
export function useLowSignalBannerFlag(): boolean {
  const [isEnabled, setIsEnabled] = useState(false);
  useEffect(() => {
    isLowSignalBannerEnabled().then(setIsEnabled, () => undefined);
  }, []);
  return isEnabled;
}
