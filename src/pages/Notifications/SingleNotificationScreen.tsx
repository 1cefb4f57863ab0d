import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { useSelector } from 'react-redux';
import { getDeviceTime } from '@/i18n/dates';
import type { PageRoute } from '@/navigation/routeParams';
import AnalyticsService from '@/services/analytics';
import {
  type Communication,
  isReceiptOnItsWay,
  useCommunication,
  useReadCommunication,
} from '@/services/communications';
import { withProfiler } from '@/services/withProfiler';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import { getAgenciesWithInfoById, getCurrentTimezone, getCurrentUser } from '@/state/user/userSelectors';
import { EmptyStatesTemplate } from '@/ui/EmptyStatesTemplate';
import { WrongAgencyNotification } from '@/ui/WrongAgencyNotification';
import { Message } from './Message';
import { stateTexts } from './stateTexts';

/** Tells the office once that the message was read: not before its text is on the screen. */
function useReadReceipt(shown: Communication | undefined, me: string, timezone: string) {
  const { mutate } = useReadCommunication(timezone);
  const tell = useEffectEvent(() => {
    if (!shown || !me || shown.read_by[me] || isReceiptOnItsWay(shown.communication_id)) return;
    const { communication_id, agency_id, type, created_by } = shown;
    void AnalyticsService.trackV2('Message read', {
      message_recipient_id: me,
      message_type: type,
      message_sender_id: created_by,
      sent_from_branch: agency_id,
    });
    mutate({ communication_id, agencyId: agency_id, me, readAt: getDeviceTime() });
  });
  // A newer copy of the same message is not another reading.
  const shownId = shown?.communication_id;
  useLayoutEffect(() => tell(), [shownId]);
}

type Obstacle = 'wrong agency' | 'data fetch' | 'no notification data';

function useObstacleReport(
  error_type: Obstacle | undefined,
  user_id: string,
  message?: Communication | null,
) {
  const sent_from_branch = message?.agency_id;
  const report = useEffectEvent(() => {
    if (!error_type) return;
    void AnalyticsService.trackV2('Message not displayed', {
      error_type,
      user_id,
      ...(error_type !== 'no notification data' && { sent_from_branch }),
    });
  });
  // What the cache learns of the message afterwards is no new failure.
  useEffect(() => report(), [error_type]);
}

/** One message of the agency's office, from the list or from a link. */
function SingleNotificationScreen() {
  const { notificationId, agencyId = '' } = useRoute<PageRoute<'Notification'>>().params;
  const user = useSelector(getCurrentUser);
  const me = user?.id ?? '';
  const timezone = useSelector(getCurrentTimezone);
  const agencies = useSelector(getAgenciesWithInfoById);
  const isConnected = useSelector(isNetworkAvailable);
  const isOwnAgency = agencyId === user?.agency_id;
  const { data: message, isError } = useCommunication(notificationId, isConnected === true && isOwnAgency);

  const isOffline = isConnected === false;
  const obstacle = isOffline
    ? undefined
    : !isOwnAgency
      ? 'wrong agency'
      : isError
        ? 'data fetch'
        : message === null
          ? 'no notification data'
          : undefined;
  const shown = isOffline || obstacle ? undefined : (message ?? undefined);
  useReadReceipt(shown, me, timezone);
  useObstacleReport(user && obstacle, me, message);

  if (!user) return null;
  if (shown) return <Message message={shown} me={me} timezone={timezone} />;
  if (obstacle === 'wrong agency') return <WrongAgencyNotification agency={agencies[agencyId]} />;
  return (
    <EmptyStatesTemplate {...stateTexts(isOffline ? 'offline' : obstacle ? 'messageFailed' : 'loading')} />
  );
}

export default withProfiler(SingleNotificationScreen, { name: 'SingleNotificationScreen' });
