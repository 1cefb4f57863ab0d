import { type InfiniteData, useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { DateTime } from 'luxon';
import { apiClient } from '@/services/requests/apiClient';
import { buildPath } from '@/services/requests/http';
import { queryClient } from '@/services/requests/queryClient';
import { isRecord } from '@/utils/isObject';

/** A message of the agency's office to its carers. */
export interface Communication {
  communication_id: string;
  agency_id: string;
  type: string;
  message: string;
  created_by: string;
  created_at: string;
  /** When each user read it, by user id. */
  read_by: Partial<Record<string, string>>;
  notification_sent: boolean;
  care_recipient_id?: string;
  update_from?: string;
  update_until?: string;
}

const communicationsQueryKey = () => ['caregivers', 'communications'] as const;
export const communicationQueryKey = (id: string) => [...communicationsQueryKey(), id] as const;

/** Whatever shows messages asks for them anew. */
export const refreshCommunications = () =>
  queryClient.invalidateQueries({ queryKey: communicationsQueryKey() });

/** What was never pushed to the user never counts as unread. */
export const isUnreadBy = (userId: string | undefined, { notification_sent, read_by }: Communication) =>
  notification_sent && !(userId && read_by[userId]);

/**
 * For answers of the service: nothing for what is no message. Nobody unreads a message: an answer without the reader was
 * on its way while the receipt was.
 */
function readMessage(answer: unknown): Communication | null {
  if (!isRecord(answer) || typeof answer.communication_id !== 'string') return null;
  const message = answer as unknown as Communication;
  const known = queryClient.getQueryData<Communication | null>(
    communicationQueryKey(message.communication_id),
  );
  return { ...message, read_by: { ...known?.read_by, ...message.read_by } };
}

/** What is no message keeps its place, so that a full page is known as one. */
type Page = (Communication | null)[];

const pageSize = 100;

/** Each message has an entry of its own as well, so that it opens at once. */
async function fetchPage(page: number): Promise<Page> {
  const answer = await apiClient.requestCaregivers<unknown[]>(`/communications/me?page=${page}`);
  const messages = answer.map(readMessage);
  for (const message of messages) {
    if (message) queryClient.setQueryData(communicationQueryKey(message.communication_id), message);
  }
  return messages;
}

const asOneList = ({ pages }: { pages: Page[] }) => pages.flat().filter((message) => message !== null);

const upToDate = {
  retry: 1,
  networkMode: 'online',
  refetchOnReconnect: 'always',
  staleTime: 300_000,
  gcTime: 3_600_000,
} as const;

/** The signed-in user's messages, page after page. */
export const useCommunications = (enabled = true) =>
  useInfiniteQuery({
    ...upToDate,
    queryKey: communicationsQueryKey(),
    queryFn: ({ pageParam }) => fetchPage(pageParam),
    initialPageParam: 0,
    getNextPageParam: (lastPage, pages) => (lastPage.length < pageSize ? undefined : pages.length),
    select: asOneList,
    enabled,
    refetchInterval: 60_000,
  });

/** The list is as old as before. */
function changeInList(id: string, change: (message: Communication) => Communication) {
  const key = communicationsQueryKey();
  const changeItem = (message: Communication | null) =>
    message?.communication_id === id ? change(message) : message;
  queryClient.setQueryData<InfiniteData<Page>>(
    key,
    (list) => list && { ...list, pages: list.pages.map((page) => page.map(changeItem)) },
    { updatedAt: queryClient.getQueryState(key)?.dataUpdatedAt },
  );
}

async function fetchMessage(id: string): Promise<Communication | null> {
  const message = readMessage(await apiClient.requestCaregivers(buildPath`/communications/${id}`));
  if (message) changeInList(id, () => message);
  return message;
}

/** One message; null when the service has none. */
export const useCommunication = (id: string, enabled = true) =>
  useQuery({
    ...upToDate,
    queryKey: communicationQueryKey(id),
    queryFn: () => fetchMessage(id),
    enabled,
  });

/** That somebody has read a message. */
export interface Receipt {
  communication_id: string;
  /** The agency that sent it. */
  agencyId: string;
  /** The reader's id. */
  me: string;
  /** ISO 8601 in UTC: when the message was shown. Its receipt may have to wait for the connection. */
  readAt: string;
}

export const sendReceipt = ({ communication_id, agencyId, readAt }: Receipt) =>
  apiClient.requestCaregivers(
    buildPath`/communications/${communication_id}/read`,
    'post',
    { read_at_on_device: readAt, agency_id: agencyId },
    { jsonHandling: false },
  );

/** In every copy. `timezone` is that of the agency. */
export function markAsRead({ communication_id, me, readAt }: Receipt, timezone: string) {
  const read_by = { [me]: DateTime.fromISO(readAt, { zone: timezone }).toISO()! };
  const markRead = (message: Communication) => ({ ...message, read_by });
  changeInList(communication_id, markRead);
  queryClient.setQueryData<Communication>(
    communicationQueryKey(communication_id),
    (message) => message && markRead(message),
  );
}
