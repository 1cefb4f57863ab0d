import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { showGenericPopup } from '@/state/popup/popupActions';

/** Gives the question whether a changed text may be lost. */
export function useAskToDiscard() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  return (discard: () => void) =>
    void dispatch(
      showGenericPopup({
        title: t('wellbeing_report.add_body_map.description.discard_concern_title'),
        subtitle: t('wellbeing_report.add_body_map.description.discard_concern_subtitle'),
        confirmText: t('wellbeing_report.add_body_map.description.discard_concern_confirm'),
        dismissText: t('wellbeing_report.add_body_map.description.discard_concern_dismiss'),
        isHarmful: true,
        onConfirm: discard,
      }),
    );
}
