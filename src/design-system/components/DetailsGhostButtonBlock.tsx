import {
  type DetailsButtonBlockProps,
  DetailsFilledButtonBlock,
  LoadingDetailsFilledButtonBlock,
} from './DetailsFilledButtonBlock';

export const DetailsGhostButtonBlock = (props: DetailsButtonBlockProps) => (
  <DetailsFilledButtonBlock {...props} buttonType="tertiary" />
);

export const LoadingDetailsGhostButtonBlock = (props: DetailsButtonBlockProps) => (
  <LoadingDetailsFilledButtonBlock {...props} />
);
