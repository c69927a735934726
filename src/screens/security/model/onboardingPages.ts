import { makeButton } from '@/framework/content/commonItems';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { CarouselItem, ItemOf, StackItem } from '@/framework/content/types';

export const makeOnboardingTitle = (title: string): ItemOf<'text'> => ({
  type: 'text',
  key: 'title',
  props: { type: 'Title', size: 'M', weight: 'Bold', alignment: 'center', children: title },
});

export const makeOnboardingText = (key: string, text: string): ItemOf<'text'> => ({
  type: 'text',
  key,
  props: { weight: 'Light', size: 'S', alignment: 'center', children: text },
});

interface Pager {
  key: string;
  page: number;
  onChange: (page: number) => void;
}

/** Pages of text to swipe through. */
export const makeOnboardingPages = ({
  key,
  page,
  onChange,
  inset,
  content,
}: Pager & { inset: number; content: StackItem[] }): CarouselItem => ({
  type: 'carousel',
  key,
  props: {
    cardType: 'vertical',
    fullScreenItems: true,
    screenPaddingHorizontal: inset,
    showPageDots: false,
    externalIndex: page,
    onVisibleIndexChanged: onChange,
    content,
  },
});

interface PagerButton {
  label: string;
  onPress: () => void;
}

/** Page dots, a button for the next page, and one to skip the rest. */
export function makePagerFooter({
  key,
  page,
  pageCount,
  onChange,
  next,
  skip,
}: Pager & { pageCount: number; next: PagerButton; skip?: PagerButton }): StackItem {
  return makeScreenStack(
    [
      {
        hideSeparatorLine: true,
        blocks: [
          {
            type: 'pageDots',
            key: 'paginator',
            props: { pageCount, currentPage: page, onPressPage: onChange },
          },
          makeButton('nextButton', next),
          skip && makeButton('skipButton', { type: 'tertiary', ...skip }),
        ],
      },
    ],
    key,
    { canvas: true },
  );
}
