import { getErrorDescription } from '@/core/errors';
import { getString } from '@/core/texts/getString';
import type { TooltipProps } from '@/design-system/components/Tooltip';
import { makeCard } from '@/framework/content/commonItems';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { CarouselProps, ContentItem, OptionalItem, ScreenSection } from '@/framework/content/types';
import { makeErrorCard } from '@/framework/layouts/cards/makeErrorCard';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { checkNone } from '@/screens/shared/reading/checkNone';
import { makeInvoicesCard } from './makeInvoicesCard';
import type {
  DevicesCarouselResult,
  SegmentError,
  SubscriptionCarouselRow,
  SubscriptionSegment,
} from './types';
import type { PersonalOverviewContent } from './usePersonalOverviewContent';

interface Heading {
  greeting: PersonalOverviewContent['greeting'];
  segments: SubscriptionSegment[];
  chosen?: SubscriptionSegment;
  isLoading: boolean;
  tooltip?: TooltipProps;
  onChange: (index: number) => void;
}

/** The greeting, and the choice between the kinds of subscriptions. */
export const makeHeading = ({ greeting, segments, chosen, isLoading, tooltip, onChange }: Heading) =>
  makeScreenStack(
    [
      {
        fillWholeSlotWidth: true,
        blocks: [
          {
            type: 'textWithPadding',
            key: 'title',
            separatorSize: 'M',
            isLoading: greeting.isLoading,
            props: {
              children: greeting.data ?? getString('greeting_day', { name: '' }),
              type: 'Display',
              size: '2XS',
            },
          },
          segments.length > 1 && {
            type: 'segmentedButtonGroup',
            key: 'segmented_buttons',
            props: {
              segments: segments.map(({ label }, index) => ({
                label,
                tooltip: index === 1 ? tooltip : undefined,
              })),
              onChange,
              selectedIndex: chosen ? segments.indexOf(chosen) : -1,
            },
          },
        ],
      },
    ],
    'segmented_buttons_stack',
    { fullWidthCanvas: true, separatorSize: 'None', isLoading },
  );

interface SubscriptionsCarousel extends Pick<CarouselProps, 'ref' | 'onVisibleIndexChanged'> {
  rows: SubscriptionCarouselRow[];
  pageDotPositionKey?: string;
  isLoading: boolean;
}

export const makeSubscriptionsCarousel = ({ rows, ...carousel }: SubscriptionsCarousel): OptionalItem =>
  rows.length > 0 && {
    type: 'carousel',
    key: 'subscriptions_carousel',
    props: {
      ...carousel,
      cardType: 'horizontal',
      fullScreenItems: true,
      showPageDotArrows: true,
      content: rows.map(({ row }) => row),
      backgroundColor: 'bg-neutral-secondary',
    },
  };

/** Stands below the subscriptions that could be read, if any. */
export const makeErrorSubscriptionCard = ({ title, description, info, retry }: SegmentError) =>
  makeErrorCard(title, description, {
    info,
    key: 'segment_error',
    action: retry && { title: getString('generic_try_again'), action: () => void retry() },
  });

export const makeMissingSubscriptionCard = (openCustomerService: () => void) =>
  makeFeedbackCard(
    getString('PersonalOverviewScreen:no_subs_feedback_title'),
    getString('PersonalOverviewScreen:no_subs_feedback_info'),
    'info',
    {
      key: 'customer_service_feedback_card',
      primaryAction: { label: getString('generic_customer_service'), action: openCustomerService },
    },
  );

/** Makes cards that stand side by side as high as the highest of them. */
const withFullHeight = (card: ContentItem): ContentItem =>
  card.type === 'stack' ? { ...card, props: { ...card.props, fillContainer: true } } : card;

export const makeNotificationsCarousel = (
  content: ContentItem[],
  isLoading: boolean,
  ref: CarouselProps['ref'],
): OptionalItem =>
  content.length && {
    type: 'carousel',
    key: 'notifications_section_carousel',
    props: {
      ref,
      cardType: 'vertical',
      disableScrolling: content.length === 1,
      content: content.map(withFullHeight),
      isLoading,
    },
  };

export function makeInvoices(
  { invoices, answers, refresh, today }: PersonalOverviewContent['invoices'],
  openInvoices: () => void,
  hasSkeletons: boolean,
) {
  const { state, error, say } = checkNone(answers);
  return state === 'unread' && !invoices.length
    ? makeErrorCard("Couldn't load invoices", getString('generic_please_try_again_later'), {
        info: getErrorDescription(error),
        key: 'invoices_personal_overview',
        action: { title: getString('generic_try_again'), action: () => void refresh() },
      })
    : makeInvoicesCard(invoices, openInvoices, say, hasSkeletons, today);
}

export const makeDevicesSection = (
  { content, isLoading, error }: DevicesCarouselResult,
  hasSkeletons: boolean,
): ScreenSection => ({
  title: getString('overview_devices_section'),
  isLoading: hasSkeletons && isLoading,
  data: [
    content &&
      (isLoading || error || content.length) && {
        type: 'carousel',
        key: 'devices_carousel',
        // An error's text doesn't fit on the narrow card of a device.
        props: { cardType: error ? 'vertical' : 'horizontal', content, isLoading },
      },
  ],
});

export const makeHelpSection = (address: string, openAddress: (address: string) => void): ScreenSection => ({
  title: getString('generic_help'),
  data: [
    address &&
      makeCard({ key: 'help_card', onPress: () => openAddress(address) }, [
        {
          type: 'circleIcon',
          key: 'help_card',
          props: {
            title: getString('help_section_title'),
            tagline: getString('help_section_details'),
            isInteractive: true,
            icon: 'HelpIcon',
            interactiveIcon: 'ExternalLinkIcon',
          },
        },
      ]),
  ],
});
