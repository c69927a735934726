import { useEffect, useState } from 'react';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import { appStateService } from '@/platform/appState';
import { links } from '@/platform/links';
import { settings } from '@/platform/settings';

const appLink = 'jorvo://';

/** Opens the TV app, or its page in the store while it isn't installed. */
export function useGetJorvoAppLinkOpener(): { jorvoAppLinkOpener: () => void; canOpen: boolean } {
  const openLink = useTrustedLinkOpener();
  const [canOpen, setCanOpen] = useState(false);
  useEffect(() => {
    const ask = () => {
      links.canOpen(appLink).then(setCanOpen, () => setCanOpen(false));
    };
    ask();
    // Apps come and go while this one is away.
    return appStateService.subscribe((state) => state === 'active' && ask());
  }, []);
  return { jorvoAppLinkOpener: () => openLink(canOpen ? appLink : settings.tvAppStore), canOpen };
}
