import { useFormContext } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { showGenericPopup } from '@/state/popup/popupActions';
import { useSubmission } from '@/ui/Form';
import { OnlyBackButton } from '@/ui/OnlyBackButton';

/** In the header of a note: a note that was written is not left without a question. */
export function BackButtonWithPopup({ onPress }: { onPress(): void }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { getValues } = useFormContext();
  const { submit } = useSubmission();
  const leave = () => {
    if (!getValues('note')) {
      onPress();
      return;
    }
    dispatch(
      showGenericPopup({
        title: t('wellbeing_report.back_button.have_you_finished'),
        subtitle: t('wellbeing_report.back_button.have_you_finished_explanation'),
        confirmText: t('wellbeing_report.back_button.finished'),
        dismissText: t('global.no'),
        onConfirm: () => void submit(),
      }),
    );
  };
  return <OnlyBackButton onPress={leave} />;
}
