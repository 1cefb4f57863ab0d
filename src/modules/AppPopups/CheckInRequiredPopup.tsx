/*
 * Asks for a check-in while the ongoing visit in the store has `displayRequiredCheckInPopup` set.
 * The popup keeps no state of its own: both answers dispatch `hideRequiredCheckInPopup`, and
 * confirming dispatches `attemptCheckIn` just before that.
 */
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '@/state/rootState';
import { attemptCheckIn, hideRequiredCheckInPopup } from '@/state/visit/visitActions';
import { getOngoingVisit } from '@/state/visit/visitSelectors';
import { Popup } from '@/ui/popups/Popup';

export function CheckInRequiredPopup() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  // Without an ongoing visit the chain yields undefined, which `!!` turns into false, so the popup
  // stays hidden.
  const isShown = useSelector((state: RootState) => !!getOngoingVisit(state)?.displayRequiredCheckInPopup);
  const hide = () => dispatch(hideRequiredCheckInPopup());
  return (
    <Popup
      show={isShown}
      title={t('visit_page.check_in_required_popup.title')}
      dismissText={t('visit_page.check_in_required_popup.cancel')}
      onDismiss={hide}
      dismissOnTouchOutside
      confirmText={t('visit_page.check_in_required_popup.confirm')}
      onConfirm={() => {
        dispatch(attemptCheckIn());
        hide();
      }}
    />
  );
}
