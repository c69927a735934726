import { createServer, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { nativeUtilModule } from '@/platform/nativeUtil';
import { settings } from '@/platform/settings';
import { NativeError } from '@/platform/types';
import { identity } from '../../../local/operator/identity/identity';
import { readAccessToken } from '../../../local/operator/identity/tokens';
import { phoneOf } from '../../../local/operator/phones';

type Step = 'cancel' | Record<string, string>;

interface ApiAnswer {
  status?: number;
  body?: unknown;
}
type Caller = Awaited<ReturnType<typeof readAccessToken>>;

/**
 * The local identity provider and a service API, with a browser that plays the login's pages: each page is answered
 * with the next of `steps`. Notes every request of the app.
 */
export async function startProvider() {
  const requests: { path: string; headers: IncomingMessage['headers'] }[] = [];
  const steps: Step[] = [];
  const cookies = new Map<string, string>();
  const provider = {
    origin: '',
    requests,
    steps,
    /** Answers the service API. */
    answer: (_: { path: string; caller: Caller }): ApiAnswer => ({}),
    faults: phoneOf({ headers: {} } as IncomingMessage).faults,
    requestsTo: (path: string) => requests.filter((request) => request.path === path),
    close: () => {
      server.close();
      server.closeAllConnections();
    },
  };

  const server = createServer(async (request, response) => {
    const url = new URL(request.url ?? '/', 'http://localhost');
    requests.push({ path: url.pathname, headers: request.headers });
    if (await identity(request, response, url)) return;
    const caller = await readAccessToken(request.headers.authorization);
    const { status = 200, body = {} } = provider.answer({ path: url.pathname, caller });
    response.writeHead(status, { 'Content-Type': 'application/json' }).end(JSON.stringify(body));
  });
  await new Promise<void>((resolve) => server.listen(0, 'localhost', resolve));
  provider.origin = `http://localhost:${(server.address() as AddressInfo).port}`;
  settings.identityDiscovery = `${provider.origin}/identity/.well-known/openid-configuration`;

  const open = async (url: string, form?: Record<string, string>) => {
    const response = await fetch(url, {
      redirect: 'manual',
      headers: { Cookie: [...cookies].map(([name, value]) => `${name}=${value}`).join('; ') },
      ...(form && { method: 'POST', body: new URLSearchParams(form) }),
    });
    for (const cookie of response.headers.getSetCookie()) {
      const [, name = '', value = ''] = /^(\w+)=([^;]*)/.exec(cookie) ?? [];
      cookies.set(name, value);
    }
    return response;
  };
  jest.spyOn(nativeUtilModule, 'loginWithUrl').mockImplementation(async (url) => {
    let response = await open(url);
    while (!response.headers.has('location')) {
      const step = steps.shift();
      if (!step || step === 'cancel') throw new NativeError('1');
      response = await open(url, step);
    }
    return response.headers.get('location') ?? '';
  });
  return provider;
}
