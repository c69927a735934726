import { Text } from '@/design-system/components/Text';
import { View } from '@/design-system/elements/View';
import { UIIcon, type UIIconName } from '@/design-system/icons';
import * as app from '@/design-system/icons/sets/app';
import * as first from '@/design-system/icons/sets/first';
import * as others from '@/design-system/icons/sets/others';
import type { Example } from '../types';

const names = [first, app, others].flatMap((set) => Object.keys(set) as UIIconName[]).sort();

const ContactSheet = () => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 16 }}>
    {names.map((name) => (
      <View key={name} style={{ width: 156 }}>
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
          <UIIcon name={name} size="2XL" />
          <UIIcon name={name} size="M" />
          <UIIcon name={name} size="S" />
        </View>
        <Text size="2XS">{name}</Text>
      </View>
    ))}
  </View>
);

export const examples: Example[] = [{ name: `${names.length} icons at 48, 24 and 16`, draw: ContactSheet }];
