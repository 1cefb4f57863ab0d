import { useInfiniteQuery } from '@tanstack/react-query';
import { apiClient } from './apiClient';
import { queryClient } from './queryClient';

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

export const communicationsQueryKey = () => ['caregivers', 'communications'] as const;
export const communicationQueryKey = (id: string) => [...communicationsQueryKey(), id] as const;

/** What was never pushed to the user never counts as unread. */
export const isUnreadBy = (userId: string | undefined, { notification_sent, read_by }: Communication) =>
  notification_sent && !(userId && read_by[userId]);

const pageSize = 100;

/** Each message has an entry of its own as well, so that it opens at once. */
async function fetchPage(page: number): Promise<Communication[]> {
  const messages = await apiClient.requestCaregivers<Communication[]>(`/communications/me?page=${page}`);
  for (const message of messages) {
    queryClient.setQueryData(communicationQueryKey(message.communication_id), message);
  }
  return messages;
}

const asOneList = ({ pages }: { pages: Communication[][] }) => pages.flat();

/** The signed-in user's messages, page after page. */
export const useCommunications = (enabled = true) =>
  useInfiniteQuery({
    queryKey: communicationsQueryKey(),
    queryFn: ({ pageParam }) => fetchPage(pageParam),
    initialPageParam: 0,
    getNextPageParam: (lastPage, pages) => (lastPage.length < pageSize ? undefined : pages.length),
    select: asOneList,
    enabled,
    networkMode: 'online',
    refetchOnReconnect: 'always',
    refetchInterval: 60_000,
    staleTime: 300_000,
    gcTime: 3_600_000,
  });
