import { useAsk } from '@/modules/Questions/useAsk';
import { useTranslation } from 'react-i18next';

/** Gives the question whether a changed text, or something else that was entered, may be lost. */
export function useAskToDiscard(isNote = true) {
  const { t } = useTranslation();
  const ask = useAsk();
  return (discard: () => void) =>
    void ask({
      title: t('wellbeing_report.add_body_map.description.discard_concern_title'),
      subtitle: isNote ? t('wellbeing_report.add_body_map.description.discard_concern_subtitle') : undefined,
      confirmText: t('wellbeing_report.add_body_map.description.discard_concern_confirm'),
      dismissText: t('wellbeing_report.add_body_map.description.discard_concern_dismiss'),
      isHarmful: true,
      onConfirm: discard,
    });
}
