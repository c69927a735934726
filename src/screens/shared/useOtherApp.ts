import { useEffect, useState } from 'react';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import { appStateService } from '@/platform/appState';
import { links } from '@/platform/links';

/** Another of the operator's apps: `open` leads into it, or to its page in the store while it isn't installed. */
export function useOtherApp(appLink: string, storePage: string): { isInstalled: boolean; open: () => void } {
  const openLink = useTrustedLinkOpener();
  const [isInstalled, setIsInstalled] = useState(false);
  useEffect(() => {
    const ask = () => {
      links.canOpen(appLink).then(setIsInstalled, () => setIsInstalled(false));
    };
    ask();
    // The app may have been installed or removed while this one was in the background.
    return appStateService.subscribe((state) => state === 'active' && ask());
  }, [appLink]);
  return { isInstalled, open: () => openLink(isInstalled ? appLink : storePage) };
}
