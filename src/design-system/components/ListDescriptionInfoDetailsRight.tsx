import { DescriptionInfoText, LoadingDescriptionInfoText } from './DescriptionInfoText';
import { LoadingDetailsText } from './DetailsText';
import { ListItemLayout, type ListItemOptions, LoadingListItemLayout } from './ListItemLayout';
import { Text } from './Text';
import { lines } from './textLayout';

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
      rightLayout={
        <Text {...lines.details} alignment="right">
          {details}
        </Text>
      }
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
