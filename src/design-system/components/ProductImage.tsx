import { type ProductIconName, type ProductIconSize, ProductPicture } from '../product-icons';
import { Image, type ImageProps } from './Image';
import { type PictureSource, withAnyFormat } from './pictureSource';

interface ProductImageProps {
  /** A picture from an address goes before the drawn one. */
  source?: PictureSource;
  /** Side of that picture. */
  side: number;
  productIcon?: ProductIconName;
  /** Size of the drawn one. */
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
