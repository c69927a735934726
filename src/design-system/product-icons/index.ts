export {
  type ProductIconSize,
  ProductPicture,
  type ProductPictureProps,
  productIconSizes,
} from './ProductPicture';
export type { ProductIconName } from './pictures';
