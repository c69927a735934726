import type { FlexStyle } from 'react-native';
import { View } from '../elements/View';
import { type ProductIconName, type ProductIconSize, productIconSizes } from '../product-icons';
import { ProductImage } from './ProductImage';
import type { PictureSource } from './pictureSource';
import { SkeletonLoading } from './SkeletonLoading';

export interface StandaloneProductIconProps {
  icon?: ProductIconName;
  size?: ProductIconSize;
  /** Where it stands across its parent. */
  align?: FlexStyle['alignSelf'];
  /** A picture in place of the icon. */
  iconSource?: PictureSource;
}

const known = (size?: ProductIconSize) => (size && Object.hasOwn(productIconSizes, size) ? size : 'M');

export const getProductIconSize = (size?: ProductIconSize) => productIconSizes[known(size)];

export const StandaloneProductIcon = (props: StandaloneProductIconProps) => {
  const { icon, size, align = 'auto', iconSource } = props;
  return (
    <View style={{ alignSelf: align }}>
      <ProductImage
        source={iconSource}
        side={getProductIconSize(size)}
        productIcon={icon}
        size={known(size)}
      />
    </View>
  );
};

interface LoadingStandaloneProductIconProps extends Pick<StandaloneProductIconProps, 'size' | 'align'> {
  disableAnimation?: boolean;
}

export function LoadingStandaloneProductIcon(props: LoadingStandaloneProductIconProps) {
  const { size, align = 'auto', disableAnimation } = props;
  const side = getProductIconSize(size);
  return (
    <View style={{ alignSelf: align }}>
      <SkeletonLoading
        type="rectangle"
        width={side}
        height={side}
        style={{ alignSelf: align }}
        disableAnimation={disableAnimation}
      />
    </View>
  );
}
