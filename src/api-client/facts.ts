import * as main from './index';
import type { OperationFacts } from './scheme/facts';
import type { RequestFunction } from './scheme/types';
import { getMutationKey, makeMutationFunction } from './scheme/write';
import * as second from './second';

type Client = typeof main;

/** The names of the main generation's operations; a misspelt one does not compile. */
export type OperationName = {
  [Name in keyof Client]: Client[Name] extends { readonly facts: OperationFacts } ? Name : never;
}[keyof Client];
/** What an operation answers, for those who serve it. */
export type AnswerOf<Name extends OperationName> = Awaited<ReturnType<Client[Name]>>;

const requestFunctions = (client: object) =>
  Object.values(client).filter((member): member is RequestFunction<unknown[]> => 'facts' in member);

const mainOperations = requestFunctions(main);
const known = new Set(mainOperations);
const secondOperations = requestFunctions(second).filter((operation) => !known.has(operation));

const factsByName = (operations: RequestFunction<unknown[]>[]) =>
  Object.fromEntries(operations.map(({ facts }) => [facts.name, facts]));

/** Method, path and body of every operation by its name. */
export const operationFacts = factsByName(mainOperations) as Readonly<Record<OperationName, OperationFacts>>;

/** The same for what only the second generation has or sends differently; some names stand in both. */
export const secondOperationFacts: Readonly<Record<string, OperationFacts>> = factsByName(secondOperations);

/** What the cache needs to run on a write that was stored while paused: `setMutationDefaults(key, options)`. */
export const mutationDefaults = [...secondOperations, ...mainOperations]
  .filter(({ facts }) => facts.method !== 'GET')
  .map(
    (operation) =>
      [getMutationKey(operation.facts.name), { mutationFn: makeMutationFunction(operation) }] as const,
  );
