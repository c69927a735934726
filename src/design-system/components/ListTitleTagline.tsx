import { ListItemLayout, type ListItemOptions, LoadingListItemLayout } from './ListItemLayout';
import { LoadingTitleTaglineText, TitleTaglineText } from './TitleTaglineText';

export interface ListTitleTaglineProps extends ListItemOptions {
  title: string;
  tagline: string;
}

export const ListTitleTagline = ({ title, tagline, ...options }: ListTitleTaglineProps) => (
  <ListItemLayout {...options} leftTextLayout={<TitleTaglineText title={title} tagline={tagline} />} />
);

export const LoadingListTitleTagline = (props: ListTitleTaglineProps) => (
  <LoadingListItemLayout {...props} leftTextLayout={<LoadingTitleTaglineText />} />
);
