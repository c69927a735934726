/** @jest-environment node */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { listen } from './server';

const folder = mkdtempSync(join(tmpdir(), 'app-'));
let server: Awaited<ReturnType<typeof listen>>;

beforeAll(async () => {
  mkdirSync(join(folder, 'assets'));
  writeFileSync(join(folder, 'index.html'), '<title>app</title>');
  writeFileSync(join(folder, 'assets/picture.1a2b.svg'), '<svg/>');
  writeFileSync(join(folder, 'assets/film.3c4d.mp4'), '0123456789');
  server = await listen({ app: folder, port: 0 });
  // Later builds may delete the folder while it is served.
  rmSync(folder, { recursive: true });
});
afterAll(() => server.close());

test.each([
  ['/', 200, 'no-cache', '<title>app</title>'],
  ['/', 200, 'no-cache', '<title>app</title>', '*/*'],
  ['/invoice/12/details?from=mail', 200, 'no-cache', '<title>app</title>'],
  ['/assets/picture.1a2b.svg', 200, 'public, max-age=31536000, immutable', '<svg/>'],
  ['/assets/picture.gone.svg', 404, null, ''],
  ['/assets/picture.gone.svg', 404, null, '', 'text/html'],
  ['/unknown.json', 404, null, '', 'application/json'],
  ['/..%2f..%2fetc%2fpasswd', 404, null, '', '*/*'],
  ['/%E0%A4%A', 404, null, '', '*/*'],
])('%s answers %i', async (path, status, caching, body, accept = 'text/html,*/*') => {
  const response = await fetch(`http://localhost:${server.port}${path}`, { headers: { accept } });
  expect([response.status, response.headers.get('cache-control'), await response.text()]).toEqual([
    status,
    caching,
    body,
  ]);
});

test.each([
  ['bytes=0-1', 206, 'bytes 0-1/10', '01'],
  ['bytes=7-', 206, 'bytes 7-9/10', '789'],
  ['bytes=8-99', 206, 'bytes 8-9/10', '89'],
  ['bytes=-3', 206, 'bytes 7-9/10', '789'],
  ['bytes=10-', 200, null, '0123456789'],
  ['bytes=0-1,4-5', 200, null, '0123456789'],
])('of a film, %s answers %i', async (range, status, part, body) => {
  const response = await fetch(`http://localhost:${server.port}/assets/film.3c4d.mp4`, {
    headers: { range },
  });
  expect([response.status, response.headers.get('content-range'), await response.text()]).toEqual([
    status,
    part,
    body,
  ]);
});
