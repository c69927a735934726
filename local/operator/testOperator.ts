import { randomUUID } from 'node:crypto';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { customFormUrlEncodedFn } from '@/api-client/request/customFormUrlEncodedFn';
import { encodeSegment, fillPath } from '@/api-client/request/path';
import { type ArrivingAt, allOperations, type OperationName } from './api/operations';
import { serviceApi } from './api/serviceApi';
import { control } from './control';
import { issueTokens, type Level } from './identity/tokens';
import { paymentPages } from './payments';
import type { Person } from './people';

type Sent<Name extends OperationName> = Partial<ArrivingAt<Name>> & { headers?: Record<string, string> };

/** The service API on a port of its own, called as the app calls it. */
export async function startTestOperator() {
  const server = createServer(async (request, response) => {
    const url = new URL(request.url ?? '/', 'http://localhost');
    for (const handler of [serviceApi, control, paymentPages])
      if (await handler(request, response, url)) return;
    response.writeHead(404).end();
  });
  await new Promise<void>((resolve) => server.listen(0, 'localhost', resolve));
  const origin = `http://localhost:${(server.address() as AddressInfo).port}`;

  /** A browser with a login; each has records of its own. */
  async function logIn(person: Person, level: Level = 3) {
    const cookie = `phone=${randomUUID()}`;
    const grant = { person, level, clientId: 'test', scope: '', session: randomUUID() };
    const { access_token: token } = await issueTokens(origin, grant);
    const request = (path: string, init: RequestInit = {}) =>
      fetch(origin + path, {
        ...init,
        headers: { cookie, authorization: `Bearer ${token}`, ...init.headers },
      });

    const call = <Name extends OperationName>(name: Name, sent: Sent<Name> = {}) => send(name, sent);
    async function send(name: OperationName, sent: object) {
      const { method, path, pathNames, kind } = allOperations[name];
      const { params, query, body, headers }: Partial<Record<string, Record<string, string>>> = sent;
      const values = pathNames.map((part) => params?.[part]);
      const isForm = kind === 'form' || Array.isArray(kind);
      const form = new FormData();
      for (const [key, value] of Object.entries(body ?? {})) form.append(key, value);
      const content = kind === 'form' ? customFormUrlEncodedFn(body) : isForm ? form : JSON.stringify(body);
      const response = await request(
        `/api${fillPath(path, values, encodeSegment)}?${new URLSearchParams({ textLanguage: 'EN', ...query })}`,
        { method, headers, ...(body && { body: content as BodyInit }) },
      );
      const text = await response.text();
      return {
        status: response.status,
        text,
        data: text.startsWith('{') || text.startsWith('[') ? JSON.parse(text) : text,
      };
    }
    return { call, send, request };
  }
  function stop() {
    server.close();
    server.closeAllConnections();
  }
  return { logIn, stop };
}

/** The same for all tests of a file. */
export function operatorForTests() {
  let operator: Awaited<ReturnType<typeof startTestOperator>>;
  beforeAll(async () => {
    operator = await startTestOperator();
  });
  afterAll(() => operator.stop());
  afterEach(() => jest.restoreAllMocks());
  return { logIn: (person: Person, level?: Level) => operator.logIn(person, level) };
}

/** Moves the clock on, so that scheduled changes happen. The clock is right again after the test. */
export function passTime(seconds: number) {
  const now = Date.now() + seconds * 1000;
  jest.spyOn(Date, 'now').mockReturnValue(now);
}
