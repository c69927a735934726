import { STATUS_CODES } from 'node:http';

/** An answer that isn't a success; handlers throw it. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    /** The service's own number for what is wrong. */
    readonly errorCode: number,
    readonly description: string,
  ) {
    super(`${status} (${errorCode}): ${description}`);
  }
}

export const refuse = (status: number, errorCode: number, description: string) =>
  new Refusal(status, errorCode, description);

export const notFound = (what: string) => refuse(404, 404, `${what} was not found`);

/** `resourceId` is the service with its version: "mobile-subscription-v1". */
export const errorBody = (
  { status, errorCode, description }: Refusal,
  { resourceId, requestId }: { resourceId: string; requestId: string },
) => ({
  errorCode,
  resourceId,
  httpStatus: status,
  httpMessage: STATUS_CODES[status] ?? 'Unknown',
  requestId,
  description,
});
