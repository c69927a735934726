import { useEffect } from 'react';
import { customerOf } from '@/access/jwt';
import { parseJson } from '@/core/decoders';
import { usePreferencesService } from '@/core/locator/ServiceLocatorContext';
import { parsePreference } from '@/core/preferences/schema';
import { releasePage } from '@/platform/holdPage';
import { onChangeInOtherTab } from '@/platform/otherTabs';
import { leavePages } from '@/platform/pageAddress';
import { updates } from '@/platform/updates';

/**
 * The tabs of a browser share one login. Tokens that another tab has renewed are taken over, as the old ones are
 * refused soon; once another customer or nobody is logged in there, nothing that this tab holds may stay.
 */
export function useLoginOfOtherTabs(): void {
  const preferences = usePreferencesService();
  useEffect(
    () =>
      onChangeInOtherTab('auth', (text) => {
        const [own, other] = [preferences.get('auth'), parsePreference('auth', parseJson(text))];
        if (own && other && customerOf(own) === customerOf(other)) {
          preferences.follow('auth', text);
        } else if (own || other) {
          leavePages();
          releasePage();
          void updates.reload();
        }
      }),
    [preferences],
  );
}
