import type * as main from './index';
import type { RequestFunction } from './scheme/types';
import type * as second from './second';

type ServicesOf<Operations> = {
  [Name in keyof Operations]: Operations[Name] extends RequestFunction<
    never[],
    unknown,
    unknown,
    infer Service
  >
    ? Service
    : never;
}[keyof Operations];

/** The services of the operator's API, as their addresses begin. */
export type ServiceName = ServicesOf<typeof main> | ServicesOf<typeof second>;
