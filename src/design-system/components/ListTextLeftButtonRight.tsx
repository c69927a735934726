import { Button, type ButtonProps, LoadingButton } from './Button';
import { DescriptionText, LoadingDescriptionText } from './DescriptionText';
import { ListItemLayout, type ListItemOptions, LoadingListItemLayout } from './ListItemLayout';

export interface ListTextLeftButtonRightProps extends Omit<ListItemOptions, 'centerIcon'> {
  description: string;
  buttonProps: Omit<ButtonProps, 'type' | 'size' | 'iconPlacement'>;
}

export const ListTextLeftButtonRight = (props: ListTextLeftButtonRightProps) => {
  const { description, buttonProps, ...options } = props;
  return (
    <ListItemLayout
      {...options}
      centerIcon
      leftTextLayout={<DescriptionText description={description} />}
      rightLayout={
        <Button
          accessibilityLabel={buttonProps.label && `${buttonProps.label}, ${description}`}
          {...buttonProps}
          type="tertiary"
          size="XS"
          iconPlacement="right"
        />
      }
    />
  );
};

export const LoadingListTextLeftButtonRight = (props: ListTextLeftButtonRightProps) => (
  <LoadingListItemLayout
    {...props}
    centerIcon
    leftTextLayout={<LoadingDescriptionText />}
    rightLayout={<LoadingButton {...props.buttonProps} size="XS" />}
  />
);
