import { DetailsText, LoadingDetailsText } from './DetailsText';
import { ListItemLayout, LoadingListItemLayout } from './ListItemLayout';
import type { ListTextLeftRightProps } from './ListTextLeftRight';
import { Text } from './Text';
import { lines } from './textLayout';

/** For totals. */
export const ListStrongTextLeftRight = ({ textLeft, textRight, ...options }: ListTextLeftRightProps) => (
  <ListItemLayout
    {...options}
    leftTextLayout={<DetailsText details={textLeft} />}
    rightLayout={
      <Text {...lines.details} alignment="right">
        {textRight}
      </Text>
    }
  />
);

export const LoadingListStrongTextLeftRight = (props: ListTextLeftRightProps) => (
  <LoadingListItemLayout
    {...props}
    leftTextLayout={<LoadingDetailsText />}
    rightLayout={<LoadingDetailsText />}
  />
);
