/*
 * Shows a question for as long as the store says that a redirect is to be offered. Both answers
 * dispatch `showRedirectPopup(false)`, and confirming dispatches `redirectToUri` just before that;
 * where the redirect leads is left to the action, which gets no argument here.
 */
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { redirectToUri, showRedirectPopup } from '@/state/deepLink/deepLinkActions';
import { getRedirectAfterSubmittingReport, getRedirectAppName } from '@/state/deepLink/deepLinkSelectors';
import { Popup } from '@/ui/popups/Popup';

/** Offers the way back to the partner app whose link opened the client. */
export function DeepLinkRedirectPopup() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isShown = useSelector(getRedirectAfterSubmittingReport);
  const appName = useSelector(getRedirectAppName);
  const hide = () => dispatch(showRedirectPopup(false));
  return (
    <Popup
      show={isShown}
      title={t('partner_app.go_back', { appName })}
      dismissText={t('partner_app.no')}
      onDismiss={hide}
      confirmText={t('partner_app.open', { appName })}
      onConfirm={() => {
        dispatch(redirectToUri());
        hide();
      }}
    />
  );
}
