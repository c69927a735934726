import { useState } from 'react';
import { Button } from '@/design-system/components/Button';
import type { TooltipProps } from '@/design-system/components/Tooltip';
import { View } from '@/design-system/elements/View';
import type { Example } from '../types';

const plain: TooltipProps = { type: 'plain', isVisible: true, title: 'Her ser du bruken' };
const rich: TooltipProps = {
  type: 'rich',
  isVisible: true,
  title: 'Velkommen til nye Min side',
  description: 'Her finner du abonnementene dine, fakturaer og alt du har bestilt.',
  button: { label: 'Neste', onPress: () => undefined },
  stepIndicator: { step: 1, total: 3 },
};

const placed = (tooltip: TooltipProps, style: object) => () => (
  <View style={{ alignItems: 'flex-start', ...style }}>
    <Button type="primary" label="Bruk" size="XS" tooltip={tooltip} />
  </View>
);

export const examples: Example[] = [
  {
    name: 'Below, at its start',
    draw: placed({ ...plain, placement: 'bottom', alignment: 'start' }, { height: 80 }),
  },
  { name: 'Above', draw: placed({ ...plain, placement: 'top' }, { paddingTop: 50, paddingLeft: 60 }) },
  { name: 'Right', draw: placed({ ...plain, placement: 'right' }, {}) },
  { name: 'Left', draw: placed({ ...plain, placement: 'left' }, { paddingLeft: 180 }) },
  { name: 'Without a side', draw: placed(plain, {}) },
  { name: 'Rich', draw: placed({ ...rich, placement: 'bottom', alignment: 'start' }, { height: 240 }) },
  {
    name: 'Over a dimmed screen',
    draw: () => {
      const [isVisible, setVisible] = useState(false);
      const tooltip: TooltipProps = {
        ...rich,
        isVisible,
        showBackdrop: true,
        placement: 'top',
        onDismiss: () => setVisible(false),
      };
      return (
        <Button
          type="primary"
          label="Start omvisningen"
          size="S"
          onPress={() => setVisible(true)}
          tooltip={tooltip}
        />
      );
    },
  },
];
