import type {
  MobileSubscription,
  SubscriptionProduct,
  SubscriptionProductFamily,
} from '@/api-client/services/mobile-subscription/types';
import type { QueryState } from '@/core/cache/freshness';
import { pricePerMonth } from '@/core/format/pricePerMonth';
import { getMobileSubscriptionMonthlyPrice, lookupText } from '@/core/prices';
import { getString } from '@/core/texts/getString';
import { makeText } from '@/framework/content/commonItems';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem, ScreenSection } from '@/framework/content/types';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { makePendingInfoContent } from './makePendingInfoContent';

/** "20 GB" of a plan that is named after its amount of data, else the whole name. */
export const getShortName = (name: string): string => /[\d,.]+\s(MB|GB)/.exec(name)?.[0] ?? name;

/** A subscription that gets another plan has one of them already; a new one may get any. */
const findChoices = (family: SubscriptionProductFamily | undefined, isChange: boolean) =>
  (family?.subscriptions ?? []).filter(({ isSubscribed }) => !isChange || !isSubscribed);

/** The segment's first family with a plan to choose: the present plan may have a family, or a segment, of its own. */
export function findSegmentFamily(
  families: readonly SubscriptionProductFamily[] | undefined,
  customerSegmentId: number,
  isChange: boolean,
): SubscriptionProductFamily | undefined {
  const hasChoice = (family: SubscriptionProductFamily) => findChoices(family, isChange).length > 0;
  const ofSegment = families?.filter(
    ({ customerSegment }) => customerSegment?.customerSegmentId === customerSegmentId,
  );
  return ofSegment?.find(hasChoice) ?? (isChange ? families?.find(hasChoice) : undefined) ?? ofSegment?.[0];
}

function makePlanCard(plan: SubscriptionProduct, onOrder: (plan: SubscriptionProduct) => void) {
  const key = `data_card_${plan.subscriptionProductId}`;
  const title = getShortName(plan.name);
  const tagline = lookupText(plan.texts, 'PRODUCT_DESCRIPTION');
  const { effectivePrice, listedPrice: price = effectivePrice } = getMobileSubscriptionMonthlyPrice(
    plan.prices,
  );
  // What has no price can't be ordered.
  const onPress = price === undefined ? undefined : () => onOrder(plan);
  const heading: ContentItem = tagline
    ? { type: 'titleTagline', key: `${key}_title`, props: { title, tagline, isInteractive: false } }
    : { type: 'titleText', key: `${key}_title`, props: { title } };
  return makeScreenStack(
    [
      {
        onPress,
        accessibilityRole: 'none',
        blocks: [
          heading,
          price !== undefined && {
            type: 'detailsFilledButtonBlock',
            key: `${key}_button`,
            props: {
              buttonType: 'primary',
              detailsText: pricePerMonth(price),
              buttonTitle: getString('generic_choose'),
              onPress,
            },
          },
        ],
      },
    ],
    key,
  );
}

interface SegmentDetails {
  family?: SubscriptionProductFamily;
  answer: QueryState;
  /** The subscription that gets another plan. */
  current?: MobileSubscription;
  isChange: boolean;
  onOrder: (plan: SubscriptionProduct) => void;
}

/** The plans of a customer segment, to be chosen by their amount of data. */
export function makeSegmentDetails({
  family,
  answer,
  current,
  isChange,
  onOrder,
}: SegmentDetails): ScreenSection[] {
  const description = lookupText(family?.customerSegment?.texts, 'AGE_SEGMENT_BODYTEXT');
  const plans = findChoices(family, isChange);
  return [
    {
      key: 'description',
      data: [
        current && makePendingInfoContent(current.name ?? '', current.totalPrice?.totalMonthlyPrice),
        description && makeText('description_text', description),
      ],
    },
    plans.length
      ? {
          key: 'data',
          title: getString('change_subscription_details_products_section_title'),
          data: plans.map((plan) => makePlanCard(plan, onOrder)),
        }
      : { key: 'no_data', data: makeMissingContent(answer) },
  ];
}
