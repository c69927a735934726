import type { Location, Position } from './types';

async function getPosition(): Promise<Position> {
  const { getLastKnownPositionAsync, getCurrentPositionAsync } = await import('expo-location');
  const { coords } = (await getLastKnownPositionAsync()) ?? (await getCurrentPositionAsync());
  return { latitude: coords.latitude, longitude: coords.longitude };
}

export const location: Location = {
  getPosition,
  async getCountryCode() {
    const { reverseGeocodeAsync } = await import('expo-location');
    const [place] = await reverseGeocodeAsync(await getPosition());
    if (!place) throw new Error('The place of the position is unknown');
    return place.isoCountryCode ?? undefined;
  },
};
