import {
  LoadingProductIconRightLayout,
  ProductIconRightLayout,
  type ProductOnRight,
} from './ProductIconRightLayout';
import { LoadingTitleDescriptionInfoText, TitleDescriptionInfoText } from './TitleDescriptionInfoText';
import { LoadingTitleDescriptionText, TitleDescriptionText } from './TitleDescriptionText';

export interface ProductIconRightTitleDescriptionProps extends ProductOnRight {
  title: string;
  description: string;
  info?: string;
}

export const ProductIconRightTitleDescription = (props: ProductIconRightTitleDescriptionProps) => {
  const { title, description, info, ...product } = props;
  return (
    <ProductIconRightLayout {...product}>
      {info ? (
        <TitleDescriptionInfoText title={title} description={description} info={info} />
      ) : (
        <TitleDescriptionText title={title} description={description} />
      )}
    </ProductIconRightLayout>
  );
};

export const LoadingProductIconRightTitleDescription = (props: ProductIconRightTitleDescriptionProps) => (
  <LoadingProductIconRightLayout>
    {props.info ? <LoadingTitleDescriptionInfoText {...props} /> : <LoadingTitleDescriptionText {...props} />}
  </LoadingProductIconRightLayout>
);
