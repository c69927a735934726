import { pathNames } from '../request/path';

export type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

/** A list names the fields of a multipart form, optional ones with a closing "?". */
export type BodyKind = 'json' | 'form' | 'raw' | readonly string[];

/**
 * What a read answers with: a record, a list, a file, or a record or nothing. "unsentBody" has a body that enters the query
 * key but is never sent. A read without a kind takes any answer.
 */
export type ReadKind = 'record' | 'list' | 'blob' | 'optional' | 'unsentBody';

/** An answer that no device may keep: secrets, and what concerns other people. */
export type Mark = 'private';

/** Lists that each record of an answer holds, as screens go through them at once; optional ones with a closing "?". */
export interface RequiredLists<Name extends string = string> {
  readonly lists: readonly Name[];
}

export type OperationFacts = {
  readonly name: string;
  readonly method: Method;
  /** Relative to the API host, with its parameters in braces. */
  readonly path: string;
  readonly pathNames: readonly string[];
  readonly hasQuery: boolean;
  readonly kind: BodyKind | ReadKind | undefined;
  readonly isPrivate: boolean;
  readonly lists: readonly string[];
};

const isRequiredLists = (mark: unknown): mark is RequiredLists =>
  typeof mark === 'object' && mark !== null && 'lists' in mark;

/** A row's path closes with "?" and the known names when the operation takes query parameters. */
export function makeFacts(
  method: Method,
  name: string,
  row: string,
  marks: readonly (BodyKind | ReadKind | Mark | RequiredLists | undefined)[],
): OperationFacts {
  const [path = '', query] = row.split('?');
  return {
    name,
    method,
    path,
    pathNames: pathNames(path),
    hasQuery: query !== undefined,
    kind: marks.find((mark) => mark !== 'private' && !isRequiredLists(mark)) as OperationFacts['kind'],
    isPrivate: marks.includes('private'),
    lists: marks.find(isRequiredLists)?.lists ?? [],
  };
}

/** The name inside `use<Op>` and its like: "getMessages_2" gives "GetMessages2". */
export function derivedName(name: string): string {
  const letters = name.replace(/[^A-Za-z0-9]/g, '');
  return letters.charAt(0).toUpperCase() + letters.slice(1);
}
