import type { Location } from './types';

/** In milliseconds. An older position may be from another country. */
const maxAge = 3_600_000;

async function getPosition() {
  const { getLastKnownPositionAsync, getCurrentPositionAsync } = await import('expo-location');
  const { coords } = (await getLastKnownPositionAsync({ maxAge })) ?? (await getCurrentPositionAsync());
  return { latitude: coords.latitude, longitude: coords.longitude };
}

export const location: Location = {
  async getCountryCode() {
    const { reverseGeocodeAsync } = await import('expo-location');
    const [place] = await reverseGeocodeAsync(await getPosition());
    if (!place) throw new Error('The place of the position is unknown');
    return place.isoCountryCode ?? undefined;
  },
};
