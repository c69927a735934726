import type { DeliveredMessage } from '@/platform/types';

function sample(title: string, body: string, url: string): DeliveredMessage {
  const options = { title, body, url, android: { channelId: 'remote_notifications' } };
  return {
    notification: { title, body },
    data: { item: title, url, quite: 'false', notifee_options: JSON.stringify(options) },
  };
}

export const pushSamples: Record<string, DeliveredMessage> = {
  'Invoice is ready': sample('Ny faktura', 'Fakturaen din er klar.', 'dozezizuvar://faktura'),
  'Little data left': sample(
    'Lite data igjen',
    'Du har brukt 80 % av dataene dine.',
    'dozezizuvar://overview',
  ),
  'Security warning': sample('Sikkerhetsvarsel', 'Vi stoppet et farlig nettsted.', 'dozezizuvar://security'),
  'Web link, opened at once': {
    notification: { title: 'Driftsmelding', body: 'Les mer på nettsiden.' },
    data: { item: 'web', url: 'https://www.veltrum.example/drift', openLinkImmediately: 'true' },
  },
  'Quiet, inbox only': {
    data: { item: 'quiet', notifee_options: '{"title":"Til innboksen","body":"Uten lyd."}' },
  },
};
