export {
  type ProductIconSize,
  ProductPicture,
  productIconSizes,
} from './ProductPicture';
export type { ProductIconName } from './pictures';
