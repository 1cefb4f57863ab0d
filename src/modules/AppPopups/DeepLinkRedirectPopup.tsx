import { useDispatch, useSelector } from 'react-redux';
import { redirectToUri, showRedirectPopup } from '@/state/deepLink/deepLinkActions';
import { getRedirectAfterSubmittingReport, getRedirectAppName } from '@/state/deepLink/deepLinkSelectors';
import { Popup } from '@/ui/popups/Popup';

/** Offers the way back to the partner app whose link opened the client. */
export function DeepLinkRedirectPopup() {
  const dispatch = useDispatch();
  const isShown = useSelector(getRedirectAfterSubmittingReport);
  const appName = useSelector(getRedirectAppName);
  const hide = () => dispatch(showRedirectPopup(false));
  return (
    <Popup
      show={isShown}
      title={`Would you like to go back to ${appName} to check-out of your visit?`}
      dismissText="No, thanks"
      onDismiss={hide}
      confirmText={`Go to ${appName}`}
      onConfirm={() => {
        dispatch(redirectToUri());
        hide();
      }}
    />
  );
}
