type Pairs = [string, string][];
type Callback = (error: null, pairs?: [string, string | null][]) => void;

const protectedTexts = new Map<string, string>();
const plainTexts = new Map<string, string>();

export const secureStoreModule = {
  AFTER_FIRST_UNLOCK: 0,
  getValueWithKeyAsync: async (key: string) => protectedTexts.get(key) ?? null,
  setValueWithKeyAsync: async (text: string, key: string) => void protectedTexts.set(key, text),
  deleteValueWithKeyAsync: async (key: string) => void protectedTexts.delete(key),
};

export const plainStoreModule = {
  multiGet(keys: string[], callback: Callback) {
    callback(
      null,
      keys.map((key) => [key, plainTexts.get(key) ?? null]),
    );
  },
  multiSet(pairs: Pairs, callback: Callback) {
    for (const [key, text] of pairs) plainTexts.set(key, text);
    callback(null);
  },
  multiRemove(keys: string[], callback: Callback) {
    for (const key of keys) plainTexts.delete(key);
    callback(null);
  },
};
