import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { Refusal } from './api/refuse';
import { serviceApi } from './api/serviceApi';
import { content } from './content/content';
import { images } from './content/images';
import { control } from './control';
import type { Handler } from './handler';
import { identity } from './identity/identity';
import { paymentPages } from './payments';
import { givePhone, keepPhonesIn } from './phones';
import { serveFiles } from './serveFiles';

export { people } from './people';

keepPhonesIn('.build/phones');

const welcome: Handler = (request, response) => {
  if (request.headers.accept?.includes('text/html')) givePhone(request, response);
  return false;
};

/** Asked one after the other. What none of them answers belongs to the app. */
const handlers: Handler[] = [
  welcome,
  serviceApi,
  identity,
  control,
  paymentPages,
  content,
  images,
  serveFiles('.build/phone', { at: '/phone' }),
];

/** Answers what belongs to the operator. False means that the request is untouched. */
export async function operator(request: IncomingMessage, response: ServerResponse): Promise<boolean> {
  return answer(handlers, request, response);
}

function statusOf(error: unknown): number {
  if (error instanceof Refusal) return error.status;
  return (error as NodeJS.ErrnoException).code === 'ERR_INVALID_URL' ? 400 : 500;
}

async function answer(chain: Handler[], request: IncomingMessage, response: ServerResponse) {
  try {
    const url = new URL(request.url ?? '/', 'http://localhost');
    for (const handler of chain) if (await handler(request, response, url)) return true;
    return false;
  } catch (error) {
    // The browser has closed the connection.
    if ((error as NodeJS.ErrnoException).code === 'ECONNRESET') return true;
    const status = statusOf(error);
    if (status >= 500) console.error(`${request.method} ${request.url} failed:`, error);
    if (!response.headersSent) response.writeHead(status);
    response.end();
    return true;
  }
}

/** Serves the built app in the folder `app` with the operator in front of it. */
export function listen({ app, port }: { app: string; port: number }) {
  const appFiles = serveFiles(app, { at: '', hashed: /^\/(_expo\/static|assets)\// });
  const server = createServer(async (request, response) => {
    if (!(await answer([...handlers, appFiles], request, response))) response.writeHead(404).end();
  });
  return new Promise<{ port: number; close: () => void }>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, 'localhost', () =>
      resolve({
        port: (server.address() as AddressInfo).port,
        close() {
          server.close();
          server.closeAllConnections();
        },
      }),
    );
  });
}
