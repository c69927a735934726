/** @jest-environment node */
import { request } from 'node:http';
import { listen } from './server';

let server: Awaited<ReturnType<typeof listen>>;
beforeAll(async () => {
  server = await listen({ app: 'local', port: 0 });
});
afterAll(() => server.close());

const send = (headers: (port: number) => Record<string, string>) =>
  new Promise<number | undefined>((resolve, reject) => {
    const { port } = server;
    request({ port, method: 'POST', path: '/operator/reset', headers: headers(port) }, (response) => {
      response.resume();
      resolve(response.statusCode);
    })
      .on('error', reject)
      .end();
  });

test.each([
  ['the phone page', 200, (port: number) => ({ origin: `http://localhost:${port}` })],
  ['a script', 200, () => ({})],
  ['another page', 403, () => ({ origin: 'https://evil.example' })],
  ['another page on this machine', 403, () => ({ origin: 'http://localhost:1' })],
  ['a host name that leads here', 403, () => ({ host: 'evil.example', origin: 'http://evil.example' })],
])('a change by %s gives %i', async (_, status, headers) => {
  expect(await send((port) => ({ host: `localhost:${port}`, ...headers(port) }))).toBe(status);
});

test('the identity provider tells what other OpenID clients ask for', async () => {
  const response = await fetch(`http://localhost:${server.port}/identity/.well-known/openid-configuration`);
  expect(await response.json()).toMatchObject({
    subject_types_supported: ['public'],
    id_token_signing_alg_values_supported: ['ES256'],
  });
});

test.each([
  ['PATCH', '/operator/faults', '{', 400],
  ['PATCH', '/operator/config', 'null', 400],
  ['PATCH', '/operator/config', '{}', 200],
  ['POST', '/identity/token', 'a'.repeat(5_000_001), 413],
  ['GET', '//', undefined, 400],
])('%s %s with an unreadable request is told so', async (method, path, body, status) => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const response = await fetch(`http://localhost:${server.port}${path}`, { method, body });
  expect(response.status).toBe(status);
  expect(log).not.toHaveBeenCalled();
  log.mockRestore();
});
