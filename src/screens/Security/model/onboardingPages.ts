import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { CarouselItem, ContentItem, ItemOf, StackItem } from '@/framework/content/types';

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

export const makeOnboardingPage = (key: string, blocks: ContentItem[]): StackItem =>
  makeScreenStack([{ blocks }], key, { canvas: true });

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
          { type: 'button', key: 'nextButton', props: { type: 'primary', ...next } },
          skip && { type: 'button', key: 'skipButton', props: { type: 'tertiary', ...skip } },
        ],
      },
    ],
    key,
    { canvas: true },
  );
}
