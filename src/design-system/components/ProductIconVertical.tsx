import type { ProductIconName } from '../product-icons';
import { type IllustratedColumnProps, IllustratedLayoutVertical } from './IllustratedLayoutVertical';
import { ProductImage } from './ProductImage';

export interface ProductIconVerticalProps extends IllustratedColumnProps {
  productIcon?: ProductIconName;
  /** Replaces `productIcon`. */
  productIconUri?: string;
}

export const ProductIconVertical = (props: ProductIconVerticalProps) => {
  const { productIcon, productIconUri, ...column } = props;
  return (
    <IllustratedLayoutVertical {...column}>
      <ProductImage source={productIconUri} side={64} productIcon={productIcon} size="S" />
    </IllustratedLayoutVertical>
  );
};
