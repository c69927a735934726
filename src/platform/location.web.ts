import { device } from './device';
import type { Location } from './types';

function readPosition() {
  const { permissions, position } = device.get();
  if (permissions.location !== 'granted') throw new Error('The app may not read the position');
  return position;
}

export const location: Location = {
  async getPosition() {
    const { latitude, longitude } = readPosition();
    return { latitude, longitude };
  },
  getCountryCode: async () => readPosition().countryCode || undefined,
};
