import { ErrorWithContext } from '@/utils/ErrorWithContext';
import { isObject } from '@/utils/isObject';
import { apiClient, type RequestOptions } from './apiClient';

/** For paths that answer a list of records. Anything but a list must not look as if there were none. */
export async function fetchList<Item extends object>(
  path: string,
  options?: RequestOptions,
): Promise<Item[]> {
  const answer = await apiClient.request(path, 'get', undefined, options);
  if (!Array.isArray(answer)) throw new ErrorWithContext('The answer holds no list');
  return answer.filter(isObject) as Item[];
}
