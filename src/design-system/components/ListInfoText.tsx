import { ListItemLayout, type ListItemOptions, LoadingListItemLayout } from './ListItemLayout';
import { LoadingTextStack, TextStack } from './TextStack';

export interface ListInfoTextProps extends ListItemOptions {
  info: string;
}

export const ListInfoText = ({ info, ...options }: ListInfoTextProps) => (
  <ListItemLayout {...options} leftTextLayout={<TextStack texts={[['info', info]]} />} />
);

export const LoadingListInfoText = (props: ListInfoTextProps) => (
  <LoadingListItemLayout {...props} leftTextLayout={<LoadingTextStack bars={[['info', 'S']]} />} />
);
