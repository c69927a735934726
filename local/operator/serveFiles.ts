import { readdirSync, readFileSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { extname, join, relative, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import type { Handler } from './handler';

const types: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.mp4': 'video/mp4',
  '.otf': 'font/otf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};
const compressible = /^(text|application|font\/[ot]tf|image\/svg)/;
const encoders = {
  br: (body: Buffer) => promisify(brotliCompress)(body, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } }),
  gzip: promisify(gzip),
};

interface Options {
  /** Address of the folder, without a slash at its end. */
  at: string;
  /**
   * Set for a finished build: matches the files whose names contain a hash of their content, which a browser may
   * keep for ever. The build is read into memory at once, so that it can be served after its folder is deleted.
   */
  hashed?: RegExp;
}

/** The files in `folder` by their addresses. */
function listFiles(folder: string, at: string) {
  const entries = readdirSync(folder, { recursive: true, withFileTypes: true });
  const paths = entries.filter((entry) => entry.isFile()).map((entry) => join(entry.parentPath, entry.name));
  return new Map(paths.map((path) => [`${at}/${relative(folder, path).replaceAll(sep, '/')}`, path]));
}

/**
 * Serves the files in `folder`, which are listed once. No other file of the machine can be reached.
 * The folder's own address answers with `index.html`, and so does every other page that a browser asks for.
 */
export function serveFiles(folder: string, { at, hashed }: Options): Handler {
  let files: Map<string, string> | undefined;
  const kept = new Map<string, Promise<Buffer>>();

  function read(path: string, encoding?: keyof typeof encoders): Promise<Buffer> {
    const compressed = encoding === 'br' && kept.get(`${path}.br`);
    if (compressed) return compressed;
    const key = encoding ? `${path} ${encoding}` : path;
    const body = kept.get(key) ?? (encoding ? read(path).then(encoders[encoding]) : readFile(path));
    if (hashed) kept.set(key, body);
    return body;
  }
  if (hashed) {
    files = listFiles(folder, at);
    for (const path of files.values()) kept.set(path, Promise.resolve(readFileSync(path)));
  }

  return async (request, response, { pathname }) => {
    if (request.method !== 'GET' && request.method !== 'HEAD') return false;
    if (pathname !== at && !pathname.startsWith(`${at}/`)) return false;
    const isHashed = hashed?.test(pathname) ?? false;
    const isFolder = pathname === at || pathname === `${at}/`;
    const isPage = isFolder || (!isHashed && request.headers.accept?.includes('text/html'));
    files ??= listFiles(folder, at);
    const path = files.get(safeDecode(pathname)) ?? (isPage ? files.get(`${at}/index.html`) : undefined);
    if (!path) return false;

    const type = types[extname(path)] ?? 'application/octet-stream';
    const accepted = request.headers['accept-encoding'] ?? '';
    const encoding = compressible.test(type)
      ? (['br', 'gzip'] as const).find((name) => accepted.includes(name))
      : undefined;
    const whole = await read(path, encoding);
    const range = encoding ? undefined : findRange(request.headers.range, whole.length);
    const body = range ? whole.subarray(range.start, range.end + 1) : whole;
    response.writeHead(range ? 206 : 200, {
      'Content-Type': type,
      'Content-Length': body.length,
      ...(range && { 'Content-Range': `bytes ${range.start}-${range.end}/${whole.length}` }),
      'Cache-Control': isHashed ? 'public, max-age=31536000, immutable' : 'no-cache',
      Vary: 'Accept-Encoding',
      ...(encoding && { 'Content-Encoding': encoding }),
    });
    response.end(request.method === 'HEAD' ? undefined : body);
    return true;
  };
}

/** The part of a file that is asked for. Safari plays no film from a server that only sends it whole. */
function findRange(asked: string | undefined, size: number) {
  const [, first, last] = /^bytes=(\d*)-(\d*)$/.exec(asked ?? '') ?? [];
  if (!first && !last) return undefined;
  const start = first ? Number(first) : Math.max(0, size - Number(last));
  const end = first && last ? Math.min(Number(last), size - 1) : size - 1;
  return start <= end ? { start, end } : undefined;
}

function safeDecode(pathname: string) {
  try {
    return decodeURIComponent(pathname);
  } catch {
    return pathname;
  }
}
