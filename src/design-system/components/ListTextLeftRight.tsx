import { DescriptionText, LoadingDescriptionText } from './DescriptionText';
import { ListItemLayout, type ListItemOptions, LoadingListItemLayout } from './ListItemLayout';

export interface ListTextLeftRightProps extends ListItemOptions {
  textLeft: string;
  textRight: string;
}

export const ListTextLeftRight = ({ textLeft, textRight, ...options }: ListTextLeftRightProps) => (
  <ListItemLayout
    {...options}
    leftTextLayout={<DescriptionText description={textLeft} />}
    rightLayout={<DescriptionText description={textRight} alignment="right" />}
  />
);

export const LoadingListTextLeftRight = (props: ListTextLeftRightProps) => (
  <LoadingListItemLayout
    {...props}
    leftTextLayout={<LoadingDescriptionText />}
    rightLayout={<LoadingDescriptionText />}
  />
);
