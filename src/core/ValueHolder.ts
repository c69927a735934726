/** A value that others can read, replace and subscribe to. Names of holders end in `$`. */
export interface ValueHolder<T> {
  get(): T;
  set(value: T): void;
  /** Calls `listener` with each later value, not with the present one. */
  subscribe(listener: (value: T) => void): () => void;
  hasListeners(): boolean;
}

export function valueHolder<T>(initial: T): ValueHolder<T> {
  let current = initial;
  const listeners = new Set<(value: T) => void>();
  return {
    get: () => current,
    set(value) {
      if (Object.is(value, current)) return;
      current = value;
      for (const listener of [...listeners]) listener(value);
    },
    subscribe(listener) {
      // Its own entry, so that one function may subscribe twice.
      const entry = (value: T) => listener(value);
      listeners.add(entry);
      return () => listeners.delete(entry);
    },
    hasListeners: () => listeners.size > 0,
  };
}
