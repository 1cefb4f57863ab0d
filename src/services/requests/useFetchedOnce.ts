import { useQuery, useQueryClient } from '@tanstack/react-query';

interface Options {
  /** Until then it waits. */
  enabled?: boolean;
  /** What is open is not exchanged while the page shows it. */
  isFixed?: boolean;
}

/** What a page reads from a service when it opens, and forgets when it closes. `key` says what is read. */
export function useFetchedOnce<Data>(
  key: readonly string[],
  fetch: () => Promise<Data>,
  { enabled = true, isFixed = false }: Options = {},
) {
  const queryKey = ['fetched once', ...key];
  const cache = useQueryClient().getQueryCache();
  const { data, error, refetch } = useQuery({
    queryKey,
    queryFn: fetch,
    enabled,
    networkMode: 'always',
    retry: false,
    gcTime: 0,
    staleTime: isFixed ? 'static' : Infinity,
  });
  const retry = () => {
    // What came before counts no longer.
    cache.find({ queryKey })?.reset();
    void refetch();
  };
  // Fetched again in vain, it still holds.
  return { data, error: data === undefined ? error : null, retry };
}
