import { useState } from 'react';
import { View } from '@/design-system/elements/View';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import { renderComponent } from '@/framework/content/renderComponent';
import type { CarouselProps, ContentItem } from '@/framework/content/types';
import { PageDots } from '@/framework/layouts/PageDots';
import type { Example } from '../types';

const cards = (count: number): ContentItem[] =>
  Array.from({ length: count }, (_, index) =>
    makeScreenStack(
      [
        {
          blocks: [
            {
              type: 'titleTaglineText',
              key: 'title',
              props: { title: `Kort ${index + 1}`, tagline: '412 34 567' },
            },
          ],
        },
      ],
      `card${index}`,
      { fillContainer: true, shadow: 'S' },
    ),
  );

const carousel = (name: string, props: CarouselProps): Example => ({
  name,
  draw: () => <View>{renderComponent({ type: 'carousel', key: name, props })}</View>,
  spansWindow: true,
});

export const examples: Example[] = [
  carousel('vertical cards, one at a time', { cardType: 'vertical', content: cards(3) }),
  carousel('two horizontal cards', { cardType: 'horizontal', content: cards(2) }),
  carousel('horizontal cards with arrows', {
    cardType: 'horizontal',
    content: cards(5),
    showPageDotArrows: true,
  }),
  carousel('full screen', {
    cardType: 'vertical',
    content: cards(3),
    fullScreenItems: true,
    screenPaddingHorizontal: 16,
  }),
  carousel('loading', { cardType: 'horizontal', content: cards(3), isLoading: true }),
  {
    name: 'PageDots',
    draw: function Dots() {
      const [page, setPage] = useState(1);
      return <PageDots pageCount={5} currentPage={page} onPressPage={setPage} showPageArrows />;
    },
  },
];
