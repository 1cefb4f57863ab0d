import { useCallback, useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { showGenericPopup, withdrawPopups } from '@/state/popup/popupActions';
import type { PopupRecord } from '@/state/popup/popupTypes';

/** For what a page asks or tells: it waits until earlier questions are answered, and goes with the page. */
export function useAsk(): (popup: PopupRecord) => void {
  const dispatch = useDispatch();
  const asked = useRef<PopupRecord[]>([]);
  const isClosed = useRef(false);
  useEffect(() => {
    const popups = asked.current;
    isClosed.current = false;
    return () => {
      isClosed.current = true;
      dispatch(withdrawPopups(popups));
    };
  }, [dispatch]);
  return useCallback(
    (popup) => {
      // The page went while it was finding out whether to ask.
      if (isClosed.current) return;
      asked.current.push(popup);
      dispatch(showGenericPopup(popup));
    },
    [dispatch],
  );
}
