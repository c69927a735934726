import type { IncomingMessage, ServerResponse } from 'node:http';

/** Answers a request and gives true, or leaves it untouched to the next handler and gives false. */
export type Handler = (
  request: IncomingMessage,
  response: ServerResponse,
  url: URL,
) => boolean | Promise<boolean>;
