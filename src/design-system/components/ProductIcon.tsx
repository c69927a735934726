import type { ProductIconName } from '../product-icons';
import { IllustratedLayout, type IllustratedRowProps } from './IllustratedLayout';
import { ProductImage } from './ProductImage';

export interface ProductIconProps extends IllustratedRowProps {
  productIcon?: ProductIconName;
  /** Replaces `productIcon`. */
  productIconUri?: string;
}

export const ProductIcon = (props: ProductIconProps) => {
  const { productIcon = 'TradlostBredbandIcon', productIconUri, ...row } = props;
  return (
    <IllustratedLayout {...row}>
      <ProductImage source={productIconUri} side={48} productIcon={productIcon} size="XS" />
    </IllustratedLayout>
  );
};
