import { isRecord } from '@/utils/isObject';
import type { Slice } from './entries';

/**
 * A download that the app's end cut short is not running any more. A slice is one itself, or holds one for each client or
 * day, at most two levels down. What holds none stays the same object.
 */
export function withoutRunningDownloads(stored: Slice, levels = 2): Slice {
  const changed: Slice = stored.loading === true ? { loading: false } : {};
  if (levels) {
    for (const [name, value] of Object.entries(stored)) {
      const ended = isRecord(value) ? withoutRunningDownloads(value, levels - 1) : value;
      if (ended !== value) changed[name] = ended;
    }
  }
  return Object.keys(changed).length ? { ...stored, ...changed } : stored;
}
