import { SkeletonLoading } from '@/design-system/components/SkeletonLoading';
import { View } from '@/design-system/elements/View';
import type { Example } from '../types';

export const examples: Example[] = [
  ...(['circle', 'rectangle', 'button'] as const).map((type) => ({
    name: type,
    draw: () => (
      <View>
        {(['2XS', 'S', 'XL'] as const).map((size) => (
          <SkeletonLoading key={size} type={type} size={size} />
        ))}
      </View>
    ),
  })),
  {
    name: 'MAX fills its row',
    draw: () => (
      <View style={{ flexDirection: 'row', alignItems: 'center' }}>
        <SkeletonLoading type="circle" />
        <SkeletonLoading type="rectangle" size="MAX" />
      </View>
    ),
  },
  { name: 'still', draw: () => <SkeletonLoading type="button" size="XL" disableAnimation /> },
];
