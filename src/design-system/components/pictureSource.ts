import type { ImageContentFit } from 'expo-image';
import type { ImageStyle, StyleProp } from 'react-native';

/** An address, an address with request headers, or a picture that comes with the app. */
export type PictureSource = string | number | { uri?: string; headers?: Record<string, string> };

export type ContentFit = ImageContentFit;

export interface PictureProps {
  source: PictureSource;
  contentFit?: ContentFit;
  style?: StyleProp<ImageStyle>;
  /** A tiny preview, shown while the picture loads. */
  blurhash?: string;
  blurRadius?: number;
  onError: () => void;
}

/** The address of a picture from outside; nothing for one that comes with the app. */
export function addressOf(source: PictureSource | null | undefined) {
  if (typeof source === 'number') return undefined;
  // Services also send `null` for a picture they don't have.
  return typeof source === 'string' ? source : (source?.uri ?? '');
}

/** Services answer some pictures only to requests that take any format. */
export const withAnyFormat = (source: PictureSource): PictureSource =>
  typeof source === 'string' ? { uri: source, headers: { accept: '*/*' } } : source;
