import { Image } from 'expo-image';
import { addressOf, type PictureProps } from './pictureSource';

/** The bare picture, without a placeholder of its own. */
export const PlatformPicture = ({ source, blurhash, ...props }: PictureProps) => (
  <Image
    {...props}
    source={source}
    placeholder={blurhash ? { blurhash } : undefined}
    // A picture in the address itself is an eSIM's code, with which anybody who finds the file could take the eSIM.
    cachePolicy={addressOf(source)?.startsWith('data:') ? 'none' : 'disk'}
    transition={{ duration: 250, timing: 'ease-in-out', effect: 'cross-dissolve' }}
    accessibilityRole="image"
  />
);
