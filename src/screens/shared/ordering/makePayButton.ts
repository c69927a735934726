import { getString } from '@/core/texts/getString';
import { vippsWordMark } from '@/design-system/icons/vippsWordMark';
import type { ItemOf } from '@/framework/content/types';

/** Takes the customer to the payment app. */
export function makePayButton(onPress: () => void, disabled = false): ItemOf<'brandableButton'> {
  const label = getString('generic_pay_with');
  return {
    type: 'brandableButton',
    key: 'accept_button',
    props: {
      label,
      labelColor: '#ffffff',
      backgroundColor: disabled ? '#ff5b2450' : '#ff5b24',
      minHeight: 48,
      borderRadius: 24,
      paddingVertical: 4,
      justifyContent: 'center',
      iconSVGXml: vippsWordMark,
      iconPlacement: 'right',
      accessibilityLabel: `${label} Vipps`,
      disabled,
      onPress,
    },
  };
}
