import { useEffect, useState } from 'react';
import { fetchInTime } from '@/platform/fetchInTime';
import { updates } from '@/platform/updates';

type Load<Code> = () => Promise<Code>;

const fetched = new Map<Load<unknown>, unknown>();
/** Code that could not be fetched, for which a screen shows an error. */
const missing = new Set<Load<unknown>>();
/** In milliseconds. A later reload would interrupt what the user does by then. */
const longestWait = 5000;

/** Fetches code ahead of its first use. */
export const fetchCode = <Code>(load: Load<Code>): Promise<Code> =>
  load().then((code) => {
    missing.delete(load);
    fetched.set(load, code);
    return code;
  });

/**
 * For a user's second try. Once a newer version of the app is on the server, the files of the one that is open in the
 * browser may be gone for good: only another load of the page helps then.
 */
export async function fetchMissingCode(): Promise<void> {
  try {
    await Promise.all(Array.from(missing, fetchCode));
  } catch {
    // Without the server, the browser would show an error of its own instead of the app.
    const isServerThere = fetchInTime('/', longestWait, async ({ ok }) => ok, { cache: 'no-store' });
    if (await isServerThere.catch(() => false)) await updates.reload();
  }
}

/**
 * Code that isn't part of the start bundle, once it has come. `React.lazy` would hold it back for 300 ms. A failed fetch
 * is thrown unless `onError` takes it, and isn't remembered: the next component that needs the code fetches again.
 */
export function useFetchedCode<Code>(load: Load<Code>, onError?: (error: unknown) => void): Code | undefined {
  const [code, setCode] = useState(() => fetched.get(load) as Code | undefined);
  const [failure, setFailure] = useState<{ error: unknown }>();
  useEffect(() => {
    const fail = (error: unknown) => {
      missing.add(load);
      setFailure({ error });
    };
    if (!code) fetchCode(load).then((loaded) => setCode(() => loaded), onError ?? fail);
  }, [code, load, onError]);
  if (failure) throw failure.error;
  return code;
}
