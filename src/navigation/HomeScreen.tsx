import { QueryClientProvider } from '@tanstack/react-query';
import { useEffect, useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { GenericPopup } from '@/modules/AppOverlays/GenericPopup';
import { createLeaveQuestion } from '@/modules/Questions/leaveQuestion';
import { SwitchAgencyButton } from '@/modules/SwitchAgency/SwitchAgencyButton';
import { VisitPageHeading } from '@/modules/VisitPageHeading/VisitPageHeading';
import ForbiddenAccessScreen from '@/pages/ForbiddenAccess/ForbiddenAccessScreen';
import { bindQueryClientToConnection, queryClient } from '@/services/requests/queryClient';
import { withProfiler } from '@/services/vendors/withProfiler';
import { shouldShowPasscodeScreen } from '@/state/passcode/passcodeSelectors';
import { isLockedOut } from '@/state/user/userSelectors';
import { KitSlotsContext } from '@/ui/page/KitSlotsContext';
import { MainNavigationStack } from './MainNavigationStack';

/** The root of the signed-in app. */
function HomeScreen() {
  const isLocked = useSelector(isLockedOut);
  const popupsHidden = useSelector(shouldShowPasscodeScreen);
  const dispatch = useDispatch();
  const slots = useMemo(
    () => ({ SwitchAgencyButton, VisitPageHeading, popupsHidden, askToLeave: createLeaveQuestion(dispatch) }),
    [popupsHidden, dispatch],
  );
  useEffect(bindQueryClientToConnection, []);
  if (!isLocked) {
    return (
      <KitSlotsContext value={slots}>
        <QueryClientProvider client={queryClient}>
          <MainNavigationStack />
        </QueryClientProvider>
      </KitSlotsContext>
    );
  }
  return (
    <>
      <ForbiddenAccessScreen />
      <GenericPopup />
    </>
  );
}

export default withProfiler(HomeScreen, { name: 'HomeScreen' });
