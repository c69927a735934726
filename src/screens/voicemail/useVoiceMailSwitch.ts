import type { UseQueryResult } from '@tanstack/react-query';
import type { AnswerKey } from '@/api-client/scheme/types';
import { updateOptimistically } from '@/core/cache/updateOptimistically';
import { useDebouncedToggle } from '@/core/useDebouncedToggle';
import { useSend } from '@/screens/shared/changing/useSend';

export interface VoiceMailSwitch {
  isOn: boolean;
  toggle: () => void;
  isDisabled: boolean;
}

type Answer<Field extends string> = { [Name in Field]?: boolean };

interface Setting<Field extends string> {
  field: Field;
  query: Pick<UseQueryResult<Answer<Field>>, 'data'>;
  queryKey: AnswerKey<Answer<Field>>;
  write: (change: { [Name in Field]: 'true' | 'false' }) => Promise<unknown>;
}

/**
 * One setting of the voicemail. The switch turns back when the change fails, when the customer closes the login that it
 * needs, or when the service still gives the old value after the optimistic update has ended.
 */
export function useVoiceMailSwitch<Field extends string>(
  endUserId: string,
  { field, query, queryKey, write }: Setting<Field>,
): VoiceMailSwitch {
  const { isBusy, run } = useSend(`voicemail setting ${field} of ${endUserId}`, ['voice-mail-configuration']);
  const { value, toggle } = useDebouncedToggle({
    initialValue: query.data?.[field] ?? false,
    isSending: isBusy,
    onToggle: (isOn) =>
      run({
        send: () => write({ [field]: isOn ? 'true' : 'false' } as { [Name in Field]: 'true' | 'false' }),
        followUp: (queryClient) =>
          updateOptimistically(queryClient, queryKey, () => ({ [field]: isOn }) as Answer<Field>),
      }),
  });
  return { isOn: value, toggle, isDisabled: isBusy || !query.data };
}
