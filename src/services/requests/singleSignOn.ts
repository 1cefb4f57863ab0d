import { sha256 } from '@noble/hashes/sha2';
import { maybeCompleteAuthSession, openAuthSessionAsync } from 'expo-web-browser';
import { textSetting } from '@/services/envConfig';
import type { AuthCode } from './oauth';
import { getRegionSpecificConfig } from './region';
import { singleSignOnRedirect } from './singleSignOnRedirect';

const toUrlText = (bytes: Uint8Array) =>
  btoa(String.fromCharCode(...bytes))
    .replace(/\+/g, '-')
    .replace(/\//g, '_')
    .replace(/=+$/, '');

const randomText = (length: number) => toUrlText(crypto.getRandomValues(new Uint8Array(length)));

/** Another app may claim the same kind of link and catch the code: without this proof it is worth nothing. */
function createProof() {
  const verifier = randomText(32);
  return { verifier, challenge: toUrlText(sha256(verifier)) };
}

/** Signs in with the agency's own accounts in the system's browser; nothing when the carer closes it. */
export async function signInWithBrowser(): Promise<AuthCode | undefined> {
  const { verifier, challenge } = createProof();
  const state = randomText(16);
  const redirectUri = singleSignOnRedirect();
  const query = new URLSearchParams({
    response_type: 'code',
    client_id: textSetting('OAUTH_CLIENT_ID'),
    redirect_uri: redirectUri,
    identity_provider: 'azure',
    // The browser remembers who signed in last on this phone, which may have been another carer.
    prompt: 'select_account',
    state,
    code_challenge: challenge,
    code_challenge_method: 'S256',
  });
  const base = getRegionSpecificConfig('API_URL').replace(/\/$/, '');
  // In a browser the services may stand at the app's own address, which is then left out of theirs.
  const page = new URL(`${base}/oauth/authorize?${query}`, redirectUri).href;
  const result = await openAuthSessionAsync(page, redirectUri);
  if (result.type !== 'success') return undefined;
  const answer = new URL(result.url).searchParams;
  const code = answer.get('code');
  if (!code || answer.get('state') !== state) throw new Error('The single sign-on gave no usable answer');
  return { code, codeVerifier: verifier, redirectUri };
}

/** What the browser window does that the single sign-on returns to. */
export const handOverAnswer = () => maybeCompleteAuthSession();
