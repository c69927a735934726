import { appScheme, mayOpen, schemeOf } from './addresses';
import { emitter } from './emitter';
import { randomUuid } from './hash';
import { localTexts } from './localTexts';
import { openTab } from './openTab';
import { otherApps } from './otherApps';
import { recorder } from './recorder';
import { device } from './simulated-phone/device';
import { onPhoneEvent } from './simulated-phone/phoneEvents';
import { simulatedAppState } from './simulated-phone/simulatedAppState';
import { openSystemDialog } from './simulated-phone/systemDialog';
import { systemText } from './simulated-phone/systemText';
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

// Every tab hears a link from outside, and the one that the user was in last follows it: a payment page leads back to the
// tab that it was opened from.
const texts = localTexts('links:');
const thisTab = randomUuid();
const takeLinks = () => texts.set('tab', thisTab);
const isLastUsed = () => (texts.get('tab') ?? thisTab) === thisTab;

if (typeof window !== 'undefined') {
  takeLinks();
  window.addEventListener('focus', takeLinks);
  window.addEventListener('pointerdown', takeLinks, true);
  window.addEventListener('pagehide', () => isLastUsed() && texts.remove('tab'));
}

onPhoneEvent((event) => {
  if (event.type === 'link' && isLastUsed()) receive(event.url);
});

/** The other app that an address needs: the one of its scheme, or the one that a web page stands in for. */
const appFor = (url: string) => (isWebAddress(url) ? new URL(url).searchParams.get('app') : schemeOf(url));

const canOpen = (url: string) => {
  if (schemeOf(url) === undefined || !mayOpen(url)) return false;
  const app = appFor(url);
  if (isAppLink(url) || !app) return true;
  return otherApps.includes(app) && device.get().installedApps.includes(app);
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
    else if (isWebAddress(url)) openTab(url);
    else openOtherApp(url);
  },
  canOpen: async (url) => canOpen(url),
  getInitial: async () => launchAddress,
  subscribe: incoming.subscribe,
};
