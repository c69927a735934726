import { Linking } from 'react-native';
import { mayOpen } from './addresses';
import type { LinkService } from './types';

export const links: LinkService = {
  async open(url) {
    if (!mayOpen(url)) throw new Error('Addresses of this kind are never opened');
    await Linking.openURL(url);
  },
  canOpen: async (url) => mayOpen(url) && Linking.canOpenURL(url),
  getInitial: () => Linking.getInitialURL(),
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
