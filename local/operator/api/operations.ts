import type * as main from '@/api-client';
import { operationFacts, secondOperationFacts } from '@/api-client/facts';
import type { OperationFacts } from '@/api-client/scheme/facts';
import type * as second from '@/api-client/second';

// Where both generations have a name, the main one's holds.
type Client = typeof main & Omit<typeof second, keyof typeof main>;

export type OperationName = {
  [Name in keyof Client]: Client[Name] extends { readonly facts: OperationFacts } ? Name : never;
}[keyof Client];

export type AnswerOf<Name extends OperationName> = Awaited<ReturnType<Client[Name]>>;
/** Path values, query and body as they arrive. */
export type ArrivingAt<Name extends OperationName> = Client[Name] extends {
  readonly arriving?: infer Request;
}
  ? NonNullable<Request>
  : never;

/** The main generation's come first. */
export const allOperations = { ...operationFacts, ...secondOperationFacts, ...operationFacts } as Readonly<
  Record<OperationName, OperationFacts>
>;
