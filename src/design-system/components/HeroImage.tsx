import type { ImageStyle } from 'react-native';
import { View } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import { Badge, type BadgeProps } from './Badge';
import { Image, type ImageProps, LoadingImage } from './Image';
import { addressOf, withAnyFormat } from './pictureSource';

export interface HeroImageProps extends Pick<ImageProps, 'source' | 'contentFit'> {
  /** Lies over the picture's top left. */
  badge?: BadgeProps;
}

function useImageStyle(): ImageStyle {
  const { M: radius } = useKvadra().theme.radii;
  const corners = { borderTopLeftRadius: radius, borderTopRightRadius: radius };
  return { height: 164, width: '100%', overflow: 'hidden', ...corners };
}

/** The picture at the top of a card. */
export function HeroImage({ source, contentFit = 'cover', badge }: HeroImageProps) {
  const { spacing } = useKvadra().theme;
  const imageStyle = useImageStyle();
  const address = typeof source === 'object' ? addressOf(source) : undefined;
  return (
    <>
      {badge && (
        <View style={{ position: 'absolute', top: 0, left: spacing.M, zIndex: 1 }}>
          <Badge {...badge} />
        </View>
      )}
      <Image
        source={address ? withAnyFormat(address) : source}
        contentFit={contentFit}
        imageStyle={imageStyle}
        placeholder={{ uiIcon: 'CameraIcon', size: 'M' }}
      />
    </>
  );
}

export const LoadingHeroImage = (_: Partial<HeroImageProps>) => (
  <LoadingImage contentFit="cover" imageStyle={useImageStyle()} />
);
