import { getString } from '@/core/texts/getString';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem, StackItem, StackSlot } from '@/framework/content/types';
import { makeNoSubscriptionsContent } from '../cards/makeNoSubscriptionsContent';

const nothing = () => {};

/** Keeps the height of an empty line. */
const blank = ' ';

const separator = (key: string): ContentItem => ({ type: 'contentSeparator', key, props: { size: '2XL' } });

/** Placeholders of the size of a card's buttons. */
const placeholderActions = (key: string): ContentItem => ({
  type: 'quickActionGroup',
  key: `${key}_quickActions`,
  props: {
    content: ['loading_action_1', 'loading_action_2', 'loading_action_3'].map((action) => ({
      key: action,
      label: blank,
      icon: 'PlusIcon',
      onPress: nothing,
    })),
  },
});

const placeholderSlot = (key: string): StackSlot => ({
  blocks: [
    {
      type: 'titleTagline',
      key: `${key}_slot`,
      props: { title: getString('generic_loading'), tagline: blank, isInteractive: false },
    },
  ],
});

/** Stands in the subscription carousel of a customer without any subscription. */
export function makeNoSubscriptionsCard(
  onPressMobile: () => void,
  openLink: (address: string) => void,
  overline: string,
): StackItem {
  const { displayItem, quickActions } = makeNoSubscriptionsContent(onPressMobile, openLink, overline);
  return makeScreenStack(
    [
      {
        blocks: [
          { type: 'displayItem', key: 'header_display_item', props: displayItem },
          separator('separator'),
          { type: 'quickActionGroup', key: 'quick_actions', props: { content: quickActions } },
        ],
      },
    ],
    'no_subs_card',
    { fullWidthCanvas: true },
  );
}

/** As large as a subscription card; the carousel that holds it draws it as skeletons. */
export const makeLoadingSubscriptionCard = (key: string): ContentItem =>
  makeScreenStack(
    [
      {
        slotSeparatorSize: 'None',
        blocks: [
          {
            type: 'displayItem',
            key: `${key}_displayItem`,
            separatorSize: 'None',
            props: {
              overline: blank,
              displayText: getString('generic_loading'),
              details: blank,
              icon: 'InfinityIcon',
            },
          },
          separator(`${key}_separator`),
          placeholderActions(key),
        ],
      },
      placeholderSlot(key),
    ],
    key,
    { fullWidthCanvas: true },
  );
