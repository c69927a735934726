import * as main from '@/api-client';
import type { OperationFacts } from '@/api-client/scheme/facts';
import type { RequestFunction } from '@/api-client/scheme/types';
import * as second from '@/api-client/second';
import * as salesSupport from '@/api-client/services/intelligent-decisions/operations';

// A name that both generations use means the main generation's operation.
type Client = typeof main & Omit<typeof second, keyof typeof main> & typeof salesSupport;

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

const factsIn = (client: object) =>
  Object.values(client)
    .filter((member): member is RequestFunction => 'facts' in member)
    .map(({ facts }) => [facts.name, facts] as const);

/** Method, path and body of each operation by its name; the main generation's come first. */
export const allOperations = Object.fromEntries([
  ...factsIn(main),
  ...factsIn(second),
  // Once more, to replace operations of the second generation with the same name.
  ...factsIn(main),
  ...factsIn(salesSupport),
]) as Readonly<Record<OperationName, OperationFacts>>;
