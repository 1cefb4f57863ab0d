/*
 * Offers two header buttons that lead from a concern back to the visit page, differing in their
 * looks and in the words of their question. Both get their handler from `useWayOut`, which asks
 * only if the surrounding form has changed and otherwise leaves at once. They must therefore be
 * drawn inside that form.
 */
import { useContext } from 'react';
import { useTranslation } from 'react-i18next';
import { useAsk } from '@/modules/Questions/useAsk';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { closeWithoutAsking } from '@/services/phone/openForms';
import { CareRecipientIdContext } from '@/services/vendors/useScreenView';
import type { PopupRecord } from '@/state/popup/popupTypes';
import { IconButton } from '@/ui/buttons/IconButton';
import { useSubmission } from '@/ui/fields/Form';
import { OnlyBackButton } from '@/ui/header/OnlyBackButton';

/**
 * The wrapper tells listeners that consult mayCloseWithoutAsking to let this navigation pass.
 * Without it, a carer who has just confirmed could be asked again.
 */
export const leaveConcern = (careRecipientId: string) =>
  closeWithoutAsking(() => void NavigationService.navigate(MainStackScreen.VISIT_PAGE, { careRecipientId }));

/** Gives the way back to the visit, with a question when something was entered. */
function useWayOut(question: PopupRecord) {
  const careRecipientId = useContext(CareRecipientIdContext) ?? '';
  const { isChanged } = useSubmission();
  const ask = useAsk();
  return () => {
    const leave = () => leaveConcern(careRecipientId);
    // Checked at the press and not while drawing, so it covers what was typed last. The question
    // is spread first, so that its fields cannot replace the confirm handler.
    if (isChanged()) ask({ ...question, isHarmful: true, onConfirm: leave });
    else leave();
  };
}

/** In the header of the first step. */
export function BackToVisit() {
  const { t } = useTranslation();
  const leave = useWayOut({
    title: t('wellbeing_report.back_button.go_back_confirm'),
    subtitle: t('wellbeing_report.back_button.go_back_warning'),
    confirmText: t('wellbeing_report.back_button.go_back'),
    dismissText: t('global.cancel'),
  });
  return <OnlyBackButton onPress={leave} />;
}

/** The cross in the header of every step. */
export function CancelButton() {
  const { t } = useTranslation();
  const cancel = useWayOut({
    title: t('concerns.cancel_button_with_popup.confirm_delete_concern'),
    confirmText: t('concerns.cancel_button_with_popup.delete_concern'),
    dismissText: t('concerns.cancel_button_with_popup.cancel'),
  });
  return (
    <IconButton
      icon="Close"
      color="darkGray"
      accessibilityLabel={t('concerns.cancel_button_with_popup.cancel_concern_report')}
      onPress={cancel}
    />
  );
}
