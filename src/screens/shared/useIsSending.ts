import type { ValueHolder } from '@/core/ValueHolder';
import { useLastingValue } from './useLastingValue';

/** Whether a change of this thing is on its way, from whatever screen. */
export const useIsSending = (changed: string): ValueHolder<boolean | undefined> =>
  useLastingValue<boolean>(`sending ${changed}`);
