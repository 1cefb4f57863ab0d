import { useSelector } from 'react-redux';
import AnalyticsService from '@/services/vendors/analytics';
import { useScreenView } from '@/services/vendors/useScreenView';
import { getOngoingVisit } from '@/state/visit/visitSelectors';

/** Tells product analytics that the screen of this name shows, and gives a function that tells what is done there. */
export function useEscalationEvents(screen: string) {
  const visit = useSelector(getOngoingVisit);
  const ids = {
    care_recipient_id: visit?.careRecipientId,
    user_id: visit?.careGiverId,
    visit_id: visit?.visitId,
  };
  useScreenView(`Select ${screen} - EWS`, () => ids);
  return (event: string) => void AnalyticsService.track(`${event} - EWS`, ids);
}
