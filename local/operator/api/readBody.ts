import type { IncomingMessage } from 'node:http';
import type { OperationFacts } from '@/api-client/scheme/facts';
import { refuse } from './refuse';

const largest = 5_000_000;

export async function readAll(request: IncomingMessage): Promise<Buffer<ArrayBuffer>> {
  const parts: Buffer[] = [];
  let size = 0;
  for await (const part of request) {
    size += part.length;
    if (size > largest) throw refuse(413, 413, 'The request is too large');
    parts.push(part);
  }
  return Buffer.concat(parts);
}

export const readForm = async (request: IncomingMessage) =>
  new URLSearchParams((await readAll(request)).toString());

/** The body in the form that the operation declares; form fields are texts. */
export async function readBody(request: IncomingMessage, kind: OperationFacts['kind']): Promise<unknown> {
  const body = await readAll(request);
  if (!kind || request.method === 'GET') return undefined;
  try {
    if (kind === 'form') return Object.fromEntries(new URLSearchParams(body.toString()));
    if (kind === 'json') return JSON.parse(body.toString());
    if (kind === 'raw') return parseIfJson(body.toString());
    const headers = { 'Content-Type': request.headers['content-type'] ?? '' };
    const fields: unknown = await new Response(body, { headers }).formData();
    // React Native's type of a form doesn't say that it can be iterated.
    return Object.fromEntries(fields as Iterable<[string, string]>);
  } catch (error) {
    throw refuse(400, 400, `The body can't be read: ${error instanceof Error ? error.message : error}`);
  }
}

function parseIfJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
