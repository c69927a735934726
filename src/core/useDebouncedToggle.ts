import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDebounce } from './useDebounce';

interface DebouncedToggle {
  /** What the service holds now. A later change of it shows as well. */
  initialValue: boolean;
  /** Sends the new value and refreshes the service's value afterwards. */
  onToggle: (value: boolean) => void;
  /** Whether the value is being sent. The switch then waits for the end of the request instead of the timeout. */
  isSending?: boolean;
  /** Milliseconds until the switch turns back without a confirmation. */
  optimisticTimeout?: number;
}

/**
 * A switch that turns at once, sends its value when the tapping has stopped or the screen closes, and turns back when the
 * service doesn't confirm it in time. Taps that end where they began send nothing. Until a tap, it shows what the service
 * holds.
 */
export function useDebouncedToggle({
  initialValue,
  onToggle,
  isSending = false,
  optimisticTimeout = 2000,
}: DebouncedToggle) {
  /** Shown in place of the service's value until that confirms it or the time is up. */
  const [unconfirmed, setUnconfirmed] = useState<{ value: boolean; isTap: boolean }>();
  const value = unconfirmed?.value ?? initialValue;
  const settled = useDebounce(unconfirmed);
  /** The value that was sent last, until the service confirms it or the time is up. */
  const lastSent = useRef<boolean>(undefined);
  const endWaiting = () => {
    lastSent.current = undefined;
    setUnconfirmed(undefined);
  };

  const sendTap = useEffectEvent(() => {
    if (!unconfirmed?.isTap || unconfirmed.value === (lastSent.current ?? initialValue)) return;
    lastSent.current = unconfirmed.value;
    onToggle(unconfirmed.value);
  });
  useEffect(() => {
    if (settled) sendTap();
  }, [settled]);
  useEffect(() => () => sendTap(), []);

  const confirm = useEffectEvent((held: boolean) => {
    if (unconfirmed?.value === held) endWaiting();
  });
  useEffect(() => confirm(initialValue), [initialValue]);

  const giveUp = useEffectEvent(endWaiting);
  useEffect(() => {
    const isTapping = unconfirmed !== settled;
    if (isTapping || !unconfirmed || isSending) return;
    const timer = setTimeout(() => giveUp(), optimisticTimeout);
    return () => clearTimeout(timer);
  }, [settled, unconfirmed, isSending, optimisticTimeout]);
  useEffect(() => {
    if (!isSending) return undefined;
    const onRequestEnded = () => giveUp();
    return onRequestEnded;
  }, [isSending]);

  return {
    value,
    toggle: () => setUnconfirmed((shown) => ({ value: !(shown?.value ?? initialValue), isTap: true })),
    /** Shows a value without sending it. */
    setOptimisticValue: (next: boolean) => setUnconfirmed({ value: next, isTap: false }),
  };
}
