import type { Store } from 'redux';
import { handleDeepLink } from '@/state/deepLink/deepLinkActions';
import { loginWithPassword, loginWithToken } from '@/state/user/userActions';

/**
 * As they stand in the address, not yet decoded; the later of two equal names wins. Pair by pair: one search through the
 * whole address would take minutes for a link with some thousand question marks.
 */
export function getParametersFromUrl(url?: string | null): Partial<Record<string, string>> {
  const [, query = ''] = /[?&](.*)/s.exec(url ?? '') ?? [];
  const pairs = query.split('&').flatMap((text) => {
    const [, name, value] = /^\?*([^=?][^=]*)=(.*)/s.exec(text) ?? [];
    return name === undefined ? [] : [[name, value]];
  });
  return Object.fromEntries(pairs);
}

/** The text that an address carries percent-encoded; nothing when the encoding is broken. */
function decode(text = '', read: (decoded: string) => string = (decoded) => decoded): string | undefined {
  try {
    return read(decodeURIComponent(text)) || undefined;
  } catch {
    return undefined;
  }
}

function actionFor(url: string) {
  const { token } = getParametersFromUrl(url);
  if (url.startsWith('orvane://login')) {
    const accessToken = decode(token);
    return accessToken && loginWithToken(accessToken);
  }
  if (url.startsWith('orvane://')) return handleDeepLink(url);
  const [code, agencyId] = decode(token, atob)?.split('|') ?? [];
  return code && agencyId && loginWithPassword(code, agencyId);
}

/** Sign-in links sign in, the app's other links are followed by their worker; any other address does nothing. */
export function handleIncomingUrlAndDispatchActionIfNeeded(url: string | null, store?: Store) {
  const action = url && actionFor(url);
  if (action) store?.dispatch(action);
}
