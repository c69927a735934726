import {
  DescriptionInfoHorizontalText,
  LoadingDescriptionInfoHorizontalText,
} from './DescriptionInfoHorizontalText';
import { ListItemLayout, type ListItemOptions, LoadingListItemLayout } from './ListItemLayout';

export interface ListDescriptionInfoProps extends ListItemOptions {
  description: string;
  info: string;
}

export const ListDescriptionInfo = ({ description, info, ...options }: ListDescriptionInfoProps) => (
  <ListItemLayout
    {...options}
    leftTextLayout={<DescriptionInfoHorizontalText description={description} info={info} />}
  />
);

export const LoadingListDescriptionInfo = (props: ListDescriptionInfoProps) => (
  <LoadingListItemLayout {...props} leftTextLayout={<LoadingDescriptionInfoHorizontalText />} />
);
