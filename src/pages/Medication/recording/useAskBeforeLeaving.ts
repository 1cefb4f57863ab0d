import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { useAsk } from '@/modules/Questions/useAsk';
import { closeWithoutAsking, mayCloseWithoutAsking } from '@/services/phone/openForms';
import { useSubmission } from '@/ui/fields/Form';
import { useDose } from './doseContext';
import type { PackValues, SingleDoseValues } from './doseEvents';

/** "Fully taken" looks like a record as soon as it is chosen: whoever leaves before it is one is asked. */
export function useAskBeforeLeaving() {
  const { t } = useTranslation();
  const ask = useAsk();
  const navigation = useNavigation();
  const { name } = useDose();
  const { isSubmitted } = useSubmission();
  const administered = useWatch<SingleDoseValues | PackValues>({ name: 'administered' });
  const isAnswered = Object.keys(administered ?? {}).length > 0;
  usePreventRemove(isAnswered && !isSubmitted, ({ data: { action } }) => {
    const leave = () => closeWithoutAsking(() => navigation.dispatch(action));
    if (mayCloseWithoutAsking()) {
      navigation.dispatch(action);
      return;
    }
    ask({
      title: t('medication.record_dose.not_recorded_title'),
      subtitle: name,
      confirmText: t('medication.record_dose.leave'),
      dismissText: t('global.cancel'),
      isHarmful: true,
      onConfirm: leave,
    });
  });
}
