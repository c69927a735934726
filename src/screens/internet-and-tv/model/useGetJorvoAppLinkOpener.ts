import { settings } from '@/platform/settings';
import { useOtherApp } from '@/screens/shared/useOtherApp';

/** Opens the TV app, or its page in the store while it isn't installed. */
export function useGetJorvoAppLinkOpener(): { jorvoAppLinkOpener: () => void; canOpen: boolean } {
  const { isInstalled, open } = useOtherApp('jorvo://', settings.tvAppStore);
  return { jorvoAppLinkOpener: open, canOpen: isInstalled };
}
