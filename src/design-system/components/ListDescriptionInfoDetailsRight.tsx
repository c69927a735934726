import { DescriptionInfoText, LoadingDescriptionInfoText } from './DescriptionInfoText';
import { DetailsText, LoadingDetailsText } from './DetailsText';
import { ListItemLayout, type ListItemOptions, LoadingListItemLayout } from './ListItemLayout';

export interface ListDescriptionInfoDetailsRightProps extends ListItemOptions {
  description: string;
  /** One small line each. */
  info: string | string[];
  details: string;
}

export function ListDescriptionInfoDetailsRight(props: ListDescriptionInfoDetailsRightProps) {
  const { description, info, details, ...options } = props;
  return (
    <ListItemLayout
      {...options}
      leftTextLayout={<DescriptionInfoText description={description} info={info} />}
      rightLayout={<DetailsText details={details} alignment="right" />}
    />
  );
}

export const LoadingListDescriptionInfoDetailsRight = (props: ListDescriptionInfoDetailsRightProps) => (
  <LoadingListItemLayout
    {...props}
    leftTextLayout={<LoadingDescriptionInfoText info={props.info} />}
    rightLayout={<LoadingDetailsText />}
  />
);
