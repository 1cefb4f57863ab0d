/*
 * Keeps syncingEvents in the store in step with the buffer of records and media, and shows the
 * network banners where their flag is on. The flag is asked after the effect is set up, so
 * syncingEvents is kept even where no banner shows.
 */
import { lazy, Suspense, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { hasEventsOrMediaInBuffer } from '@/state/eventSender/eventSenderSelectors';
import { setSyncingEvents } from '@/state/networkState/networkStateActions';
import { showGenericPopup } from '@/state/popup/popupActions';
import type { RootState } from '@/state/rootState';
import { useLowSignalBannerFlag } from './useLowSignalBannerFlag';

/**
 * Loaded at its first render, so not at all while the flag is off.
 */
const NetworkStatusBanner = lazy(() => import('./internal/NetworkStatusBanner'));

/** What goes out sooner is not worth a word. */
const delayInMs = 3000;

/** Lies above every screen: notes when records wait to be sent, and shows the network banners. */
export function NetworkStatus() {
  const dispatch = useDispatch();
  const { syncingEvents, networkStatus } = useSelector((state: RootState) => state.networkState);
  const hasUnsyncedEvents = useSelector(hasEventsOrMediaInBuffer);

  useEffect(() => {
    if (!hasUnsyncedEvents) {
      dispatch(setSyncingEvents(false));
      return undefined;
    }
    const timer = setTimeout(() => dispatch(setSyncingEvents(true)), delayInMs);
    // A buffer that empties after 2900 ms cancels the timer, and syncingEvents doesn't turn true
    // for it.
    return () => clearTimeout(timer);
  }, [hasUnsyncedEvents, syncingEvents, dispatch]);

  if (!useLowSignalBannerFlag()) return null;
  return (
    <Suspense fallback={null}>
      <NetworkStatusBanner
        syncingEvents={syncingEvents}
        networkStatus={networkStatus}
        showGenericPopup={(popup) => dispatch(showGenericPopup(popup))}
      />
    </Suspense>
  );
}
