/*
 * Opens the message named by the route, or says why it cannot be shown. Connection, agency and
 * query are reduced to one state, which is either a word or the message itself. That state decides
 * what is drawn, whether a read receipt is due and whether an obstacle is tracked. The receipt is
 * dispatched to the store, after a look at the receipts already waiting there.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { getNow } from '@/i18n/times/dates';
import type { PageRoute } from '@/navigation/routeParams';
import { type Communication, useCommunication } from '@/services/records/communications';
import AnalyticsService from '@/services/vendors/analytics';
import { withProfiler } from '@/services/vendors/withProfiler';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import { messageRead } from '@/state/receipts/receiptsActions';
import { isSameReading } from '@/state/receipts/receiptsReducer';
import type { RootState } from '@/state/rootState';
import { getAgency, getCurrentTimezone, getCurrentUser } from '@/state/user/userSelectors';
import { EmptyStatesTemplate } from '@/ui/page/EmptyStatesTemplate';
import { WrongAgencyNotification } from '@/ui/page/WrongAgencyNotification';
import { Message } from './Message';
import { stateTexts } from './stateTexts';

/** Tells the office once that the message was read: not before its text is on the screen. */
function useReadReceipt(shown: Communication | undefined, me: string) {
  // The store itself is taken instead of a selector: the waiting receipts matter only at the
  // moment of telling, and their changes need not redraw the page.
  const { dispatch, getState } = useStore<RootState>();
  const tell = useEffectEvent(() => {
    if (!shown || !me || shown.read_by[me]) return;
    const { communication_id, agency_id, type, created_by } = shown;
    const readAt = getNow().toUTC().toISO()!;
    const receipt = { communication_id, agencyId: agency_id, me, readAt };
    // A receipt can still be waiting while the copy of the message has no entry in read_by yet.
    // Opening it again then adds no second one.
    if (getState().receipts.waiting.some((other) => isSameReading(other, receipt))) return;
    void AnalyticsService.trackV2('Message read', {
      message_recipient_id: me,
      message_type: type,
      message_sender_id: created_by,
      sent_from_branch: agency_id,
    });
    dispatch(messageRead(receipt));
  });
  // A newer copy of the same message is not another reading.
  const shownId = shown?.communication_id;
  // Runs after the commit that holds the message. Without a shown message the id is undefined and
  // tell returns at once.
  useLayoutEffect(() => tell(), [shownId]);
}

/** The first of these that applies says what the page shows. */
type State = 'offline' | 'wrong agency' | 'data fetch' | 'loading' | 'no notification data' | Communication;

/**
 * Being offline and loading are not listed and so not reported. An open message is an object and
 * equals none of these words.
 */
const obstacles: readonly State[] = ['wrong agency', 'data fetch', 'no notification data'];

function useObstacleReport(state: State, user_id: string, sent_from_branch?: string) {
  const error_type = obstacles.find((obstacle) => obstacle === state);
  const report = useEffectEvent(() => {
    if (!error_type) return;
    const sender = error_type === 'no notification data' ? {} : { sent_from_branch };
    void AnalyticsService.trackV2('Message not displayed', { error_type, user_id, ...sender });
  });
  // One report for each change of obstacle. The event function reads the latest user and branch,
  // so their changes alone send nothing.
  useEffect(() => report(), [error_type]);
}

/** One message of the agency's office, from the list or from a link. */
function SingleNotificationScreen() {
  const { notificationId, agencyId = '' } = useRoute<PageRoute<'Notification'>>().params;
  const user = useSelector(getCurrentUser);
  const me = user?.id ?? '';
  const timezone = useSelector(getCurrentTimezone);
  const agency = useSelector((state: RootState) => getAgency(state, agencyId));
  const isConnected = useSelector(isNetworkAvailable);
  const isOwnAgency = agencyId === user?.agency_id;
  // The flag needs a connection known to be there. While that is still unknown and no message is
  // at hand, the page counts as loading, because offline takes an outright false.
  const { data: message, isError } = useCommunication(notificationId, isConnected === true && isOwnAgency);
  const [openId, setOpenId] = useState<string>();

  const state = ((): State => {
    // What the carer is reading stays, whatever becomes of the connection.
    if (isConnected === false && openId !== notificationId) return 'offline';
    // Comes before the message, so that even one already at hand is not shown under another
    // agency.
    if (!isOwnAgency) return 'wrong agency';
    // Comes before the error, so a message already fetched stays when a later fetch fails.
    if (message) return message;
    if (isError) return 'data fetch';
    // Null is an answer without a message, undefined means no answer yet.
    return message === null ? 'no notification data' : 'loading';
  })();
  const isOpen = typeof state === 'object';
  // Setting state during a render makes React render again at once, and the comparison ends that
  // after one round. With m1 open and the connection lost, openId is still m1 and the text stays,
  // while a link to m2 then gives the offline page.
  if (isOpen && openId !== notificationId) setOpenId(notificationId);
  useReadReceipt(isOpen ? state : undefined, me);
  useObstacleReport(state, me, message?.agency_id);

  // Stands below the hooks, which have to run at each render, also without a user.
  if (!user) return null;
  if (isOpen) return <Message message={state} me={me} timezone={timezone} />;
  if (state === 'wrong agency') {
    const link = `orvane://${agencyId}/notifications/${notificationId}`;
    return <WrongAgencyNotification agency={agency} link={link} />;
  }
  return <EmptyStatesTemplate {...stateTexts(state)} />;
}

export default withProfiler(SingleNotificationScreen, { name: 'SingleNotificationScreen' });
