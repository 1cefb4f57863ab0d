import type { IncomingMessage } from 'node:http';

import { Reply } from './http';
import type { Sandbox } from './sandbox';
import { isWorldName, worldNames } from './worlds/buildWorld';
import type { World } from './world';

/** What the sandbox does with matching requests in place of serving them. */
export interface Rule {
  method?: string;
  /** Regular expression, searched in the path. */
  path?: string;
  status?: number;
  /** A text is sent as an HTML page, anything else as JSON. */
  body?: unknown;
  delayMs?: number;
  /** Waits until the rules are deleted; then the request is served, even if the caller has gone. */
  hold?: boolean;
  /** How many requests the rule meets; without it all. */
  times?: number;
}

export interface RecordedRequest {
  time: string;
  method: string;
  path: string;
  query: Record<string, string>;
  headers: IncomingMessage['headers'];
  body: unknown;
  /** Null until the request is answered. */
  status: number | null;
}

/** The side door for tests: "/_control/…". */
export class Control {
  private requests: RecordedRequest[] = [];
  private rules: Rule[] = [];
  private held: (() => void)[] = [];

  constructor(private readonly sandbox: Sandbox) {}

  record(method: string, url: URL, { headers }: IncomingMessage, body: unknown): RecordedRequest {
    const request: RecordedRequest = {
      time: this.sandbox.now().toISOString(),
      method,
      path: url.pathname,
      query: Object.fromEntries(url.searchParams),
      headers,
      body: Buffer.isBuffer(body) ? `${body.length} bytes` : body,
      status: null,
    };
    this.requests.push(request);
    return request;
  }

  /** Answers in place of the service, or undefined when the service is to answer. */
  async applyRules(method: string, path: string): Promise<Reply | undefined> {
    const rule = this.rules.find(
      (candidate) =>
        candidate.times !== 0 &&
        (candidate.method ?? method).toUpperCase() === method &&
        new RegExp(candidate.path ?? '').test(path),
    );
    if (!rule) return undefined;
    if (rule.times !== undefined) rule.times -= 1;
    if (rule.hold) await new Promise<void>((resolve) => this.held.push(resolve));
    if (rule.delayMs) await new Promise((resolve) => setTimeout(resolve, rule.delayMs));
    return rule.status === undefined ? undefined : new Reply(rule.status, rule.body);
  }

  release(): void {
    this.rules = [];
    for (const resume of this.held.splice(0)) resume();
  }

  answer(method: string, url: URL, body: unknown): Reply {
    const { sandbox } = this;
    const fields = (typeof body === 'object' && body !== null ? body : {}) as Record<string, unknown>;
    switch (`${method} ${url.pathname.slice('/_control'.length)}`) {
      case 'POST /reset': {
        const { world = 'day', now } = fields;
        if (!isWorldName(world)) return problem(`Unknown world; there are ${worldNames.join(', ')}`);
        if (now !== undefined && Number.isNaN(Date.parse(String(now))))
          return problem('"now" is no ISO 8601 time');
        this.release();
        this.requests = [];
        sandbox.reset(world, now === undefined ? undefined : String(now));
        return new Reply(204);
      }
      case 'GET /world':
        return new Reply(200, sandbox.world);
      case 'PATCH /world':
        sandbox.world = mergePatch(sandbox.world, fields) as World;
        return new Reply(204);
      case 'POST /rules': {
        const problems = ruleProblem(fields);
        if (problems) return problem(problems);
        this.rules.push({ ...fields });
        return new Reply(204);
      }
      case 'DELETE /rules':
        this.release();
        return new Reply(204);
      case 'GET /requests': {
        const wanted = new RegExp(url.searchParams.get('path') ?? '');
        return new Reply(
          200,
          this.requests.filter(({ path }) => wanted.test(path)),
        );
      }
      case 'GET /events':
        return new Reply(200, { events: [...sandbox.events.values()], repeated: sandbox.repeatedEvents });
      case 'GET /code': {
        // An unescaped "+" arrives as a blank.
        const phoneNumber = `+${(url.searchParams.get('phone') ?? '').replace(/\D/g, '')}`;
        const code = sandbox.codes.get(phoneNumber);
        return code
          ? new Reply(200, { code })
          : new Reply(404, { error: `No code waits for ${phoneNumber}` });
      }
      default:
        return new Reply(404, { error: 'Unknown control call' });
    }
  }
}

const problem = (error: string) => new Reply(400, { error });

const ruleKinds: Record<keyof Rule, string[]> = {
  method: ['string'],
  path: ['string'],
  status: ['number'],
  body: ['string', 'object', 'number', 'boolean'],
  delayMs: ['number'],
  hold: ['boolean'],
  times: ['number'],
};

/** A mistyped rule that silently does nothing would let a test pass for the wrong reason. */
const ruleProblem = (fields: Record<string, unknown>): string | undefined => {
  for (const [name, value] of Object.entries(fields)) {
    const kinds = Object.hasOwn(ruleKinds, name) ? ruleKinds[name as keyof Rule] : undefined;
    if (!kinds) return `Unknown field "${name}" in the rule`;
    if (!kinds.includes(typeof value)) return `"${name}" of a rule is a ${kinds.join(' or ')}`;
  }
  if (fields.status === undefined && !fields.hold && !fields.delayMs) return 'The rule does nothing';
  return undefined;
};

/** RFC 7396: records are merged, null removes, everything else replaces. */
const mergePatch = (target: unknown, patch: unknown): unknown => {
  if (typeof patch !== 'object' || patch === null || Array.isArray(patch)) return patch;
  const merged: Record<string, unknown> =
    typeof target === 'object' && target !== null && !Array.isArray(target) ? { ...target } : {};
  for (const [name, value] of Object.entries(patch)) {
    if (value === null) delete merged[name];
    else merged[name] = mergePatch(merged[name], value);
  }
  return merged;
};
