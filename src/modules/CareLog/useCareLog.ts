import { useEffect, useEffectEvent, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useOnReturn } from '@/modules/OnReturn/useOnReturn';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import { getCareLog } from '@/state/careLog/careLogActions';
import { getCareLogCollectionItems } from '@/state/careLog/careLogSelectors';
import type { CareLogFilters } from '@/state/careLog/careLogTypes';
import { hasVisitEventsInBuffer } from '@/state/eventSender/eventSenderSelectors';
import type { RootState } from '@/state/rootState';
import { useChange } from '@/ui/timing/useChange';
import { useIsInFront } from '@/ui/timing/useIsInFront';
import { useToday } from '@/ui/timing/useToday';

/** For so long the same answer is not asked for again, unless there was none. */
const pauseInMs = 5000;

/**
 * A list of reports. Its first page is asked for when the list opens, when the days change, when the connection returns
 * and when a new day begins, of whose reports nothing is known yet.
 */
export function useCareLog(filters: CareLogFilters) {
  const { beginFilterDate, endFilterDate, recipientId, caregiverId } = filters;
  const dispatch = useDispatch();
  const id = recipientId ?? caregiverId;
  const list = useSelector((state: RootState) =>
    getCareLogCollectionItems(state, id ? { id } : null, { beginFilterDate, endFilterDate }),
  );
  const isOnline = !!useSelector(isNetworkAvailable);
  const request = [beginFilterDate?.toMillis(), endFilterDate?.toMillis(), id].join();
  const asked = useRef({ request: '', at: 0 });

  const askForFirstPage = (isManual = false, isOutdated = false) => {
    const isRepeated = asked.current.request === request && Date.now() - asked.current.at < pauseInMs;
    if (isRepeated && !list.error && !isOutdated) return;
    asked.current = { request, at: Date.now() };
    dispatch(getCareLog(1, filters, isManual));
  };

  const open = useEffectEvent(() => {
    // Whoever opened the page may have asked already.
    if (!list.loading) askForFirstPage();
  });
  useEffect(() => open(), [request]);

  const catchUp = (isOutdated = false) => {
    // Whoever has read on to further pages would lose the place.
    if (isOnline && list.page <= 1) askForFirstPage(false, isOutdated);
  };
  useChange(isOnline, () => catchUp());
  useOnReturn(() => catchUp());
  // The phone's own records are in the reports as soon as they have arrived. Below another page that can wait.
  const isWaiting = useSelector(hasVisitEventsInBuffer);
  const isInFront = useIsInFront();
  const lacksOwn = useRef(isWaiting);
  const showOwn = useEffectEvent(() => {
    if (isWaiting) lacksOwn.current = true;
    else if (lacksOwn.current && isInFront) {
      lacksOwn.current = false;
      catchUp(true);
    }
  });
  useEffect(() => showOwn(), [isWaiting, isInFront]);
  useChange(useToday(), () => askForFirstPage());

  return {
    ...list,
    isOnline,
    refresh: () => askForFirstPage(true),
    loadMore: () => {
      if (list.hasMore) dispatch(getCareLog(list.page + 1, filters));
    },
  };
}
