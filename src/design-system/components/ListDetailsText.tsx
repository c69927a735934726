import { DetailsText, LoadingDetailsText } from './DetailsText';
import { ListItemLayout, type ListItemOptions, LoadingListItemLayout } from './ListItemLayout';

export interface ListDetailsTextProps extends ListItemOptions {
  details: string;
}

export const ListDetailsText = ({ details, ...options }: ListDetailsTextProps) => (
  <ListItemLayout {...options} leftTextLayout={<DetailsText details={details} />} />
);

export const LoadingListDetailsText = (props: ListDetailsTextProps) => (
  <LoadingListItemLayout {...props} leftTextLayout={<LoadingDetailsText />} />
);
