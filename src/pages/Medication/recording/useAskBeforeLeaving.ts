/*
 * Holds back navigation while the form has a note that has not been submitted, and carries out the
 * held action once leaving is agreed.
 */
import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useContext } from 'react';
import { useWatch } from 'react-hook-form';
import { closeWithoutAsking, mayCloseWithoutAsking } from '@/services/phone/openForms';
import { useSubmission } from '@/ui/fields/Form';
import { KitSlotsContext } from '@/ui/page/KitSlotsContext';
import type { DoseValues } from './doseEvents';

/** Also where the way back gives up the note. An answer is chosen again in no time. */
export function useAskBeforeLeaving() {
  const navigation = useNavigation();
  const { askToLeave } = useContext(KitSlotsContext);
  const { isSubmitted } = useSubmission();
  const note = useWatch<DoseValues>({ name: 'note' });
  usePreventRemove(!!note && !isSubmitted, ({ data: { action } }) => {
    const leave = () => closeWithoutAsking(() => navigation.dispatch(action));
    // Where closing is already agreed, or the page offers no way to ask, the action goes ahead.
    // Otherwise the carer could not leave.
    if (mayCloseWithoutAsking() || !askToLeave) leave();
    else askToLeave(leave);
  });
}
