import { type QueryClient, type UseMutationOptions, useMutation } from '@tanstack/react-query';
import type { RequestOptions } from '../request/customInstance';
import { type BodyKind, derivedName, type Method, makeFacts } from './facts';
import { hasBody, makeRequestFunction } from './requestFunction';
import type { RequestFunction, WriteExports, WriteOptions } from './types';

function getMutationKey(name: string): readonly [string] {
  const derived = derivedName(name);
  return [derived.charAt(0).toLowerCase() + derived.slice(1)];
}

/** Sends a write from its variables: path values by name, `data` and `params`. It is never aborted. */
function makeMutationFunction(write: RequestFunction<unknown[]>, request?: RequestOptions) {
  const { facts } = write;
  return (variables: unknown): Promise<unknown> => {
    const given = (variables ?? {}) as Record<string, unknown>;
    return write(
      ...facts.pathNames.map((name) => given[name]),
      ...(hasBody(facts) ? [given.data] : []),
      ...(facts.hasQuery ? [given.params] : []),
      request,
    );
  };
}

type Options = WriteOptions<unknown, unknown> | null;

function useWrite(
  getMutationOptions: (options?: Options) => UseMutationOptions<unknown, Error, unknown>,
  options?: Options,
  client?: QueryClient,
) {
  return useMutation(getMutationOptions(options), client);
}

/**
 * A write as one statement: `write<Answer, Body, Query>()('POST', 'addOrder', '/orders/v1/', 'json')`.
 * Without `Query` the parameters are those that the row names.
 */
export function write<Answer = unknown, Body = never, Query = never>() {
  return <
    const Verb extends Exclude<Method, 'GET'>,
    const Name extends string,
    const Row extends string,
    const Kind extends BodyKind | undefined = undefined,
  >(
    method: Verb,
    name: Name,
    row: Row,
    kind?: Kind,
  ) => {
    const facts = makeFacts(method, name, row, [kind]);
    const request = makeRequestFunction(facts);

    const getMutationOptions = (options?: Options) => ({
      mutationFn: makeMutationFunction(request, options?.request),
      ...options?.mutation,
      mutationKey: options?.mutation?.mutationKey || getMutationKey(name),
    });

    const derived = derivedName(name);
    return {
      [name]: request,
      [`get${derived}MutationOptions`]: getMutationOptions,
      [`use${derived}`]: useWrite.bind(null, getMutationOptions),
    } as unknown as WriteExports<Verb, Name, Row, Answer, Body, Query, Kind>;
  };
}
