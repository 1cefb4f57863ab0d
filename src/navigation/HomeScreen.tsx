/*
 * Gives the main navigation stack the two things its pages draw on: a context of shared parts and
 * the client for requests. The store must be provided further out, as it is read before either
 * provider is drawn.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { useEffect, useMemo } from 'react';
import { useStore } from 'react-redux';
import { createLeaveQuestion } from '@/modules/Questions/leaveQuestion';
import { SwitchAgencyButton } from '@/modules/SwitchAgency/SwitchAgencyButton';
import { VisitPageHeading } from '@/modules/VisitPageHeading/VisitPageHeading';
import { bindQueryClientToConnection, queryClient } from '@/services/requests/queryClient';
import { withProfiler } from '@/services/vendors/withProfiler';
import type { RootState } from '@/state/rootState';
import { KitSlotsContext } from '@/ui/page/KitSlotsContext';
import { MainNavigationStack } from './MainNavigationStack';

/** The root of the signed-in app. */
function HomeScreen() {
  const store = useStore<RootState>();
  // One value lasts as long as the store does, so a redraw here does not redraw the readers of the
  // context.
  const slots = useMemo(
    () => ({ SwitchAgencyButton, VisitPageHeading, askToLeave: createLeaveQuestion(store) }),
    [store],
  );
  // The empty list binds once per mount, and what the function returns is run as clean-up on
  // unmount.
  useEffect(bindQueryClientToConnection, []);
  return (
    <KitSlotsContext value={slots}>
      <QueryClientProvider client={queryClient}>
        <MainNavigationStack />
      </QueryClientProvider>
    </KitSlotsContext>
  );
}

export default withProfiler(HomeScreen, { name: 'HomeScreen' });
