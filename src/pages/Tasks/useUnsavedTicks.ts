/*
 * Holds back the removal of a page while it has unsaved ticks and asks the carer to confirm. The
 * held navigation action is kept and dispatched again on consent, so the carer ends up where they
 * were heading. Dismissing the question runs `stay` instead.
 */
import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { useStayInVisit } from '@/modules/ObservationRecords/useStayInVisit';
import { useAsk } from '@/modules/Questions/useAsk';
import { mayCloseWithoutAsking } from '@/services/phone/openForms';
import { useOpenForm } from '@/ui/fields/Form';

/** Ticks look as if they were recorded: whoever leaves the page with some that are not is asked first. */
export function useUnsavedTicks(areUnsaved: boolean, visitId: string | null = null) {
  const { t } = useTranslation();
  const ask = useAsk();
  const navigation = useNavigation();
  const stay = useStayInVisit(visitId);
  useOpenForm(() => areUnsaved, true);
  usePreventRemove(areUnsaved, ({ data: { action } }) => {
    const leave = () => navigation.dispatch(action);
    // Checked when the removal is attempted, not at render, since the permission can be given just
    // before the page closes.
    if (mayCloseWithoutAsking()) {
      leave();
      return;
    }
    ask({
      title: t('wellbeing_report.back_button.go_back_warning'),
      confirmText: t('wellbeing_report.back_button.go_back'),
      dismissText: t('global.cancel'),
      isHarmful: true,
      onDismiss: stay,
      onConfirm: leave,
    });
  });
}
