import { DetailsInfoHorizontalText, LoadingDetailsInfoHorizontalText } from './DetailsInfoHorizontalText';
import { ListItemLayout, type ListItemOptions, LoadingListItemLayout } from './ListItemLayout';

export interface ListDetailsInfoProps extends ListItemOptions {
  details: string;
  info: string;
}

export const ListDetailsInfo = ({ details, info, ...options }: ListDetailsInfoProps) => (
  <ListItemLayout {...options} leftTextLayout={<DetailsInfoHorizontalText details={details} info={info} />} />
);

export const LoadingListDetailsInfo = (props: ListDetailsInfoProps) => (
  <LoadingListItemLayout {...props} leftTextLayout={<LoadingDetailsInfoHorizontalText />} />
);
