import { isObject } from '@/utils/isObject';

interface ErrorBody {
  statusCode?: unknown;
  message?: unknown;
  code?: unknown;
  error?: { message?: unknown; code?: unknown } | string | null;
}

export interface FailedResponse {
  url: string;
  status: number;
  /** Left out where it could hold a secret. */
  body?: string;
}

const textOrNothing = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

function messageOf({ error, statusCode, message }: ErrorBody): string | undefined {
  if (!error) return undefined;
  return textOrNothing(statusCode ? message : typeof error === 'object' ? error.message : undefined);
}

function codeOf({ error, code }: ErrorBody): string | undefined {
  const inner = typeof error === 'object' ? error?.code : undefined;
  return textOrNothing(inner) ?? textOrNothing(code) ?? textOrNothing(error);
}

/** The path without what differs from call to call, so that reports of one fault meet. */
function maskPath(path: string): string {
  const [route = '', query] = path.split('?');
  const masked = route.replace(/[^/]*\d[^/]*/g, ':id');
  return query === undefined ? masked : `${masked}?:query`;
}

interface Failure {
  path: string;
  response: FailedResponse;
  /** The parsed body, when there is one. */
  body?: unknown;
  /** Absent when the answer did not come from the service itself: no caller may draw conclusions from it. */
  status?: number;
}

/** A service answered, but not with a success. */
export class HttpError extends Error {
  readonly status?: number;
  readonly code?: string;
  readonly response: FailedResponse;
  readonly fingerprint: string[];

  constructor({ path, response, body, status }: Failure) {
    const errorBody: ErrorBody = isObject(body) ? body : {};
    super(messageOf(errorBody) ?? `Something went wrong (${response.status}).`);
    this.name = 'HttpError';
    this.status = status;
    this.code = codeOf(errorBody);
    this.response = response;
    this.fingerprint = [maskPath(path)];
  }
}

/** A sign-in that ran out and a service that asks for patience say nothing of the record itself. */
const aboutTheMoment = [401, 408, 429];

/** Whether a service said no to what it was sent. */
export const isRefusal = (status: number | undefined) =>
  status !== undefined && status >= 400 && status < 500 && !aboutTheMoment.includes(status);
