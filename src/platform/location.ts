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
    const places = await reverseGeocodeAsync(await getPosition());
    return places.find(({ isoCountryCode }) => isoCountryCode)?.isoCountryCode ?? undefined;
  },
};
