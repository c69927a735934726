import {
  LoadingProductIconRightLayout,
  ProductIconRightLayout,
  type ProductOnRight,
} from './ProductIconRightLayout';
import {
  LoadingTitleLargeTaglineOverlineText,
  TitleLargeTaglineOverlineText,
} from './TitleLargeTaglineOverlineText';
import { LoadingTitleLargeTaglineText, TitleLargeTaglineText } from './TitleLargeTaglineText';

export interface ProductIconRightTitleTaglineProps extends ProductOnRight {
  title: string;
  tagline: string;
  overline?: string;
}

export const ProductIconRightTitleTagline = (props: ProductIconRightTitleTaglineProps) => {
  const { title, tagline, overline, ...product } = props;
  return (
    <ProductIconRightLayout {...product}>
      {overline ? (
        <TitleLargeTaglineOverlineText overline={overline} title={title} tagline={tagline} />
      ) : (
        <TitleLargeTaglineText title={title} tagline={tagline} />
      )}
    </ProductIconRightLayout>
  );
};

export const LoadingProductIconRightTitleTagline = (props: ProductIconRightTitleTaglineProps) => (
  <LoadingProductIconRightLayout>
    {props.overline ? (
      <LoadingTitleLargeTaglineOverlineText {...props} />
    ) : (
      <LoadingTitleLargeTaglineText {...props} />
    )}
  </LoadingProductIconRightLayout>
);
