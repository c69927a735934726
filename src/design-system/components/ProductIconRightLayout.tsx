import { type Elements, View } from '../elements/View';
import type { ProductIconName } from '../product-icons';
import { useKvadra } from '../theme/KvadraProvider';
import { useFontScale } from '../theme/system';
import { ProductImage } from './ProductImage';
import type { PictureSource } from './pictureSource';
import { SkeletonLoading } from './SkeletonLoading';

export interface ProductOnRight {
  productIcon?: ProductIconName;
  /** Replaces `productIcon`. */
  productIconUri?: PictureSource;
}

function Row({ children, illustration }: { children: Elements; illustration: Elements }) {
  const { spacing } = useKvadra().theme;
  // Beside the illustration, large text would have room for only one word a line.
  if (useFontScale() >= 1.4)
    return (
      <View style={{ gap: spacing.S }}>
        <View style={{ alignSelf: 'flex-start' }}>{illustration}</View>
        <View>{children}</View>
      </View>
    );
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }}>
      <View style={{ flexShrink: 1 }}>{children}</View>
      <View style={{ marginLeft: spacing.S }}>{illustration}</View>
    </View>
  );
}

interface ProductIconRightLayoutProps extends ProductOnRight {
  children: Elements;
}

/** A text with the product on its right, as promotion cards have it. */
export const ProductIconRightLayout = (props: ProductIconRightLayoutProps) => (
  <Row
    illustration={
      <ProductImage source={props.productIconUri} side={48} productIcon={props.productIcon} size="S" />
    }
  >
    {props.children}
  </Row>
);

export const LoadingProductIconRightLayout = ({ children }: { children: Elements }) => (
  <Row illustration={<SkeletonLoading type="circle" size="S" />}>{children}</Row>
);
