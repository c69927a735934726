import { View } from '../elements/View';
import { Button, type ButtonProps, LoadingButton } from './Button';
import { useNameInCard } from './CardTitle';

export type CallToActionProps = Pick<ButtonProps, 'label' | 'icon' | 'disabled' | 'onPress' | 'onLongPress'>;

const row = { flexDirection: 'row', justifyContent: 'flex-end' } as const;

export const CallToAction = ({ label, icon, disabled, onPress, onLongPress }: CallToActionProps) => (
  <View style={row}>
    <Button
      size="S"
      type="tertiary"
      label={label}
      accessibilityLabel={useNameInCard(label)}
      icon={icon}
      disabled={disabled}
      onPress={onPress}
      onLongPress={onLongPress}
    />
  </View>
);

export const LoadingCallToAction = (_: CallToActionProps) => (
  <View style={row}>
    <LoadingButton size="S" widthSize="L" />
  </View>
);
