import { crashReporter } from './crashReporter';
import type { NativePreferencesModule } from './types';

/** A store that takes about 2 kB a value and can't list its keys. */
interface SmallStore {
  get(key: string): Promise<string | null>;
  set(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
}

const indexKey = 'index';
const retryDelay = 200;
/** Code points a part: one takes up to four bytes. */
const partLength = (text: string) => (/^[\x20-\x7e]*$/.test(text) ? 2000 : 500);
/** The store allows letters, digits, ".", "-" and "_". */
const encodeKey = (key: string) => key.replace(/[^\w-]/g, (sign) => `.${sign.charCodeAt(0).toString(16)}.`);

/**
 * Long texts are written in parts. A head names the parts that count ("a3": three parts of set a), and a new text
 * goes to the other set first: an interrupted write leaves the old text whole.
 */
export function protectedTexts(store: SmallStore): NativePreferencesModule {
  // The phone's keystore may fail for a moment. An entry that still can't be decrypted counts as missing: at worst the
  // customer has to log in again. It is removed, since a login that the log-out couldn't read must not come back.
  const get = (key: string) =>
    store
      .get(key)
      .catch(async () => {
        await new Promise((resolve) => setTimeout(resolve, retryDelay));
        return store.get(key);
      })
      .catch(async (error) => {
        crashReporter.captureException(error, { key });
        await store.remove(key);
        return null;
      });
  const partKey = (name: string, set: string, index: number) => `${name}.${set}.${index}`;

  const readHead = async (name: string) => {
    const head = await get(name);
    return { set: head?.[0] ?? 'b', count: Number(head?.slice(1) ?? 0), exists: head !== null };
  };

  const dropParts = async (name: string, { set, count }: { set: string; count: number }) => {
    for (let index = 0; index < count; index++) await store.remove(partKey(name, set, index));
  };

  const read = async (name: string) => {
    const { set, count, exists } = await readHead(name);
    if (!exists) return null;
    const parts = await Promise.all(
      Array.from({ length: count }, (_, index) => get(partKey(name, set, index))),
    );
    return parts.includes(null) ? null : parts.join('');
  };

  const write = async (name: string, text: string) => {
    const before = await readHead(name);
    const set = before.set === 'a' ? 'b' : 'a';
    const parts = text.match(new RegExp(`[\\s\\S]{1,${partLength(text)}}`, 'gu')) ?? [];
    for (const [index, part] of parts.entries()) await store.set(partKey(name, set, index), part);
    await store.set(name, `${set}${parts.length}`);
    await dropParts(name, before);
  };

  const drop = async (name: string) => {
    const before = await readHead(name);
    await store.remove(name);
    await dropParts(name, before);
  };

  const readIndex = async (): Promise<string[]> => JSON.parse((await read(indexKey)) ?? '[]');
  const textName = (key: string) => `text.${encodeKey(key)}`;

  // One after the other, in the order of the calls.
  let last: Promise<unknown> = Promise.resolve();
  const inTurn = <Result>(task: () => Promise<Result>): Promise<Result> => {
    const result = last.then(task, task);
    last = result;
    return result;
  };
  const change = (key: string, task: () => Promise<void>) => {
    inTurn(task).catch((error) => console.warn(`Preference ${key} was not saved:`, error));
  };

  return {
    getPreference: (key) => inTurn(() => read(textName(key))),
    getPreferences: () =>
      inTurn(async () => {
        const entries = await Promise.all(
          (await readIndex()).map(async (key) => [key, await read(textName(key))] as const),
        );
        return Object.fromEntries(entries.filter((entry): entry is [string, string] => entry[1] !== null));
      }),
    setPreference: (key, text) =>
      change(key, async () => {
        const index = await readIndex();
        if (!index.includes(key)) await write(indexKey, JSON.stringify([...index, key]));
        await write(textName(key), text);
      }),
    removePreference: (key) =>
      change(key, async () => {
        await drop(textName(key));
        const index = await readIndex();
        if (index.includes(key))
          await write(indexKey, JSON.stringify(index.filter((other) => other !== key)));
      }),
  };
}
