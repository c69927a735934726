import { Image } from 'expo-image';
import type { PictureProps } from './pictureSource';

/** The bare picture, without a placeholder of its own. */
export const PlatformPicture = ({ source, blurhash, ...props }: PictureProps) => (
  <Image
    {...props}
    source={source}
    placeholder={blurhash ? { blurhash } : undefined}
    transition={{ duration: 250, timing: 'ease-in-out', effect: 'cross-dissolve' }}
    accessibilityRole="image"
  />
);
