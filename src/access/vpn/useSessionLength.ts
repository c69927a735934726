import { useEffect, useState } from 'react';
import { captureException } from '@/core/captureException';
import { formatMillisecondsToBiggestUnit } from '@/core/format/durations';
import { type VpnService, VpnState } from '@/core/locator/VpnService';
import { now } from '@/platform/clock';
import { useVpnState } from './vpnState';

const second = 1000;

function lengthSince(start: number): string {
  const { value, unit } = formatMillisecondsToBiggestUnit(now() - start, true);
  return `${value}${unit}`;
}

/** Calls `show` each second with the time that the tunnel has run. */
function followSession(service: VpnService, show: (length: string) => void): () => void {
  let timer: ReturnType<typeof setInterval> | undefined;
  let isOver = false;
  const begin = (start: number | null | undefined) => {
    if (!start || isOver) return;
    const tick = () => show(lengthSince(start));
    timer = setInterval(tick, second);
    tick();
  };
  service.getSessionStartTime().then(begin).catch(captureException);
  return () => {
    isOver = true;
    clearInterval(timer);
  };
}

/** Such as "5m"; empty when the tunnel doesn't run. An interruption leaves the last value standing. */
export function useSessionLength(service: VpnService): string {
  const state = useVpnState(service);
  const [length, setLength] = useState('');
  const hasEnded = state === VpnState.DISCONNECTED || state === VpnState.DISCONNECTING;
  if (hasEnded && length) setLength('');

  useEffect(() => {
    if (state === VpnState.CONNECTED) return followSession(service, setLength);
  }, [service, state]);
  return length;
}
