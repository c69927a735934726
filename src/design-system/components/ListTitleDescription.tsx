import { ListItemLayout, type ListItemOptions, LoadingListItemLayout } from './ListItemLayout';
import { LoadingTitleDescriptionText, TitleDescriptionText } from './TitleDescriptionText';

export interface ListTitleDescriptionProps extends ListItemOptions {
  title: string;
  description: string;
}

export const ListTitleDescription = ({ title, description, ...options }: ListTitleDescriptionProps) => (
  <ListItemLayout
    {...options}
    leftTextLayout={<TitleDescriptionText title={title} description={description} />}
  />
);

export const LoadingListTitleDescription = (props: ListTitleDescriptionProps) => (
  <LoadingListItemLayout {...props} leftTextLayout={<LoadingTitleDescriptionText />} />
);
