import { PixelRatio } from 'react-native';
import * as z from 'zod/mini';
import { decode } from '@/core/decoders';
import { remoteJson } from '@/core/remote-config/remoteConfig';

type Density = '1X' | '2X' | '3X';

const byDensity = z.record(z.string(), z.string());
const flagImages = z.object({ flags: byDensity });
const illustrations = z.object({ continentIllustrations: z.record(z.string(), byDensity) });

export function getPixelDensityIdentifier(): Density {
  const ratio = PixelRatio.get();
  if (ratio > 2.5) return '3X';
  return ratio > 1.5 ? '2X' : '1X';
}

/** Address of a country's flag, or the empty text. */
export function getCountryFlag(countryCode: string): string {
  const template = decode(flagImages, remoteJson('geoGraphics'))?.flags[getPixelDensityIdentifier()];
  return template?.replace('[country_code]', () => countryCode) ?? '';
}

/** Address of a picture of "europe", "africa", … or, for anywhere, "satellite"; else the empty text. */
export function getContinentIllustration(name: string): string {
  const images = decode(illustrations, remoteJson('geoGraphics'))?.continentIllustrations[name];
  return images?.[getPixelDensityIdentifier()] ?? '';
}
