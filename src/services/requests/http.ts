import { DateTime } from 'luxon';
import { Platform } from 'react-native';
import { getVersion } from '@/services/buildIdentity';
import { HttpError } from '@/services/HttpError';
import { isCodePushVersion } from '@/services/phone/appUpdates';
import { isNetworkPerfMonitoringEnabled } from '@/services/vendors/featureFlags';
import { requestStatistics } from '@/services/vendors/requestStatistics';
import { isObject } from '@/utils/isObject';
import { parseJson } from '@/utils/parseJson';
import { withTimeLimit } from '@/utils/withTimeLimit';
import { fetchMiddleware } from './fetchMiddleware';
import { compareClocks } from './servicesClock';

export const NetworkRequestFailed = 'Network request failed';
export const RequestTimedOut = 'Request timed-out';

export type Method = 'get' | 'post' | 'put' | 'patch' | 'delete';

interface ApiRequest {
  method: string;
  headers: Record<string, string>;
  body?: string;
  timeoutInMs: number;
  /** False: the caller gets a success with its body unread. */
  readSuccess: boolean;
}

interface Answer {
  response: Response;
  text: string;
}

const isSuccess = ({ status }: Response) => status >= 200 && status < 400;

/** A public Wi-Fi answers in a service's place with a page, and calls that a success. */
export const mayBePage = ({ headers }: Response) => !!headers.get('content-type')?.includes('text/html');
const isPage = (text: string) => /^\s*</.test(text);

/** The one path of every request to a service. Rejects only when no answer came, always with the same message. */
export async function apiRequest(url: string, options: ApiRequest): Promise<Answer> {
  const { timeoutInMs, readSuccess, ...request } = options;
  const statistics = isNetworkPerfMonitoringEnabled()
    ? requestStatistics.start(request.body ?? '')
    : undefined;
  try {
    return await withTimeLimit(timeoutInMs, async (signal) => {
      const response = await fetchMiddleware(url, { ...request, signal });
      compareClocks(response);
      const isUnread = isSuccess(response) && !readSuccess && !mayBePage(response);
      const text = isUnread ? '' : await response.text();
      statistics?.end(text);
      return { response, text };
    });
  } catch (cause) {
    statistics?.fail();
    throw new Error(NetworkRequestFailed, { cause });
  }
}

export interface ServiceCall {
  /** The service's address, up to the path. */
  base: string;
  /** Begins with "/". */
  path: string;
  method?: Method;
  body?: unknown;
  accessToken?: string;
  timeoutInMs?: number;
  /** False: the body of a success is not read, the raw response is the result. */
  jsonHandling?: boolean;
  /** False: an error status does not reject. */
  errorHandling?: boolean;
}

const userAgent = `Orvane/${getVersion()} (${Platform.OS}) ${isCodePushVersion ? 'codepush' : 'native'}`;

const isSignIn = (path: string) => path.startsWith('/oauth/');

export function sendCall(call: ServiceCall): Promise<Answer> {
  const { base, path, method = 'get', body, accessToken, jsonHandling = true } = call;
  return apiRequest(base.replace(/\/$/, '') + path, {
    method: method.toUpperCase(),
    headers: {
      Accept: 'application/json',
      // Else Android keeps the records of clients in a cache of its own, also after the logout.
      'Cache-Control': 'no-store',
      'Content-Type': 'application/json',
      'User-Agent': userAgent,
      'X-Orvane-Client-Time': DateTime.local({ zone: 'system' }).toISO(),
      ...(accessToken && { Authorization: `Bearer ${accessToken}` }),
    },
    body: body === undefined ? undefined : JSON.stringify(body),
    timeoutInMs: call.timeoutInMs ?? (isSignIn(path) ? 30_000 : 120_000),
    readSuccess: jsonHandling,
  });
}

/** JSON is never empty: the connection broke after the head, and Android calls that a whole answer. */
const wasCutOff = ({ response, text }: Answer) =>
  !text && response.status !== 204 && !!response.headers.get('content-type')?.includes('json');

/** What the caller gets: the parsed body, the response itself when there is none, or an `HttpError`. */
export function readAnswer(call: ServiceCall, answer: Answer): unknown {
  const { path, method = 'get', jsonHandling = true, errorHandling = true } = call;
  const { response, text } = answer;
  const json = parseJson(text);
  const succeeded = isSuccess(response);
  if (succeeded && method === 'get' && jsonHandling && wasCutOff(answer))
    throw new Error(NetworkRequestFailed);
  if (succeeded && (!text || (!jsonHandling && !isPage(text)))) return response;
  if (json !== undefined && succeeded) return json;
  if (!succeeded && !errorHandling) return json === undefined ? response : json;
  throw new HttpError({
    path,
    response: { url: response.url, status: response.status, ...(!isSignIn(path) && { body: text }) },
    body: json,
    // A page of a proxy or a public Wi-Fi says nothing about what the service did with the request.
    status:
      !succeeded && (json !== undefined || (!jsonHandling && !isPage(text))) ? response.status : undefined,
  });
}

/** Tells the response itself from a body. Its class doesn't: phones have one of their own. But JSON holds no functions. */
export const isBareResponse = (answer: unknown): boolean =>
  isObject(answer) && typeof answer.text === 'function';

export const callService = async (call: ServiceCall): Promise<unknown> =>
  readAnswer(call, await sendCall(call));

function encodeSegment(value: string | number): string {
  // Encoded or not, these two name a folder to the platform's address parser.
  if (value === '.' || value === '..') throw new Error('This id cannot be part of an address');
  return encodeURIComponent(value);
}

/** Writes a path whose inserted values cannot reach another one. */
export const buildPath = (texts: TemplateStringsArray, ...values: (string | number)[]): string =>
  String.raw({ raw: texts }, ...values.map(encodeSegment));

/** Writes a query in the order of its fields. */
export const buildQuery = (fields: Record<string, string>): string =>
  Object.entries(fields)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value)}`)
    .join('&');
