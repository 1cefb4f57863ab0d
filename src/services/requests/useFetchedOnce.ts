import { useQuery } from '@tanstack/react-query';

/** What a page reads from a service when it opens, and forgets when it closes. `key` says what is read; it waits until it is `enabled`. */
export function useFetchedOnce<Data>(key: readonly string[], fetch: () => Promise<Data>, enabled = true) {
  const { data, error, isFetching, refetch } = useQuery({
    queryKey: ['fetched once', ...key],
    queryFn: fetch,
    enabled,
    networkMode: 'always',
    retry: false,
    gcTime: 0,
    staleTime: Infinity,
  });
  const retry = () => void refetch();
  // While it is tried again, what came before counts no longer.
  return isFetching ? { data: undefined, error: null, retry } : { data, error, retry };
}
