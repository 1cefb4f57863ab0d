/*
 * Turns tables of operation names and their argument names into callable clients, typed from the
 * same tables. Each group comes in four forms: one only builds the request, one returns a sender
 * for it, and a factory and a class send at once. All of them go through buildRequest, and the
 * three that send share one inner step, which also settles the address.
 */
import type { Configuration } from './Configuration';
import { sendWithFetch, type HttpClient, type HttpResponse } from './HttpClient';
import * as operations from './operations';
import { buildRequest, type CallOptions, type RequestArguments } from './request';

/** A placeholder: the caller names the service's address. */
export const BASE_PATH = 'http://localhost';

type Table = Record<string, readonly string[]>;

/**
 * Walks the names one by one: ['assessmentId', 'denyAttributeList'] becomes [value: string,
 * value?: string | readonly string[]]. It needs the literal tuples of "as const"; a plain string[]
 * would give no arguments at all.
 */
type Arguments<Names extends readonly string[]> = Names extends readonly [
  infer First extends string,
  ...infer Rest extends readonly string[],
]
  ? First extends 'denyAttributeList'
    ? [value?: string | readonly string[], ...Arguments<Rest>]
    : [value: First extends `${string}Req` ? object | string : string, ...Arguments<Rest>]
  : [];

/**
 * The options follow the last argument, so a caller who passes them must fill an optional one
 * before them, if need be with undefined.
 */
type Operations<Group extends Table, Result> = {
  [Name in keyof Group]: (...args: [...Arguments<Group[Name]>, options?: CallOptions]) => Promise<Result>;
};

/** Sends a request that was built. */
type Send = (http?: HttpClient, basePath?: string) => Promise<HttpResponse>;

export class BaseAPI {
  protected readonly basePath: string;
  constructor(
    protected readonly configuration?: Configuration,
    basePath = BASE_PATH,
    protected readonly http: HttpClient = sendWithFetch,
  ) {
    // An empty address in the configuration counts as none.
    this.basePath = configuration?.basePath || basePath;
  }
}

type Api<Group extends Table> = new (
  ...args: ConstructorParameters<typeof BaseAPI>
) => BaseAPI & Operations<Group, HttpResponse>;

/** The four ways to call the operations of a group. */
function createGroup<Group extends Table>(group: Group) {
  const forEach = <Result>(run: (name: string, args: unknown[]) => Promise<Result>) =>
    Object.fromEntries(
      Object.keys(group).map((name) => [name, (...args: unknown[]) => run(name, args)]),
    ) as unknown as Operations<Group, Result>;

  // Being async, it turns a RequiredError into a rejection instead of throwing at the caller.
  const paramCreator = (configuration?: Configuration) =>
    forEach<RequestArguments>(async (name, args) =>
      buildRequest(name, group[name] ?? [], args, configuration),
    );
  const build = async (name: string, args: unknown[], configuration?: Configuration): Promise<Send> => {
    const { url, options } = buildRequest(name, group[name] ?? [], args, configuration);
    // The configuration's address wins even over one passed to the sender.
    return (http = sendWithFetch, basePath = BASE_PATH) =>
      http({ ...options, url: (configuration?.basePath || basePath) + url });
  };
  const fp = (configuration?: Configuration) =>
    forEach<Send>((name, args) => build(name, args, configuration));
  const factory = (configuration?: Configuration, basePath?: string, http?: HttpClient) =>
    forEach<HttpResponse>(async (name, args) => (await build(name, args, configuration))(http, basePath));

  // Each group gets a class of its own, so its methods do not end up on BaseAPI or in another
  // group.
  class GroupApi extends BaseAPI {}
  for (const name of Object.keys(group)) {
    Object.defineProperty(GroupApi.prototype, name, {
      // Reads its settings from "this", so unlike the factory's functions it cannot be called
      // detached from its object.
      async value(this: GroupApi, ...args: unknown[]) {
        return (await build(name, args, this.configuration))(this.http, this.basePath);
      },
    });
  }
  return { paramCreator, fp, factory, Api: GroupApi as unknown as Api<Group> };
}

export const {
  paramCreator: AssessmentsApiParamCreator,
  fp: AssessmentsApiFp,
  factory: AssessmentsApiFactory,
  Api: AssessmentsApi,
} = createGroup(operations.assessments);

export const {
  paramCreator: ConfigsApiParamCreator,
  fp: ConfigsApiFp,
  factory: ConfigsApiFactory,
  Api: ConfigsApi,
} = createGroup(operations.configs);

export const {
  paramCreator: DefaultApiParamCreator,
  fp: DefaultApiFp,
  factory: DefaultApiFactory,
  Api: DefaultApi,
} = createGroup(operations.keys);

export const {
  paramCreator: GoalsApiParamCreator,
  fp: GoalsApiFp,
  factory: GoalsApiFactory,
  Api: GoalsApi,
} = createGroup(operations.goals);

/**
 * Repeats the operations of three other groups, so both ways lead to the same request.
 */
export const {
  paramCreator: RPCApiParamCreator,
  fp: RPCApiFp,
  factory: RPCApiFactory,
  Api: RPCApi,
} = createGroup(operations.rpc);
