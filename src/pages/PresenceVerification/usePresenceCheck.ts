import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useSelector, useStore } from 'react-redux';
import { EventType } from '@/domain/eventTypes';
import { NavigationService } from '@/navigation/navigationService';
import type { PresenceParams } from '@/navigation/routeParams';
import { MainStackScreen } from '@/navigation/routes';
import type { RootState } from '@/state/rootState';
import { attemptWithProof, type Proof, type ProvingMethod } from '@/state/visit/presenceVerificationActions';
import { isVerificationComplete } from '@/state/visit/presenceVerificationSelectors';
import { getOngoingVisitId } from '@/state/visit/visitSelectors';

export interface PresencePageProps {
  route: { params: PresenceParams };
}

/** Whoever ends a screen's work opens the next screen; after this long nobody does. */
const patienceInMs = 500;

/** Closes a screen that has nothing left to do, also when the carer comes back to it from a later one. */
export function useLeaving(isOver: boolean, leave: () => void) {
  const isLeft = useIsFocused() && isOver;
  const leaveNow = useEffectEvent(leave);
  useEffect(() => {
    if (!isLeft) return;
    const timer = setTimeout(() => leaveNow(), patienceInMs);
    return () => clearTimeout(timer);
  }, [isLeft]);
}

/** One method of one check-in or check-out: it is answered once, and only in the visit that it was opened for. */
export function usePresenceCheck<Method extends ProvingMethod>(method: Method, params: PresenceParams) {
  const { verificationType, careRecipientId, visitId } = params;
  const { dispatch, getState } = useStore<RootState>();
  const navigation = useNavigation();

  const isActive = (state: RootState) => getOngoingVisitId(state) === visitId;
  const isDone = (state: RootState) => isVerificationComplete(state, verificationType, method);
  const isVisitActive = useSelector(isActive);
  const isAnswered = useSelector(isDone);
  useLeaving(!isVisitActive || isAnswered, () =>
    isVisitActive
      ? NavigationService.navigate(MainStackScreen.VISIT_PAGE, { careRecipientId })
      : NavigationService.navigate(MainStackScreen.VISITS),
  );

  const prepare = (proof: Proof<Method>) => attemptWithProof(verificationType, visitId, method, proof);
  return {
    isVisitActive,
    isAnswered,
    /** As product analytics calls it: "check in" or "check out". */
    direction: verificationType === EventType.check_in ? 'in' : 'out',
    ids: { visit_id: visitId, care_recipient_id: careRecipientId },
    /** The answer for somebody else to give. */
    prepare,
    /** False when it comes too late to count, as after the way back. */
    answer(proof: Proof<Method>): boolean {
      if (!navigation.isFocused() || !isActive(getState()) || isDone(getState())) return false;
      dispatch(prepare(proof));
      return true;
    },
  };
}
