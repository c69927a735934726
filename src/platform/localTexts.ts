import { browserStore } from './browserStore';

export interface LocalTexts {
  get(key: string): string | null;
  set(key: string, text: string): void;
  remove(key: string): void;
  keys(): string[];
}

/** The browser's own store under one prefix. What it can't save, as it is full or missing, lasts as long as the page. */
export function localTexts(prefix: string, storage = browserStore('localStorage')): LocalTexts {
  const unsaved = memoryTexts();
  if (!storage) return unsaved;
  const savedKeys = () =>
    Object.keys(storage)
      .filter((key) => key.startsWith(prefix))
      .map((key) => key.slice(prefix.length));
  return {
    get: (key) => unsaved.get(key) ?? storage.getItem(prefix + key),
    set(key, text) {
      try {
        storage.setItem(prefix + key, text);
        unsaved.remove(key);
      } catch (error) {
        if (unsaved.get(key) === null) console.warn(`The browser could not save ${prefix + key}:`, error);
        unsaved.set(key, text);
      }
    },
    remove(key) {
      unsaved.remove(key);
      storage.removeItem(prefix + key);
    },
    keys: () => [...new Set([...savedKeys(), ...unsaved.keys()])],
  };
}

function memoryTexts(): LocalTexts {
  const texts = new Map<string, string>();
  return {
    get: (key) => texts.get(key) ?? null,
    set: (key, text) => texts.set(key, text),
    remove: (key) => texts.delete(key),
    keys: () => [...texts.keys()],
  };
}
