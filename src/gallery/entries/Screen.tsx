import { useWindowDimensions } from 'react-native';
import { View } from '@/design-system/elements/View';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem } from '@/framework/content/types';
import { LayoutScreen } from '@/framework/layouts/LayoutScreen';
import type { Example } from '../types';

const card = (index: number): ContentItem =>
  makeScreenStack(
    [
      {
        blocks: [
          {
            type: 'productIcon',
            key: 'product',
            props: {
              title: `Abonnement ${index + 1}`,
              tagline: '412 34 567',
              productIcon: 'FallbackPhonePlanIcon',
              isInteractive: true,
            },
          },
          { type: 'details', key: 'price', props: { details: '349 kr/md.', alignment: 'productIcon' } },
        ],
      },
    ],
    `card${index}`,
    { onPress: () => {} },
  );

const cards = Array.from({ length: 1000 }, (_, index) => card(index));

function LongList() {
  const { height } = useWindowDimensions();
  return (
    <View style={{ height: height - 80 }}>
      <LayoutScreen
        layout="default"
        topMargin="none"
        content={makeScreenContent([{ type: 'title', title: 'Abonnementer', data: cards }])}
      />
    </View>
  );
}

export const examples: Example[] = [{ name: 'a thousand cards', draw: LongList, spansWindow: true }];
