/*
 * Sends requests to the services and reads their answers, with one request function for each base
 * address. A call that brings its own token, or wants none, goes out once. Any other runs as the
 * signed-in carer: it gets the stored token and, after a 401, is repeated at most once with a
 * renewed one.
 */
import type { EnvKey } from '@/services/envConfig';
import { HttpError } from '@/services/HttpError';
import { buildPath, type Method, readAnswer, sendCall, type ServiceCall } from './http';
import { getRegionSpecificConfig } from './region';
import {
  announceInactiveAccount,
  currentSession,
  ensureSession,
  getAuthenticationToken,
  renewStoredToken,
} from './session';

export interface RequestOptions extends Pick<
  ServiceCall,
  'accessToken' | 'timeoutInMs' | 'jsonHandling' | 'errorHandling'
> {
  /** Sent without the token, and never renews it. */
  noAuthentication?: boolean;
}

async function callAsCarer(call: ServiceCall): Promise<unknown> {
  // Remembered so that the session can be checked after each wait: the carer may have signed out,
  // or someone else in, while the call was under way.
  const startedIn = currentSession();
  const { access_token } = await getAuthenticationToken();
  ensureSession(startedIn);
  let answer = await sendCall({ ...call, accessToken: access_token });
  ensureSession(startedIn);
  if (answer.response.status === 401) {
    const renewed = await renewStoredToken({ usedAccessToken: access_token }).catch((error: unknown) => {
      // How a renewal was refused says nothing about this request: a 400 would have its data thrown away.
      if (error instanceof HttpError) return undefined;
      // Anything but a refusal by the server goes to the caller in place of the 401.
      throw error;
    });
    ensureSession(startedIn);
    // Without a new token the first 401 stays the answer and is read below like any other.
    if (renewed) {
      answer = await sendCall({ ...call, accessToken: renewed.access_token });
      ensureSession(startedIn);
    }
  }
  try {
    return readAnswer(call, answer);
  } catch (error) {
    announceInactiveAccount(error);
    throw error;
  }
}

const requestFrom =
  (service: EnvKey) =>
  async <Result = unknown>(
    path: string,
    method: Method = 'get',
    body?: unknown,
    { noAuthentication = false, ...options }: RequestOptions = {},
  ): Promise<Result> => {
    // The address is looked up for each call, not when the client is built, so it follows the
    // region in force at that moment.
    const call = { base: getRegionSpecificConfig(service), path, method, body, ...options };
    const isOwnToken = noAuthentication || options.accessToken;
    return (await (isOwnToken ? readAnswer(call, await sendCall(call)) : callAsCarer(call))) as Result;
  };

const request = requestFrom('API_URL');

/** The one client of all services. Values that go into a path are written with `buildPath`. */
export const apiClient = {
  request,
  requestShifts: requestFrom('SHIFTS_URL'),
  requestCaregivers: requestFrom('CAREGIVERS_API_URL'),
  // Only undefined counts as "no id". The path "/visits" with the id "7" becomes "/visits/7".
  get: <Result = unknown>(path: string, id?: string): Promise<Result> =>
    request<Result>(id === undefined ? path : path + buildPath`/${id}`),
};
