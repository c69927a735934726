import { useState } from 'react';
import { getGetVoiceMenuLanguageQueryKey, setVoiceMenuLanguage, useGetVoiceMenuLanguage } from '@/api-client';
import type { MenuLanguage } from '@/api-client/services/voice-mail-configuration/types';
import { updateOptimistically } from '@/core/cache/updateOptimistically';
import { useSend } from '@/screens/shared/changing/useSend';

type Language = MenuLanguage['language'];

/** The language of the voice menu. A choice shows at once, and goes back when it can't be saved. */
export function useMenuLanguage(endUserId: string) {
  const query = useGetVoiceMenuLanguage(endUserId);
  const { isBusy, run } = useSend(`voicemail language of ${endUserId}`, ['voice-mail-configuration']);
  const [chosen, setChosen] = useState<Language>();
  return {
    query,
    language: (isBusy && chosen) || query.data?.language,
    isDisabled: isBusy || !query.data,
    choose: (language: Language) => {
      if (isBusy) return;
      setChosen(language);
      run({
        send: () => setVoiceMenuLanguage(endUserId, { language }),
        followUp: (queryClient) =>
          updateOptimistically(queryClient, getGetVoiceMenuLanguageQueryKey(endUserId), () => ({ language })),
      });
    },
  };
}
