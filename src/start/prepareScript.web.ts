import { navigationRef } from '@/navigation/navigationService';
import { onBackButton } from '@/services/phone/backButton';
import { readLaunchLink } from '@/services/phone/launchLink.web';
import './forcedColours.css';

/** Phones go back by themselves; freezing, ripples and notifications are theirs alone. */
export function prepareScript() {
  readLaunchLink();
  onBackButton(() => {
    if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
    navigationRef.goBack();
    return true;
  });
}
