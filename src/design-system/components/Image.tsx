import { useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { View } from '../elements/View';
import { UIIcon, type UIIconName, type UIIconSize } from '../icons';
import { useKvadra } from '../theme/KvadraProvider';
import { PlatformPicture } from './PlatformPicture';
import { addressOf, type ContentFit, type PictureSource } from './pictureSource';
import { SkeletonLoading } from './SkeletonLoading';

export interface ImagePlaceholderProps {
  uiIcon: UIIconName;
  size?: UIIconSize;
  /** The picture's style, of which the box takes size and top corners. */
  imageStyle?: StyleProp<ImageStyle>;
  /** Takes the place of the box's whole style. */
  customStyle?: StyleProp<ViewStyle>;
}

export function ImagePlaceholder({ uiIcon, size, imageStyle, customStyle }: ImagePlaceholderProps) {
  const { colors } = useKvadra().theme;
  const { height, width, overflow, borderTopLeftRadius, borderTopRightRadius } =
    StyleSheet.flatten(imageStyle) ?? {};
  const box = {
    height,
    width,
    overflow,
    borderTopLeftRadius,
    borderTopRightRadius,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors['bg-accent-primary'],
  } as const;
  return (
    <View style={customStyle ?? box}>
      <UIIcon name={uiIcon} size={size} />
    </View>
  );
}

export interface ImageProps {
  source: PictureSource;
  contentFit?: ContentFit;
  imageStyle?: StyleProp<ImageStyle>;
  /** A tiny preview, shown while the picture loads. */
  blurhash?: string;
  blurRadius?: number;
  /** What shows without an address and after a failure. */
  placeholder?: { uiIcon?: UIIconName; size?: UIIconSize; style?: StyleProp<ViewStyle> };
}

export function Image({ source, imageStyle, placeholder, ...picture }: ImageProps) {
  const address = addressOf(source);
  const [failed, setFailed] = useState<{ address?: string }>();
  const isNew = failed && failed.address !== address;
  if (isNew) setFailed(undefined);
  if (address === '' || (failed && !isNew)) {
    const { uiIcon = 'CameraIcon', size = 'S', style } = placeholder ?? {};
    return <ImagePlaceholder uiIcon={uiIcon} size={size} imageStyle={imageStyle} customStyle={style} />;
  }
  return (
    <PlatformPicture {...picture} source={source} style={imageStyle} onError={() => setFailed({ address })} />
  );
}

const filling: (ContentFit | undefined)[] = ['cover', 'contain', 'fill'];

export function LoadingImage({ contentFit, imageStyle }: Pick<ImageProps, 'contentFit' | 'imageStyle'>) {
  const { height } = StyleSheet.flatten(imageStyle) ?? {};
  return (
    <SkeletonLoading
      type="rectangle"
      height={typeof height === 'number' ? height : undefined}
      style={[{ margin: 0 }, filling.includes(contentFit) && { flexGrow: 1 }, imageStyle as ViewStyle]}
    />
  );
}
