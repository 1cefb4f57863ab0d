import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { closeWithoutAsking, mayCloseWithoutAsking } from '@/services/phone/openForms';
import { questionToLeave } from '@/state/popup/popupSteps';
import type { RootState } from '@/state/rootState';
import { useAsk } from './useAsk';

/** For what looks as if it were recorded, but is not: whoever leaves the page, also by its way back, is asked first. */
export function useAskBeforeLeaving(isHalfWritten: boolean) {
  const navigation = useNavigation();
  const { getState } = useStore<RootState>();
  const ask = useAsk();
  usePreventRemove(isHalfWritten, ({ data: { action } }) => {
    const leave = () => closeWithoutAsking(() => navigation.dispatch(action));
    if (mayCloseWithoutAsking()) leave();
    else ask(questionToLeave(getState(), leave));
  });
}
