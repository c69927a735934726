import { pathNames } from '../request/path';

export type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

/** A list names the fields of a multipart form, optional ones with a closing "?". */
export type BodyKind = 'json' | 'form' | 'raw' | readonly string[];

/**
 * What is special about a read: a list, a file or, at times, nothing as its answer, or a body that enters the query key
 * but is never sent. Every other read answers with a record.
 */
export type ReadKind = 'list' | 'blob' | 'optional' | 'unsentBody';

/** An answer, or the variables of a write, that no device may keep: secrets, and what concerns other people. */
export type Mark = 'private';

export type OperationFacts = {
  readonly name: string;
  readonly method: Method;
  /** Relative to the API host, with its parameters in braces. */
  readonly path: string;
  readonly pathNames: readonly string[];
  readonly hasQuery: boolean;
  readonly kind: BodyKind | ReadKind | undefined;
  readonly isPrivate: boolean;
};

/** A row's path closes with "?" and the known names when the operation takes query parameters. */
export function makeFacts(
  method: Method,
  name: string,
  row: string,
  marks: readonly (BodyKind | ReadKind | Mark | undefined)[],
): OperationFacts {
  const [path = '', query] = row.split('?');
  return {
    name,
    method,
    path,
    pathNames: pathNames(path),
    hasQuery: query !== undefined,
    kind: marks.find((mark) => mark !== 'private'),
    isPrivate: marks.includes('private'),
  };
}

/** The name inside `use<Op>` and its like: "getMessages_2" gives "GetMessages2". */
export function derivedName(name: string): string {
  const letters = name.replace(/[^A-Za-z0-9]/g, '');
  return letters.charAt(0).toUpperCase() + letters.slice(1);
}
