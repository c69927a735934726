import { protectedTexts } from './protectedTexts';

function smallStore() {
  const texts = new Map<string, string>();
  let writesLeft = Number.POSITIVE_INFINITY;
  const unreadable = new Set<string>();
  const failingOnce = new Set<string>();
  return {
    texts,
    unreadable,
    failingOnce,
    failAfter: (count: number) => {
      writesLeft = count;
    },
    async get(key: string) {
      if (failingOnce.delete(key) || (unreadable.has(key) && texts.has(key)))
        throw new Error('not decrypted');
      return texts.get(key) ?? null;
    },
    async set(key: string, text: string) {
      if (writesLeft-- <= 0) throw new Error('full');
      if (!/^[\w.-]+$/.test(key) || new TextEncoder().encode(text).length > 2048) throw new Error('refused');
      texts.set(key, text);
    },
    async remove(key: string) {
      texts.delete(key);
    },
  };
}

test.each([
  ['short', 'auth', '"x"'],
  ['empty', 'auth', ''],
  ['longer than a value may be', 'auth', 'token.'.repeat(2000)],
  ['wide signs', 'auth', 'æ😀'.repeat(1500)],
  ['under a key with signs the store refuses', 'a b/ø', '1'],
])('keeps a text: %s', async (_name, key, text) => {
  const store = smallStore();
  const preferences = protectedTexts(store);
  preferences.setPreference(key, 'earlier');
  preferences.setPreference(key, text);
  preferences.setPreference('_devMode', 'true');
  expect(await preferences.getPreference(key)).toBe(text);
  expect(await protectedTexts(store).getPreferences()).toEqual({ [key]: text, _devMode: 'true' });
});

test('applies calls in their order and leaves nothing of a removed text', async () => {
  const store = smallStore();
  const preferences = protectedTexts(store);
  preferences.setPreference('auth', 'a'.repeat(5000));
  preferences.removePreference('auth');
  expect(await preferences.getPreference('auth')).toBeNull();
  expect(await preferences.getPreferences()).toEqual({});
  expect([...store.texts.values()].join()).not.toContain('aaa');
});

test('an interrupted write leaves the old text whole', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const store = smallStore();
  const preferences = protectedTexts(store);
  preferences.setPreference('auth', 'old'.repeat(1000));
  await preferences.getPreferences();
  store.failAfter(1);
  preferences.setPreference('auth', 'new'.repeat(1000));
  expect(await preferences.getPreference('auth')).toBe('old'.repeat(1000));
  expect(warn).toHaveBeenCalledTimes(1);
  warn.mockRestore();
});

test('a keystore that fails for a moment costs nothing', async () => {
  const store = smallStore();
  const preferences = protectedTexts(store);
  preferences.setPreference('auth', 'token');
  await preferences.getPreferences();
  for (const entry of store.texts.keys()) store.failingOnce.add(entry);
  expect(await protectedTexts(store).getPreferences()).toEqual({ auth: 'token' });
});

test.each([
  ['head', 'text.auth', ['_devMode']],
  ['part', 'text.auth.a.1', ['_devMode']],
  ['list of keys', 'index.b.0', []],
])('an unreadable %s costs no more than what it holds, and never comes back', async (_, entry, left) => {
  const store = smallStore();
  const preferences = protectedTexts(store);
  preferences.setPreference('auth', 'token.'.repeat(1000));
  preferences.setPreference('_devMode', 'true');
  await preferences.getPreferences();
  expect(store.texts.has(entry)).toBe(true);
  store.unreadable.add(entry);
  expect(Object.keys(await protectedTexts(store).getPreferences())).toEqual(left);
  store.unreadable.clear();
  const later = protectedTexts(store);
  expect(Object.keys(await later.getPreferences())).toEqual(left);
  later.setPreference('auth', 'new');
  expect(await later.getPreferences()).toMatchObject({ auth: 'new' });
});
