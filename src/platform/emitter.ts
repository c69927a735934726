import type { Unsubscribe } from './types';

export function emitter<Value = void>() {
  const listeners = new Set<(value: Value) => void>();
  return {
    emit(value: Value) {
      for (const listener of [...listeners]) listener(value);
    },
    subscribe(listener: (value: Value) => void): Unsubscribe {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    isHeard: () => listeners.size > 0,
  };
}
