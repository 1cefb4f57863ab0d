/*
 * Builds the url and options of one call from the operation's name, its argument names and the
 * values in the same order. Names decide where a value goes: body, language header or query.
 * Nothing is sent here, and a missing value throws before anything is built.
 */
import type { Configuration } from './Configuration';
import { pathOf } from './operations';

export interface CallOptions {
  headers?: Record<string, string>;
  /** Added to the operation's own; an entry of the same name takes its place. */
  query?: Record<string, unknown>;
  /**
   * Other fields pass through to the HttpClient as they are.
   */
  [field: string]: unknown;
}

export interface RequestArguments {
  /** Without the service's address. */
  url: string;
  options: CallOptions & { method: string; data?: unknown };
}

export class RequiredError extends Error {
  override name = 'RequiredError';
  constructor(
    readonly field: string,
    operation: string,
  ) {
    super(`Required parameter ${field} was null or undefined when calling ${operation}.`);
  }
}

const isBody = (name: string) => name.endsWith('Req');
const isOptional = (name: string) => name === 'denyAttributeList';

function writeQuery(fields: Record<string, unknown>): string {
  const query = new URLSearchParams();
  for (const [name, value] of Object.entries(fields)) {
    query.delete(name);
    // An array becomes one entry per value; an empty one writes nothing.
    for (const one of Array.isArray(value) ? value : [value]) query.append(name, String(one));
  }
  const text = query.toString();
  return text && `?${text}`;
}

/** What goes out for one call of an operation. */
export function buildRequest(
  operation: string,
  names: readonly string[],
  values: readonly unknown[],
  configuration?: Configuration,
): RequestArguments {
  const given = names.map((name, index) => [name, values[index]] as const);
  // Only null and undefined are missing; '' counts as given. The first gap in the table's order is
  // reported.
  const missing = given.find(([name, value]) => !isOptional(name) && (value === null || value === undefined));
  if (missing) throw new RequiredError(missing[0], operation);

  const callOptions = (values[names.length] ?? {}) as CallOptions;
  const baseOptions = (configuration?.baseOptions ?? {}) as CallOptions;
  const body = given.find(([name]) => isBody(name));
  const language = given.find(([name]) => name === 'acceptLanguage');
  const query = given.filter(
    ([name, value]) => !isBody(name) && name !== 'acceptLanguage' && !(isOptional(name) && !value),
  );
  // Later entries win: operation, configuration, call. Names are matched as written, so replacing
  // one takes the same case.
  const headers: Record<string, string> = {
    ...(language && { 'accept-language': String(language[1]) }),
    ...(body && { 'Content-Type': 'application/json' }),
    ...baseOptions.headers,
    ...callOptions.headers,
  };
  const encode = (content: unknown) => {
    const isJson = configuration?.isJsonMime?.(headers['Content-Type']) ?? true;
    // { title: 'Walk' } becomes '{"title":"Walk"}', while a string is taken as already written.
    return typeof content !== 'string' && isJson ? JSON.stringify(content) : content;
  };
  // The method stands before the spreads, so options may change it; the merged headers and the
  // operation's body come after and stay.
  return {
    url: pathOf(operation) + writeQuery({ ...Object.fromEntries(query), ...callOptions.query }),
    options: {
      method: body ? 'POST' : 'GET',
      ...baseOptions,
      ...callOptions,
      headers,
      ...(body && { data: encode(body[1]) }),
    },
  };
}
