import type { QueryClient, QueryFunction, QueryKey } from '@tanstack/react-query';
import { fillPath } from '../request/path';
import {
  derivedName,
  type Mark,
  makeFacts,
  type OperationFacts,
  type ReadKind,
  type RequiredLists,
} from './facts';
import { countSlots, hasBody, makeRequestFunction } from './requestFunction';
import type { ReadExports, ReadOptions } from './types';
import { useRead } from './useRead';

/** Keys are a stored format: the path in plain text, then the query parameters if given, then a declared body. */
function makeQueryKey(facts: OperationFacts, slots: readonly unknown[]): QueryKey {
  const query = facts.hasQuery && slots[countSlots(facts) - 1];
  return [
    fillPath(facts.path, slots, String),
    ...(query ? [query] : []),
    ...(hasBody(facts) ? [slots[facts.pathNames.length]] : []),
  ];
}

type ListNames<Answer> = {
  [Name in keyof Answer & string]-?: Answer[Name] extends readonly unknown[]
    ? Name
    : NonNullable<Answer[Name]> extends readonly unknown[]
      ? `${Name}?`
      : never;
}[keyof Answer & string];

/** The row of a read with a declared type says what its answer must be. */
type Marks<Answer, Kind> = unknown extends Answer
  ? [kind?: Kind | Mark, mark?: Mark]
  : Answer extends Blob
    ? [kind?: 'blob' | Mark, mark?: Mark]
    : Answer extends readonly (infer Entry)[]
      ? [kind: 'list', ...marks: (Mark | RequiredLists<ListNames<Entry>>)[]]
      : '' extends Answer
        ? [kind: 'optional', mark?: Mark]
        : [kind: 'record', ...marks: (Mark | RequiredLists<ListNames<Answer>>)[]];

/**
 * A read as one statement: `read<Answer, Query>()('getOrder', '/orders/v1/{orderId}?language')`.
 * Without `Query` the parameters are those that the row names. The row of a private answer ends with 'private'.
 */
export function read<Answer = unknown, Query = never>() {
  return <
    const Name extends string,
    const Row extends string,
    const Kind extends ReadKind | undefined = undefined,
  >(
    name: Name,
    row: Row,
    ...marks: Marks<Answer, Kind>
  ) => {
    const facts = makeFacts('GET', name, row, marks);
    const request = makeRequestFunction(facts);
    const slotCount = countSlots(facts);
    const pathCount = facts.pathNames.length;

    const getQueryKey = (...slots: unknown[]) => makeQueryKey(facts, slots);

    const getQueryOptions = (...args: unknown[]) => {
      const slots = Array.from({ length: slotCount }, (_, index) => args[index]);
      const options = (args[slotCount] ?? {}) as ReadOptions<unknown>;
      return {
        ...(pathCount > 0 && { enabled: slots.slice(0, pathCount).every(Boolean) }),
        ...options.query,
        queryFn:
          (options.query?.queryFn as QueryFunction | undefined) ??
          (({ signal }) => request(...slots, options.request, signal)),
        ...(facts.isPrivate && { meta: { ...options.query?.meta, isPrivate: true } }),
        queryKey: options.query?.queryKey ?? getQueryKey(...slots),
      };
    };

    const derived = derivedName(name);
    return {
      [name]: request,
      [`get${derived}QueryKey`]: getQueryKey,
      [`get${derived}QueryOptions`]: getQueryOptions,
      [`use${derived}`]: (...args: unknown[]) => {
        const options = getQueryOptions(...args);
        const result = useRead(options, args[slotCount + 1] as QueryClient | undefined);
        // Not enumerable, or the cache would take the result for another one than the last.
        return Object.defineProperty(result, 'queryKey', { value: options.queryKey });
      },
    } as unknown as ReadExports<Name, Row, Answer, Query, Kind>;
  };
}
