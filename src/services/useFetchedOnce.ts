import { useQuery } from '@tanstack/react-query';

/** What a page reads from a service when it opens, and forgets when it closes. `key` says what is read; it waits until it is `enabled`. */
export const useFetchedOnce = <Data>(key: readonly string[], fetch: () => Promise<Data>, enabled = true) =>
  useQuery({
    queryKey: ['fetched once', ...key],
    queryFn: fetch,
    enabled,
    networkMode: 'always',
    retry: false,
    gcTime: 0,
    staleTime: Infinity,
  });
