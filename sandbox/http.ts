import type { IncomingHttpHeaders } from 'node:http';

import type { Sandbox } from './sandbox';
import type { Agency, Membership, Person, Region } from './world';

export interface Call {
  sandbox: Sandbox;
  region: Region;
  /** Address under which the caller reaches this sandbox, region included. */
  baseUrl: string;
  params: Record<string, string>;
  query: URLSearchParams;
  headers: IncomingHttpHeaders;
  /** Parsed when sent as JSON, else the raw bytes; undefined without a body. */
  body: unknown;
}

export interface SignedInCall extends Call {
  me: Person;
  agency: Agency;
  membership: Membership;
}

/** Answers what is sent as JSON; undefined is an empty answer with status 204. */
type Handler<C extends Call> = (call: C) => unknown;

/** Requests of one subject, by "METHOD /path/:parameter" below the prefix of their service. */
export interface Service {
  prefix: string;
  /** Served without a bearer token. */
  open?: Record<string, Handler<Call>>;
  signedIn?: Record<string, Handler<SignedInCall>>;
  /** Served also to an account that has been made inactive. */
  signedInOrInactive?: Record<string, Handler<SignedInCall>>;
}

/** An answer other than "200 with JSON". */
export class Reply {
  constructor(
    readonly status: number,
    readonly body?: unknown,
    readonly headers: Record<string, string> = {},
  ) {}
}

/** Thrown by a handler that does not accept a request. The reason goes to the log and into the answer. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly code: string,
    reason: string,
  ) {
    super(reason);
  }
}

export const invalid = (reason: string): Refusal => new Refusal(400, 'invalid_request', reason);
export const notFound = (what: string): Refusal => new Refusal(404, 'not_found', `${what} not found`);

/** The JSON object of a body; anything else is refused. */
export const objectBody = (call: Call): Record<string, unknown> => {
  const { body } = call;
  if (typeof body !== 'object' || body === null || Array.isArray(body) || Buffer.isBuffer(body)) {
    throw invalid('the body must be a JSON object');
  }
  return body as Record<string, unknown>;
};

export const requiredText = (record: Record<string, unknown>, field: string): string => {
  const value = record[field];
  if (typeof value !== 'string' || value === '') throw invalid(`"${field}" must be a text`);
  return value;
};

export const requiredTime = (query: URLSearchParams, field: string): Date => {
  const text = query.get(field);
  if (text === null || !isIsoTime(text)) throw invalid(`"${field}" must be an ISO 8601 time with an offset`);
  return new Date(text);
};

export const isIsoTime = (text: unknown): text is string =>
  typeof text === 'string' &&
  /^\d{4}-\d\d-\d\dT\d\d:\d\d(:\d\d(\.\d+)?)?(Z|[+-]\d\d:\d\d)$/.test(text) &&
  !Number.isNaN(Date.parse(text));
