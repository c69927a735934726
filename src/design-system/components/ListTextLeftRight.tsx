import { DescriptionText, LoadingDescriptionText } from './DescriptionText';
import { ListItemLayout, type ListItemOptions, LoadingListItemLayout } from './ListItemLayout';
import { Text } from './Text';
import { lines } from './textLayout';

export interface ListTextLeftRightProps extends ListItemOptions {
  textLeft: string;
  textRight: string;
}

export const ListTextLeftRight = ({ textLeft, textRight, ...options }: ListTextLeftRightProps) => (
  <ListItemLayout
    {...options}
    leftTextLayout={<DescriptionText description={textLeft} />}
    rightLayout={
      <Text {...lines.description} alignment="right">
        {textRight}
      </Text>
    }
  />
);

export const LoadingListTextLeftRight = (props: ListTextLeftRightProps) => (
  <LoadingListItemLayout
    {...props}
    leftTextLayout={<LoadingDescriptionText />}
    rightLayout={<LoadingDescriptionText />}
  />
);
