import { type ProductIconName, type ProductIconSize, ProductPicture } from '../product-icons';
import { Image, type ImageProps } from './Image';
import { type PictureSource, withAnyFormat } from './pictureSource';

interface ProductImageProps {
  /** Replaces `productIcon`. */
  source?: PictureSource;
  /** Side of the picture from `source`. */
  side: number;
  productIcon?: ProductIconName;
  /** Size of `productIcon`. */
  size: ProductIconSize;
  placeholder?: ImageProps['placeholder'];
}

const camera = { uiIcon: 'CameraIcon', size: 'M' } as const;

/** What shows a product: its picture from the shop, or the one drawn for the app. */
export function ProductImage(props: ProductImageProps) {
  const { source, side, productIcon = 'FallbackVeltrumSpecificIcon', size, placeholder = camera } = props;
  return source ? (
    <Image
      source={withAnyFormat(source)}
      contentFit="contain"
      imageStyle={{ width: side, height: side }}
      placeholder={placeholder}
    />
  ) : (
    <ProductPicture name={productIcon} size={size} />
  );
}
