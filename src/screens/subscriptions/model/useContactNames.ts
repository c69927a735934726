import { useEffect, useState } from 'react';
import { getContactNameFromPhone } from './getContactNameFromPhone';

/** The names that the phone's contacts have for these numbers, by number. */
export function useContactNames(numbers: string[], isAllowed: boolean): Record<string, string | undefined> {
  const [names, setNames] = useState<Record<string, string | undefined>>({});
  const wanted = numbers.join();

  useEffect(() => {
    if (!isAllowed || !wanted) return undefined;
    let isLatest = true;
    const lookUp = async (number: string) =>
      // A number that can't be looked up is shown as it is.
      [number, await getContactNameFromPhone(number).catch(() => undefined)] as const;
    void Promise.all(wanted.split(',').map(lookUp)).then((entries) => {
      if (isLatest) setNames(Object.fromEntries(entries));
    });
    return () => {
      isLatest = false;
    };
  }, [wanted, isAllowed]);

  return isAllowed ? names : {};
}
