import { useState } from 'react';
import type { ServiceLocator } from '@/core/locator/ServiceLocator';
import { useServiceLocator } from '@/core/locator/ServiceLocatorContext';
import { type ValueHolder, valueHolder } from '@/core/ValueHolder';

type Holder = ValueHolder<unknown>;

/** Each login has its own service locator, so the next customer never gets these values. */
const lastingValues = new WeakMap<ServiceLocator, Map<string, Holder>>();

function findHolder(locator: ServiceLocator, key: string): Holder {
  const ofLogin = lastingValues.get(locator) ?? new Map<string, Holder>();
  lastingValues.set(locator, ofLogin);
  const holder = ofLogin.get(key) ?? valueHolder<unknown>(undefined);
  ofLogin.set(key, holder);
  return holder;
}

/** A value that outlives its screen, and that all screens with the same key share. Without a key it does neither. */
export function useLastingValue<T>(key?: string): ValueHolder<T | undefined> {
  const locator = useServiceLocator();
  const [own] = useState(() => valueHolder<unknown>(undefined));
  return (key === undefined ? own : findHolder(locator, key)) as ValueHolder<T | undefined>;
}
