import { useState } from 'react';
import { Button } from '@/design-system/components/Button';
import { Modal } from '@/design-system/components/Modal';
import { ModalCard, type ModalCardProps } from '@/design-system/components/ModalCard';
import type { Example } from '../types';
import { landscape } from './samplePictures';

const nothing = () => {};
const texts = {
  title: 'Velkommen',
  description: 'Her ser du abonnementene dine, betaler fakturaer og holder deg trygg på nett.',
  primaryButton: { label: 'Kom i gang' },
};

const cards: Record<string, Omit<ModalCardProps, 'onClose' | 'width'>> = {
  'only a primary button': texts,
  'feedback icon, small title': {
    ...texts,
    title: 'Vil du slette kortet?',
    titleSize: 'XS',
    visualAsset: { type: 'feedbackIcon', status: 'warning' },
    primaryButton: { label: 'Slett betalingskort' },
    tertiaryButton: { label: 'Avbryt' },
  },
  'circle icon': { ...texts, titleSize: 'S', visualAsset: { type: 'circleIcon', icon: 'PhoneMobileIcon' } },
  'product icon': {
    ...texts,
    titleSize: 'S',
    visualAsset: { type: 'productIcon', icon: 'ESIMIcon', size: 'L' },
  },
  'wide picture': {
    ...texts,
    titleSize: 'S',
    visualAsset: { type: 'image', imageSource: landscape },
    tertiaryButton: { label: 'Ikke nå' },
  },
};

function Opened() {
  const [visible, setVisible] = useState(false);
  return (
    <>
      <Button type="secondary" size="S" label="Åpne" onPress={() => setVisible(true)} />
      <Modal {...cards['wide picture']} {...texts} visible={visible} onDismiss={() => setVisible(false)} />
    </>
  );
}

export const examples: Example[] = [
  { name: 'as a dialog', draw: Opened },
  ...Object.entries(cards).map(([name, card]) => ({
    name,
    draw: () => <ModalCard {...card} width={326} onClose={nothing} />,
  })),
];
