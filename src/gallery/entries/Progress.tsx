import { useState } from 'react';
import { Button } from '@/design-system/components/Button';
import { ProgressBar } from '@/design-system/components/ProgressBar';
import { ProgressIndicator } from '@/design-system/components/ProgressIndicator';
import { ProgressingUsage } from '@/design-system/components/ProgressingUsage';
import { UnlimitedUsage } from '@/design-system/components/UnlimitedUsage';
import { LoadingUsage } from '@/design-system/components/UsageMeter';
import { View } from '@/design-system/elements/View';
import { pair } from '../pair';
import type { Example } from '../types';
import { phone } from './samplePictures';

const usage = { title: '1,2 GB brukt', start: '3,8 GB gjenstår', end: '5 GB' };

function Moving() {
  const [progress, setProgress] = useState(0.2);
  return (
    <View style={{ gap: 8 }}>
      <ProgressBar progress={progress} />
      <Button size="XS" type="tertiary" label="Flytt" onPress={() => setProgress(1 - progress)} />
    </View>
  );
}

export const examples: Example[] = [
  { name: 'ProgressBar, moving', draw: Moving },
  {
    name: 'empty, nearly empty, full',
    draw: () => (
      <View style={{ gap: 8 }}>
        <ProgressBar progress={0} />
        <ProgressBar progress={0.02} />
        <ProgressBar progress={1} />
      </View>
    ),
  },
  { name: 'barChart', draw: () => <ProgressBar variant="barChart" progress="62 %" /> },
  { name: 'unlimited, at most 200 wide', draw: () => <ProgressBar variant="unlimited" maxWidth={200} /> },
  pair('ProgressingUsage', ProgressingUsage, LoadingUsage, { ...usage, progress: 0.24 }),
  pair('used up', ProgressingUsage, undefined, { ...usage, start: '0 MB gjenstår', progress: 1.4 }),
  pair('UnlimitedUsage', UnlimitedUsage, undefined, { title: '12,4 GB brukt' }),
  pair('ProgressIndicator', ProgressIndicator, undefined, {
    progress: 0.5,
    supportingText: 'Spørsmål 3 av 6 om hvordan du beskytter deg mot svindel på nett',
    trailingIcon: { imgSrc: phone, size: { width: 48, height: 48 } },
  }),
  pair('ProgressIndicator with icon', ProgressIndicator, undefined, {
    variant: 'barChart',
    progress: 0.3,
    trailingIcon: { type: 'icon', iconName: 'ChevronDownIcon' },
  }),
];
