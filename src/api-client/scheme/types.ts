import type {
  DataTag,
  DefaultError,
  QueryClient,
  QueryFunction,
  QueryKey,
  UseMutationOptions,
  UseMutationResult,
  UseQueryOptions,
  UseQueryResult,
} from '@tanstack/react-query';
import type { RequestOptions } from '../request/customInstance';
import type { PathValue } from '../request/path';
import type { BodyKind, OperationFacts, ReadKind } from './facts';

type Scalar = string | number | boolean | Date | null | undefined;
export type QueryValue = Scalar | readonly Scalar[];

// What a row says: `/orders/{orderId}?language&payer`
type PathNames<Row extends string> = Row extends `${string}{${infer Name}}${infer Rest}`
  ? [Name, ...PathNames<Rest>]
  : [];
type Fill<Names extends unknown[], Value> = { [Index in keyof Names]: Value };
type PathSlots<Row extends string, Value> = Fill<PathNames<Row>, Value>;
type Split<Names extends string> = Names extends `${infer Name}&${infer Rest}` ? Name | Split<Rest> : Names;
type NamedQuery<Names extends string> = Names extends ''
  ? { readonly [name: string]: QueryValue }
  : { readonly [Name in Split<Names>]?: QueryValue };
type Or<Given, Otherwise> = [Given] extends [never] ? Otherwise : Given;
type QuerySlot<Row extends string, Query> = Row extends `${string}?${infer Names}`
  ? [query?: Or<Query, NamedQuery<Names>>]
  : [];

type MultipartBody<Fields extends readonly string[]> = {
  readonly [Field in Fields[number] as Field extends `${string}?` ? never : Field]: Scalar;
} & { readonly [Field in Fields[number] as Field extends `${infer Name}?` ? Name : never]?: Scalar };
type BodySlot<Kind, Body> = Kind extends BodyKind
  ? [
      data: Or<
        Body,
        Kind extends readonly string[] ? MultipartBody<Kind> : Kind extends 'form' ? object : unknown
      >,
    ]
  : [];

type Derived<Name extends string> = Name extends `${infer Start}_${infer End}`
  ? `${Capitalize<Start>}${End}`
  : Capitalize<Name>;

/** A JSON body as it arrives: dates are texts. */
type Sent<Value> = Value extends Date
  ? string
  : Value extends object
    ? { [Key in keyof Value]: Sent<Value[Key]> }
    : Value;
/** Form fields and query parameters all arrive as texts. */
type Texts<Fields> = {
  [Key in keyof Fields]: Fields[Key] extends string | undefined ? Fields[Key] : string;
};
type ArrivingBody<Slot, Kind> = Slot extends [infer Data]
  ? Kind extends 'json' | 'raw'
    ? Sent<Data>
    : Texts<Data>
  : undefined;
/** What a request brings along, for those who answer it. */
export type Arriving<Row extends string = string, Body = unknown, Query = unknown, Kind = unknown> = {
  readonly params: { readonly [Name in PathNames<Row>[number]]: string };
  readonly query: Texts<NonNullable<QuerySlot<Row, Query>[0]>>;
  readonly body: ArrivingBody<BodySlot<Kind, Body>, Kind>;
};

/** The function that sends an operation's request; its facts let others serve or register the operation. */
export type RequestFunction<
  Slots extends unknown[] = never[],
  Answer = unknown,
  Request = unknown,
  Service = string,
> = {
  (...slots: Slots): Promise<Answer>;
  readonly facts: OperationFacts;
  /** Only a type, never a value. */
  readonly arriving?: Request;
  /** Only a type, never a value. */
  readonly service?: Service;
};

type ServiceOf<Row extends string> = Row extends `/${infer Name}/${string}` ? Name : never;

export type ReadOptions<Answer, Selected = Answer> = {
  query?: Partial<UseQueryOptions<Answer, DefaultError, Selected>>;
  request?: RequestOptions;
};
/** A query's key, which knows the type of its answer. */
export type AnswerKey<Answer> = DataTag<QueryKey, Answer, DefaultError>;
type BuiltQueryOptions<Answer, Selected> = Omit<
  UseQueryOptions<Answer, DefaultError, Selected>,
  'queryKey' | 'queryFn'
> & { queryKey: AnswerKey<Answer>; queryFn: QueryFunction<Answer> };

type ReadSlots<Row extends string, Query, Kind, Value> = [
  ...PathSlots<Row, Value>,
  ...(Kind extends 'unsentBody' ? [body?: unknown] : []),
  ...QuerySlot<Row, Query>,
];
type GetQueryOptions<Slots extends unknown[], Answer> = <Selected = Answer>(
  ...slots: [...Slots, options?: ReadOptions<Answer, Selected> | null]
) => BuiltQueryOptions<Answer, Selected>;
type UseRead<Slots extends unknown[], Answer> = <Selected = Answer>(
  ...slots: [...Slots, options?: ReadOptions<Answer, Selected> | null, client?: QueryClient]
) => UseQueryResult<Selected, DefaultError> & { queryKey: QueryKey };

/** While a path value is still missing, a read waits; so its hook takes an absent one. */
type WaitingSlots<Row extends string, Query, Kind> = ReadSlots<
  Row,
  Query,
  Kind,
  PathValue | null | undefined
>;

export type ReadExports<
  Name extends string,
  Row extends string,
  Answer,
  Query,
  Kind extends ReadKind | undefined,
> = {
  readonly [Key in Name]: RequestFunction<
    [...ReadSlots<Row, Query, Kind, PathValue>, request?: RequestOptions | null, signal?: AbortSignal],
    Answer,
    Arriving<Row, never, Query>,
    ServiceOf<Row>
  >;
} & {
  readonly [Key in `get${Derived<Name>}QueryKey`]: (
    ...slots: WaitingSlots<Row, Query, Kind>
  ) => AnswerKey<Answer>;
} & {
  readonly [Key in `get${Derived<Name>}QueryOptions`]: GetQueryOptions<
    WaitingSlots<Row, Query, Kind>,
    Answer
  >;
} & { readonly [Key in `use${Derived<Name>}`]: UseRead<WaitingSlots<Row, Query, Kind>, Answer> };

export type WriteOptions<Answer, Variables, Context = unknown> = {
  mutation?: UseMutationOptions<Answer, DefaultError, Variables, Context>;
  request?: RequestOptions;
};
type Variables<Row extends string, Body extends unknown[], Query extends unknown[], Nothing = void> = [
  ...PathNames<Row>,
  ...Body,
] extends []
  ? Nothing | (Query extends [] ? never : { params?: Query[0] })
  : { [Name in PathNames<Row>[number]]: PathValue } & (Body extends [infer Data] ? { data: Data } : unknown) &
      (Query extends [] ? unknown : { params?: Query[0] });

type WriteSlots<Row extends string, Body, Query, Kind> = [
  ...PathSlots<Row, PathValue>,
  ...BodySlot<Kind, Body>,
  ...QuerySlot<Row, Query>,
];
type GetMutationOptions<Answer, Sent> = <Context = unknown>(
  options?: WriteOptions<Answer, Sent, Context> | null,
) => UseMutationOptions<Answer, DefaultError, Sent, Context>;
type UseWrite<Answer, Sent> = <Context = unknown>(
  options?: WriteOptions<Answer, Sent, Context> | null,
  client?: QueryClient,
) => UseMutationResult<Answer, DefaultError, Sent, Context>;

export type WriteExports<
  Verb,
  Name extends string,
  Row extends string,
  Answer,
  Body,
  Query,
  Kind extends BodyKind | undefined,
> = {
  readonly [Key in Name]: RequestFunction<
    [
      ...WriteSlots<Row, Body, Query, Kind>,
      request?: RequestOptions | null,
      ...(Verb extends 'POST' ? [signal?: AbortSignal] : []),
    ],
    Answer,
    Arriving<Row, Body, Query, Kind>,
    ServiceOf<Row>
  >;
} & {
  readonly [Key in `get${Derived<Name>}MutationOptions`]: GetMutationOptions<
    Answer,
    Variables<Row, BodySlot<Kind, Body>, QuerySlot<Row, Query>>
  >;
} & {
  readonly [Key in `use${Derived<Name>}`]: UseWrite<
    Answer,
    Variables<Row, BodySlot<Kind, Body>, QuerySlot<Row, Query>>
  >;
};
