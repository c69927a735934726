import { useState } from 'react';
import type { ServiceLocator } from '@/core/locator/ServiceLocator';
import { useServiceLocator } from '@/core/locator/ServiceLocatorContext';
import { type ValueHolder, valueHolder } from '@/core/ValueHolder';

/** Each login has its own service locator, so the next customer never gets these values. */
const lastingValues = new WeakMap<ServiceLocator, Map<string, ValueHolder<unknown>>>();

export function findLastingValue<T>(locator: ServiceLocator, key: string): ValueHolder<T | undefined> {
  const ofLogin = lastingValues.get(locator) ?? new Map<string, ValueHolder<unknown>>();
  lastingValues.set(locator, ofLogin);
  const holder = ofLogin.get(key) ?? valueHolder<unknown>(undefined);
  ofLogin.set(key, holder);
  return holder as ValueHolder<T | undefined>;
}

/** A value that outlives its screen, and that all screens with the same key share. Without a key it does neither. */
export function useLastingValue<T>(key?: string): ValueHolder<T | undefined> {
  const locator = useServiceLocator();
  const [own] = useState(() => valueHolder<T | undefined>(undefined));
  return key === undefined ? own : findLastingValue(locator, key);
}
