import { useState } from 'react';
import {
  LoadingSegmentedButton,
  SegmentedButton,
  type SegmentedButtonProps,
} from '@/design-system/components/SegmentedButton';
import {
  LoadingSegmentedButtonGroup,
  SegmentedButtonGroup,
} from '@/design-system/components/SegmentedButtonGroup';
import { View } from '@/design-system/elements/View';
import type { Example } from '../types';

const two = [{ label: 'Privat' }, { label: 'Bedrift' }];
const three = [
  { label: 'Faktura' },
  { label: 'Kontantkort og forhåndsbetalt' },
  { icon: 'StarOutlineIcon', accessibilityLabel: 'Favoritter' } as const,
];
const groups = ['Alle', 'Mobil', 'Bredbånd', 'TV og strømming', 'Trygghet'].map((label) => ({ label }));

function Segments(props: Omit<SegmentedButtonProps, 'selectedIndex' | 'onChange'>) {
  const [selectedIndex, setIndex] = useState(0);
  return <SegmentedButton {...props} selectedIndex={selectedIndex} onChange={setIndex} />;
}

function Pills() {
  const [selectedIndex, setIndex] = useState(0);
  return <SegmentedButtonGroup segments={groups} selectedIndex={selectedIndex} onChange={setIndex} />;
}

export const examples: Example[] = [
  { name: 'two', draw: () => <Segments segments={two} accessiblityHintSeparator="av" /> },
  { name: 'three, M', draw: () => <Segments segments={three} size="M" /> },
  { name: 'loading', draw: () => <LoadingSegmentedButton segments={two} /> },
  {
    name: 'SegmentedButtonGroup',
    draw: () => (
      <View style={{ gap: 16 }}>
        <Pills />
        <LoadingSegmentedButtonGroup />
      </View>
    ),
    spansWindow: true,
  },
];
