import { GenericPopup } from '@/modules/AppOverlays/GenericPopup';
import { CarePlanLimitPopup } from './CarePlanLimitPopup';
import { CheckInRequiredPopup } from './CheckInRequiredPopup';
import { DeepLinkRedirectPopup } from './DeepLinkRedirectPopup';

/** The popups that lie over every screen. */
export const AppPopups = () => (
  <>
    <GenericPopup />
    <CarePlanLimitPopup />
    <DeepLinkRedirectPopup />
    <CheckInRequiredPopup />
  </>
);
