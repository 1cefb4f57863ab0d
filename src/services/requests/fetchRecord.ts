import { ErrorWithContext } from '@/utils/ErrorWithContext';
import { isRecord } from '@/utils/isObject';
import { apiClient } from './apiClient';
import { isBareResponse } from './http';

/** For paths that answer one record. Anything else, such as an empty answer, must not look like one without fields. */
export async function fetchRecord<Fields extends object>(path: string): Promise<Fields> {
  const answer = await apiClient.get(path);
  if (!isRecord(answer) || isBareResponse(answer)) throw new ErrorWithContext('The answer holds no record');
  return answer as Fields;
}
