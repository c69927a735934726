import { DetailsText, LoadingDetailsText } from './DetailsText';
import { ListItemLayout, LoadingListItemLayout } from './ListItemLayout';
import type { ListTextLeftRightProps } from './ListTextLeftRight';

/** For totals. */
export const ListStrongTextLeftRight = ({ textLeft, textRight, ...options }: ListTextLeftRightProps) => (
  <ListItemLayout
    {...options}
    leftTextLayout={<DetailsText details={textLeft} />}
    rightLayout={<DetailsText details={textRight} alignment="right" />}
  />
);

export const LoadingListStrongTextLeftRight = (props: ListTextLeftRightProps) => (
  <LoadingListItemLayout
    {...props}
    leftTextLayout={<LoadingDetailsText />}
    rightLayout={<LoadingDetailsText />}
  />
);
