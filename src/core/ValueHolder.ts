import { emitter } from '@/platform/emitter';

/** A value that others can read, replace and subscribe to. Names of holders end in `$`. */
export interface ValueHolder<T> {
  get(): T;
  set(value: T): void;
  /** Calls `listener` with each later value, not with the present one. */
  subscribe(listener: (value: T) => void): () => void;
}

export function valueHolder<T>(initial: T): ValueHolder<T> {
  let current = initial;
  const changes = emitter<T>();
  return {
    get: () => current,
    set(value) {
      if (Object.is(value, current)) return;
      current = value;
      changes.emit(value);
    },
    subscribe: changes.subscribe,
  };
}
