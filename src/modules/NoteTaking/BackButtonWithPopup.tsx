import { useNavigation } from '@react-navigation/native';
import { useFormContext } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { useAsk } from '@/modules/Questions/useAsk';
import { useSubmission } from '@/ui/fields/Form';
import { OnlyBackButton, useOnlyBackButton } from '@/ui/header/OnlyBackButton';

/** A note that was written is not left without a question. One that was only opened again is. */
function useLeaveNote(leave: () => void) {
  const { t } = useTranslation();
  const ask = useAsk();
  const { getValues } = useFormContext();
  const { submit, isChanged } = useSubmission();
  return () => {
    if (!getValues('note') || !isChanged()) {
      leave();
      return;
    }
    ask({
      title: t('wellbeing_report.back_button.have_you_finished'),
      subtitle: t('wellbeing_report.back_button.have_you_finished_explanation'),
      confirmText: t('wellbeing_report.back_button.finished'),
      dismissText: t('global.no'),
      onConfirm: () => void submit(),
    });
  };
}

/** In the header of a form's own stack. */
export const BackButtonWithPopup = ({ onPress }: { onPress(): void }) => (
  <OnlyBackButton onPress={useLeaveNote(onPress)} />
);

/** The same for a form that is one page, whose header stands outside the form. */
export function HeaderWithPopup() {
  const navigation = useNavigation();
  useOnlyBackButton(useLeaveNote(() => navigation.goBack()));
  return null;
}
