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
export const addressOf = (source: PictureSource) =>
  typeof source === 'object' ? (source.uri ?? '') : typeof source === 'string' ? source : undefined;

/** Services answer some pictures only to requests that take any format. */
export const withAnyFormat = (source: PictureSource): PictureSource =>
  typeof source === 'string' ? { uri: source, headers: { accept: '*/*' } } : source;
