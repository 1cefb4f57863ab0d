/*
 * Serves files from a directory and keeps the finished replies in memory. The handler chooses
 * encoding and path, cached looks up that pair, and load reads and compresses on the first request
 * for it. A file that changes later is served as first read until staticFiles is called again.
 */
import { readFile } from 'node:fs/promises';
import { extname, join, resolve, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

import { Reply } from './http';

const contentTypes: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.woff2': 'font/woff2',
};
/**
 * These formats are compressed in themselves, so a second pass would cost time and gain next to
 * nothing.
 */
const alreadyCompressed = new Set(['.ico', '.jpg', '.png', '.woff2']);

/**
 * The keys are also the names sent as Content-Encoding, so one value picks both the function and
 * the header.
 */
const compress = {
  br: (bytes: Buffer) =>
    promisify(brotliCompress)(bytes, { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } }),
  gzip: promisify(gzip),
};
type Encoding = keyof typeof compress;

/** Serves an exported web app as a good web server would: compressed once, hashed files kept for ever. */
export const staticFiles = (staticDir: string | undefined) => {
  const cache = new Map<string, Promise<Reply | undefined>>();

  const load = async (path: string, encoding: Encoding | undefined): Promise<Reply | undefined> => {
    const root = resolve(staticDir ?? '');
    const file = join(root, path);
    // join resolves "..", so a path that climbs out no longer starts with the root. The separator
    // keeps out neighbours: "/app-old/x" starts with "/app" but not with "/app/".
    if (!file.startsWith(root + sep)) return undefined;
    // Any failure to read, also of a directory, counts as a missing file.
    const bytes = await readFile(file).catch(() => undefined);
    if (!bytes) return undefined;
    const extension = extname(file);
    const used = alreadyCompressed.has(extension) ? undefined : encoding;
    return new Reply(200, used ? await compress[used](bytes) : bytes, {
      'Content-Type': contentTypes[extension] ?? 'application/octet-stream',
      'Cache-Control': /[.-][0-9a-f]{32}\./.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache',
      ...(used && { 'Content-Encoding': used }),
    });
  };

  const cached = (path: string, encoding: Encoding | undefined): Promise<Reply | undefined> => {
    const key = `${encoding} ${path}`;
    // The promise is stored and not its result, so requests that arrive during loading share one
    // read. A missing file is remembered as well.
    const known = cache.get(key) ?? load(path, encoding);
    cache.set(key, known);
    return known;
  };

  return async (pathname: string, accepted: string | string[] | undefined): Promise<Reply> => {
    if (staticDir === undefined)
      return new Reply(404, 'This is the sandbox of the web services, not the app.');
    // Brotli is preferred whatever the order in the header: "gzip, br" gives "br". A missing
    // header becomes the text "undefined", which holds neither name.
    const encoding = (['br', 'gzip'] as const).find((one) => String(accepted).includes(one));
    const path = decodeURIComponent(pathname);
    // Any other address is a page of the app.
    const isFile = extname(path) !== '';
    // "/visits/12" has no extension and gets index.html, while a missing "/logo.png" gets the 404.
    return (await cached(isFile ? path : '/index.html', encoding)) ?? new Reply(404, 'No such file');
  };
};
