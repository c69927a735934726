import type { IncomingMessage, ServerResponse } from 'node:http';
import { readForm } from '../api/readBody';
import { phoneOf, takeFault } from '../phones';

/** One request to the identity provider. */
export interface Visit {
  request: IncomingMessage;
  response: ServerResponse;
  url: URL;
  /** Address of the provider, as this browser or app reaches it. */
  issuer: string;
  origin: string;
  form: URLSearchParams;
}

export async function receive(
  request: IncomingMessage,
  response: ServerResponse,
  url: URL,
  base: string,
): Promise<Visit> {
  const { origin } = new URL(`http://${request.headers.host}`);
  const form = request.method === 'POST' ? await readForm(request) : new URLSearchParams();
  return { request, response, url, origin, issuer: origin + base, form };
}

export function sendJson({ response }: Visit, status: number, body: unknown) {
  response.writeHead(status, { 'Content-Type': 'application/json', 'Cache-Control': 'no-store' });
  response.end(JSON.stringify(body));
}

export function sendPage({ response }: Visit, status: number, page: string) {
  response.writeHead(status, {
    'Content-Type': 'text/html; charset=utf-8',
    'Cache-Control': 'no-store',
    'Content-Security-Policy': "frame-ancestors 'self'",
    // With "no-referrer", forms are sent from the origin "null", which the dev server refuses.
    'Referrer-Policy': 'same-origin',
  });
  response.end(page);
}

/** Fails or delays the request if that is set for this phone. Returns true if the request needs no other answer. */
export async function applyFault(visit: Visit, operation: string): Promise<boolean> {
  const fault = await takeFault(phoneOf(visit.request), operation);
  if (!fault) return false;
  if (fault.noAnswer) visit.response.destroy();
  else if (fault.status)
    sendJson(visit, fault.status, { error: fault.status < 500 ? 'invalid_grant' : 'server_error' });
  return !!(fault.noAnswer || fault.status);
}
