import { useEffect, useState } from 'react';

type Load<Code> = () => Promise<Code>;

const fetched = new Map<Load<unknown>, unknown>();

/** Fetches code ahead of its first use. */
export const fetchCode = <Code>(load: Load<Code>): Promise<Code> =>
  load().then((code) => {
    fetched.set(load, code);
    return code;
  });

/**
 * Code that isn't part of the start bundle, once it has come. `React.lazy` would hold it back for 300 ms. A failed fetch
 * is thrown unless `onError` takes it, and isn't remembered: the next component that needs the code fetches again.
 */
export function useFetchedCode<Code>(load: Load<Code>, onError?: (error: unknown) => void): Code | undefined {
  const [code, setCode] = useState(() => fetched.get(load) as Code | undefined);
  const [failure, setFailure] = useState<{ error: unknown }>();
  useEffect(() => {
    if (!code)
      fetchCode(load).then((come) => setCode(() => come), onError ?? ((error) => setFailure({ error })));
  }, [code, load, onError]);
  if (failure) throw failure.error;
  return code;
}
