import { View } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import { Button, type ButtonProps, LoadingButton, type NamedButtonProps } from './Button';
import { useNameInCard } from './CardTitle';
import type { Alignment } from './Text';
import { alignContent } from './textLayout';

export interface ButtonBlockProps {
  variant?: Alignment;
  primaryTitle?: string;
  primaryOnPress?: () => void;
  primaryOnLongPress?: () => void;
  primaryDisabled?: boolean;
  primaryInteractiveIcon?: ButtonProps['icon'];
  secondaryTitle?: string;
  secondaryOnPress?: () => void;
  secondaryOnLongPress?: () => void;
  secondaryDisabled?: boolean;
  secondaryInteractiveIcon?: ButtonProps['icon'];
}

/** The looks of the primary and the secondary button. */
type Types = readonly [primary: ButtonProps['type'], secondary: ButtonProps['type']];

function buttonsOf(
  props: ButtonBlockProps,
  [primary, secondary]: Types,
): (NamedButtonProps & { key: string })[] {
  const slots = [
    {
      key: 'primary',
      type: primary,
      label: props.primaryTitle,
      onPress: props.primaryOnPress,
      onLongPress: props.primaryOnLongPress,
      disabled: props.primaryDisabled,
      icon: props.primaryInteractiveIcon,
    },
    {
      key: 'secondary',
      type: secondary,
      label: props.secondaryTitle,
      onPress: props.secondaryOnPress,
      onLongPress: props.secondaryOnLongPress,
      disabled: props.secondaryDisabled,
      icon: props.secondaryInteractiveIcon,
    },
  ];
  return slots.filter(({ label, onPress }) => label && onPress);
}

const ButtonInCard = (button: NamedButtonProps) => (
  <Button {...button} accessibilityLabel={useNameInCard(button.label)} />
);

/** Up to two small buttons in a row; one without title or action is left out. */
export function ButtonBlock({
  types,
  isLoading,
  ...props
}: ButtonBlockProps & { types: Types; isLoading?: boolean }) {
  const { spacing } = useKvadra().theme;
  const Drawn = isLoading ? LoadingButton : ButtonInCard;
  return (
    <View
      style={{
        flexDirection: 'row',
        flexWrap: 'wrap',
        justifyContent: alignContent(props.variant ?? 'left'),
        columnGap: spacing.M,
        rowGap: spacing.S,
      }}
    >
      {buttonsOf(props, types).map(({ key, ...button }) => (
        <Drawn key={key} {...button} size="XS" />
      ))}
    </View>
  );
}
