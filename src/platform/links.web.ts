import { appScheme, mayOpen, schemeOf } from './addresses';
import { device } from './device';
import { emitter } from './emitter';
import { onPhoneEvent } from './phoneEvents';
import { recorder } from './recorder';
import { simulatedAppState } from './simulatedAppState';
import { openSystemDialog } from './systemDialog';
import { systemText } from './systemText';
import type { LinkService } from './types';

const incoming = emitter<string>();
const launchAddress = typeof window === 'undefined' ? null : window.location.href;

const isWebAddress = (url: string) => /^https?$/.test(schemeOf(url) ?? '');
const isAppLink = (url: string) => `${schemeOf(url)}://` === appScheme;

function receive(url: string) {
  if (!mayOpen(url)) return;
  simulatedAppState.setInBackground(false);
  incoming.emit(url);
}

onPhoneEvent((event) => {
  if (event.type === 'link') receive(event.url);
});

const canOpen = (url: string) => {
  const scheme = schemeOf(url);
  if (scheme === undefined || !mayOpen(url)) return false;
  return isAppLink(url) || isWebAddress(url) || device.get().installedApps.includes(scheme);
};

/** Another app takes the screen until the user comes back. */
function openOtherApp(url: string) {
  const back = () => simulatedAppState.setInBackground(false);
  simulatedAppState.setInBackground(true);
  openSystemDialog({
    title: schemeOf(url) ?? '',
    message: url,
    buttons: [{ text: systemText('backToApp'), onPress: back }],
    cancelable: true,
    onDismiss: back,
  });
}

export const links: LinkService = {
  async open(url) {
    if (!canOpen(url)) throw new Error('No app on this phone opens the address');
    recorder.record('links', 'open', url);
    // The system hands the app's own links back to it after the call, as on a phone.
    if (isAppLink(url)) setTimeout(() => receive(url));
    else if (isWebAddress(url)) window.open(url, '_blank', 'noopener');
    else openOtherApp(url);
  },
  canOpen: async (url) => canOpen(url),
  getInitial: async () => launchAddress,
  subscribe: incoming.subscribe,
};
