import { DescriptionText, LoadingDescriptionText } from './DescriptionText';
import { ListItemLayout, type ListItemOptions, LoadingListItemLayout } from './ListItemLayout';
import type { TextWeight } from './Text';

export interface ListDescriptionProps extends ListItemOptions {
  description: string;
  textWeight?: TextWeight;
}

export const ListDescription = ({ description, textWeight, ...options }: ListDescriptionProps) => (
  <ListItemLayout
    {...options}
    leftTextLayout={<DescriptionText description={description} weight={textWeight} />}
  />
);

export const LoadingListDescription = (props: ListDescriptionProps) => (
  <LoadingListItemLayout {...props} leftTextLayout={<LoadingDescriptionText />} />
);
