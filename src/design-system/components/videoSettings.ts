import type { StyleProp, ViewStyle } from 'react-native';
import type { PictureSource } from './pictureSource';

export interface VideoSettings {
  source: PictureSource;
  contentFit?: 'contain' | 'cover' | 'fill';
}

export interface PlatformVideoProps extends VideoSettings {
  /** Otherwise it stands at its first frame. */
  isPlaying: boolean;
  onAspectRatio: (aspectRatio: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** Tells the shape of a film, once it is known. */
export function reportShape(
  { onAspectRatio }: PlatformVideoProps,
  size?: { width: number; height: number } | null,
) {
  if (size?.width && size.height) onAspectRatio(size.width / size.height);
}
