import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDebounce } from './useDebounce';

interface DebouncedToggle {
  /** The value the service holds. */
  initialValue: boolean;
  /** Sends the new value and refreshes the service's value afterwards. */
  onToggle: (value: boolean) => void;
  optimisticTimeout?: number;
}

/**
 * A switch that turns at once, sends its value when the tapping has stopped, and turns back when the service doesn't
 * confirm it in time. Taps that end where they began send nothing.
 */
export function useDebouncedToggle({ initialValue, onToggle, optimisticTimeout = 2000 }: DebouncedToggle) {
  const [value, setValue] = useState(initialValue);
  const changedByUser = useRef(false);
  const settledValue = useDebounce(value);

  const sendWhenTapped = useEffectEvent((next: boolean) => {
    if (changedByUser.current) onToggle(next);
  });

  useEffect(() => sendWhenTapped(settledValue), [settledValue]);

  useEffect(() => {
    const isTapping = value !== settledValue;
    if (isTapping || value === initialValue) return;
    const timer = setTimeout(() => {
      changedByUser.current = false;
      setValue(initialValue);
    }, optimisticTimeout);
    return () => clearTimeout(timer);
  }, [value, settledValue, initialValue, optimisticTimeout]);

  return {
    value,
    toggle: () => {
      changedByUser.current = true;
      setValue((current) => !current);
    },
    /** Shows a value without sending it. */
    setOptimisticValue: (next: boolean) => {
      changedByUser.current = false;
      setValue(next);
    },
  };
}
