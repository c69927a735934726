import type { UseQueryResult } from '@tanstack/react-query';
import { useDebouncedToggle } from '@/core/useDebouncedToggle';
import { useSend } from '@/screens/shared/useSend';

export interface VoiceMailSwitch {
  isOn: boolean;
  toggle: () => void;
  isDisabled: boolean;
}

/** One setting of the voicemail. A change that fails turns the switch back, without a message. */
export function useVoiceMailSwitch(
  /** Names the setting and its number. */
  setting: string,
  query: Pick<UseQueryResult, 'data' | 'refetch'>,
  held: boolean | undefined,
  write: (value: 'true' | 'false') => Promise<unknown>,
): VoiceMailSwitch {
  const { isBusy, run } = useSend(setting, []);
  const { value, toggle } = useDebouncedToggle({
    initialValue: held ?? false,
    isSending: isBusy,
    onToggle: (next) =>
      run({
        send: () => write(next ? 'true' : 'false'),
        onSuccess: () => query.refetch(),
        onFailure: () => undefined,
      }),
  });
  return { isOn: value, toggle, isDisabled: isBusy || !query.data };
}
