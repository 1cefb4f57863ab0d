/*
 * Runs the HTTP server of a sandbox. `answer` reads the body and then picks one of three ways:
 * control requests, files of the web app, or a service request. A service request is recorded,
 * offered to the rules and, if none replies, given to the routes; a Refusal becomes a JSON error
 * with its own status. `send` writes every reply with the headers that browsers on other origins
 * need.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';

import { Control } from './control';
import { Refusal, Reply } from './http';
import { handle, isServicePath } from './routes';
import { Sandbox } from './sandbox';
import { staticFiles } from './staticFiles';
import type { WorldName } from './worlds/buildWorld';

interface Options {
  /** 0 takes any free port. */
  port: number;
  /** "0.0.0.0" lets phones in. */
  host?: string;
  /** An exported web app, served at "/". */
  staticDir?: string;
  world?: WorldName;
  log?: (line: string) => void;
}

export const startSandbox = async ({
  port,
  host = '127.0.0.1',
  staticDir,
  world = 'day',
  log = console.log,
}: Options) => {
  const sandbox = new Sandbox(log, world);
  const control = new Control(sandbox);
  const serveFile = staticFiles(staticDir);

  const server = createServer((request, response) => {
    // Tests let time go by on the phone alone, which would take its clock for wrong.
    response.sendDate = false;
    answer(request).then(
      (reply) => send(request, response, reply),
      (error: unknown) => {
        // `complete` is false when the connection broke before the whole body had come, so there
        // is nobody to answer.
        if (!request.complete) return; // the caller broke off
        log(`Fault of the sandbox: ${error instanceof Error ? error.stack : String(error)}`);
        send(request, response, new Reply(500, { error: { code: 'sandbox_fault', message: String(error) } }));
      },
    );
  });

  const answer = async (request: IncomingMessage): Promise<Reply> => {
    const startedAt = performance.now();
    const method = request.method ?? 'GET';
    // request.url holds only path and query. The Host header supplies the rest, so `baseUrl`
    // repeats the address that the caller used.
    const url = new URL(request.url ?? '/', `http://${request.headers.host}`);
    // A browser's preflight ends here, unrecorded and untouched by rules; `send` adds the headers
    // it asks for.
    if (method === 'OPTIONS') return new Reply(204);

    const body = await readBody(request);
    // Handled ahead of recording and rules, so a rule that holds requests can still be deleted.
    if (url.pathname.startsWith('/_control/')) return control.answer(method, url, body);

    const inGermany = url.pathname.startsWith('/de/');
    // "/de/core/x" becomes "/core/x": three characters go and the second slash stays. Files are
    // still looked up by the full path.
    const path = inGermany ? url.pathname.slice(3) : url.pathname;
    if (!isServicePath(path)) return serveFile(url.pathname, request.headers['accept-encoding']);

    // Recorded before the rules apply, so that a held request can be seen while it waits; its
    // status follows once there is a reply.
    const record = control.record(method, url, request, body);
    let reason = '';
    let reply = await control.applyRules(method, url.pathname);
    try {
      // A reply from a rule keeps the handler from running at all, so the world stays unchanged.
      reply ??= toReply(
        await handle(method, path, {
          sandbox,
          region: inGermany ? 'DE' : 'GB',
          baseUrl: url.origin + (inGermany ? '/de' : ''),
          query: url.searchParams,
          headers: request.headers,
          body,
        }),
      );
    } catch (error) {
      // Other errors go on to createServer's callback, which logs them and answers 500.
      if (!(error instanceof Refusal)) throw error;
      reason = ` (${error.message})`;
      reply = new Reply(error.status, { error: { code: error.code, message: error.message } });
    }
    record.status = reply.status;
    const duration = Math.round(performance.now() - startedAt);
    log(`${method} ${url.pathname}${withoutTokens(url)} ${reply.status} ${duration} ms${reason}`);
    return reply;
  };

  // A port that is taken is reported by an "error" event and not by a throw, so the promise must
  // listen for both outcomes.
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, host, resolve);
  });
  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    // Held requests are let go first, then connections are cut, because server.close waits until
    // the open ones have ended.
    close: async () => {
      control.release();
      server.closeAllConnections();
      await new Promise((resolve) => server.close(resolve));
    },
  };
};

/**
 * Only undefined gives 204; null is sent as JSON with status 200.
 */
const toReply = (answer: unknown): Reply =>
  answer instanceof Reply ? answer : answer === undefined ? new Reply(204) : new Reply(200, answer);

const readBody = async (request: IncomingMessage): Promise<unknown> => {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  const bytes = Buffer.concat(chunks);
  if (bytes.length === 0) return undefined;
  // Forms and photos stay bytes. So does JSON that cannot be parsed, which lets objectBody refuse
  // it with 400.
  if (!request.headers['content-type']?.includes('json')) return bytes;
  try {
    return JSON.parse(bytes.toString());
  } catch {
    return bytes;
  }
};

/** The query for the log: some pages must be given a token in their address. */
const withoutTokens = (url: URL): string => url.search.replace(/(token=)[^&]*/gi, '$1…');

const send = (request: IncomingMessage, response: ServerResponse, reply: Reply): void => {
  const { body } = reply;
  // Text and bytes go out as they are, labelled HTML unless the reply names its own type; other
  // bodies are turned into JSON.
  const isRaw = typeof body === 'string' || Buffer.isBuffer(body);
  response.writeHead(reply.status, {
    'Access-Control-Allow-Origin': request.headers.origin ?? '*',
    'Access-Control-Allow-Methods': 'GET, POST, PUT, PATCH, DELETE',
    'Access-Control-Allow-Headers': request.headers['access-control-request-headers'] ?? '*',
    'Access-Control-Expose-Headers': 'CF-RAY, ETag, Location',
    'Access-Control-Max-Age': '600',
    Vary: 'Origin, Accept-Encoding',
    ...(body !== undefined && { 'Content-Type': isRaw ? 'text/html; charset=utf-8' : 'application/json' }),
    ...reply.headers,
  });
  response.end(body === undefined || isRaw ? body : JSON.stringify(body));
};
