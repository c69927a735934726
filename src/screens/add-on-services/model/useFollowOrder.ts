import { millisecondsInSecond } from 'date-fns/constants';
import { useEffect, useEffectEvent, useState } from 'react';

/** Refetches at growing intervals until no order is under way. */
export function useFollowOrder(isUnderWay: boolean, refetch: () => Promise<unknown>): void {
  const [readCount, setReadCount] = useState(0);
  const read = useEffectEvent(async () => {
    await refetch();
    setReadCount((count) => count + 1);
  });
  useEffect(() => {
    if (!isUnderWay) return;
    const timer = setTimeout(() => void read(), millisecondsInSecond * 2 ** (readCount + 1));
    return () => clearTimeout(timer);
  }, [isUnderWay, readCount]);
}
