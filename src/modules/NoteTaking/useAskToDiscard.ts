import { useAsk } from '@/modules/Questions/useAsk';
import { useTranslation } from 'react-i18next';

/** Gives the question whether a changed text may be lost. */
export function useAskToDiscard() {
  const { t } = useTranslation();
  const ask = useAsk();
  return (discard: () => void) =>
    void ask({
      title: t('wellbeing_report.add_body_map.description.discard_concern_title'),
      subtitle: t('wellbeing_report.add_body_map.description.discard_concern_subtitle'),
      confirmText: t('wellbeing_report.add_body_map.description.discard_concern_confirm'),
      dismissText: t('wellbeing_report.add_body_map.description.discard_concern_dismiss'),
      isHarmful: true,
      onConfirm: discard,
    });
}
