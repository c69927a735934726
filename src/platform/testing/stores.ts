type Pairs = [string, string][];
type Callback = (error: null, pairs?: [string, string | null][]) => void;

/** The protected store. Reading an entry named in `unreadable` fails, as after a change of the phone's keys. */
export const secureStore = { texts: new Map<string, string>(), unreadable: /^$/ };
const plainTexts = new Map<string, string>();

export const secureStoreModule = {
  AFTER_FIRST_UNLOCK: 0,
  async getValueWithKeyAsync(key: string) {
    if (secureStore.unreadable.test(key)) throw new Error('Could not decrypt the value');
    return secureStore.texts.get(key) ?? null;
  },
  setValueWithKeyAsync: async (text: string, key: string) => void secureStore.texts.set(key, text),
  deleteValueWithKeyAsync: async (key: string) => void secureStore.texts.delete(key),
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
