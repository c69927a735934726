import { device } from './simulated-phone/device';
import type { Location } from './types';

export const location: Location = {
  async getCountryCode() {
    const { permissions, position } = device.get();
    if (permissions.location !== 'granted') throw new Error('The app may not read the position');
    return position.countryCode || undefined;
  },
};
