import { customFormUrlEncodedFn } from '../request/customFormUrlEncodedFn';
import { customInstance, type RequestOptions } from '../request/customInstance';
import { encodeSegment, fillPath } from '../request/path';
import type { OperationFacts } from './facts';
import type { RequestFunction } from './types';

/** Of a form's field, or of a list in an answer: a closing "?" says that it may be missing. */
const readField = (field: string) => ({ name: field.replace('?', ''), isOptional: field.endsWith('?') });

function multipartForm(fields: readonly string[], data: object): FormData {
  const values = new Map<string, unknown>(Object.entries(data));
  const form = new FormData();
  for (const field of fields) {
    const { name, isOptional } = readField(field);
    const value = values.get(name);
    if (!isOptional || (value !== undefined && value !== null)) form.append(name, String(value));
  }
  return form;
}

function makeBody(kind: OperationFacts['kind'], data: unknown) {
  if (kind === 'json') return { type: 'application/json', data };
  if (kind === 'raw') return { type: '*/*', data };
  if (kind === 'unsentBody') return { type: '*/*' };
  if (!hasBody({ kind })) return undefined;
  const record = typeof data === 'object' && data ? data : {};
  return kind === 'form'
    ? { type: 'application/x-www-form-urlencoded', data: customFormUrlEncodedFn(record) }
    : { type: 'multipart/form-data', data: multipartForm(kind as readonly string[], record) };
}

const bodiless: readonly OperationFacts['kind'][] = [undefined, 'record', 'list', 'blob', 'optional'];
export const hasBody = ({ kind }: Pick<OperationFacts, 'kind'>): boolean => !bodiless.includes(kind);

/** How many arguments come before the options: path values, then the body, then the query parameters. */
export const countSlots = (facts: OperationFacts): number =>
  facts.pathNames.length + Number(hasBody(facts)) + Number(facts.hasQuery);

/** An answer of another shape than the operation's. Its message is for reports, not for customers. */
export class UnexpectedAnswer extends Error {}

// Screens use answers without checking them: another shape would crash the screen, and so would `null` in a list.
const isList = (value: unknown) => Array.isArray(value) && !value.includes(null);
const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function checkShape(answer: unknown, { name: operation, kind, lists }: OperationFacts): unknown {
  const demand = (isMet: boolean, shape: string) => {
    if (!isMet) throw new UnexpectedAnswer(`${operation} should have answered with ${shape}`);
  };
  if (kind === 'list') demand(isList(answer), 'a list');
  else if (kind === 'record' || (kind === 'optional' && answer)) demand(isRecord(answer), 'a record');
  for (const record of lists.length ? [answer].flat() : [])
    for (const field of lists) {
      const { name, isOptional } = readField(field);
      const list = Reflect.get(Object(record), name) ?? undefined;
      demand(isList(list) || (isOptional && list === undefined), `"${name}"`);
    }
  return answer;
}

export function makeRequestFunction(facts: OperationFacts): RequestFunction<unknown[]> {
  const { method, path, kind, hasQuery } = facts;
  const bodySlot = facts.pathNames.length;
  const optionsSlot = countSlots(facts);
  const takesSignal = method === 'GET' || method === 'POST';

  // Not async: a body that can't be encoded fails at the call itself, before anything is sent.
  const send = (...slots: unknown[]): Promise<unknown> => {
    const body = makeBody(kind, slots[bodySlot]);
    const answer = customInstance(
      {
        url: fillPath(path, slots, encodeSegment),
        method,
        ...(body && { headers: { 'Content-Type': body.type } }),
        ...(body && 'data' in body && { data: body.data }),
        ...(hasQuery && { params: slots[optionsSlot - 1] }),
        ...(takesSignal && { signal: slots[optionsSlot + 1] as AbortSignal | undefined }),
        ...(kind === 'blob' && { responseType: 'blob' }),
      },
      slots[optionsSlot] as RequestOptions | undefined,
    );
    return answer.then((data) => checkShape(data, facts));
  };
  return Object.assign(send, { facts });
}
