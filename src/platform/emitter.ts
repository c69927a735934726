import type { Unsubscribe } from './types';

export function emitter<Value = void>() {
  const listeners = new Set<(value: Value) => void>();
  return {
    emit(value: Value) {
      for (const listener of [...listeners]) listener(value);
    },
    subscribe(listener: (value: Value) => void): Unsubscribe {
      // Its own entry, so that one function may subscribe twice.
      const entry = (value: Value) => listener(value);
      listeners.add(entry);
      return () => {
        listeners.delete(entry);
      };
    },
    hasListeners: () => listeners.size > 0,
  };
}
