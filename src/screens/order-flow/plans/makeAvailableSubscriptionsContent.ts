import type {
  MobileSubscription,
  SubscriptionProductFamily,
} from '@/api-client/services/mobile-subscription/types';
import type { QueryState } from '@/core/cache/freshness';
import { lookupText } from '@/core/prices';
import { getString } from '@/core/texts/getString';
import { makeText } from '@/framework/content/commonItems';
import type { ContentItem, ScreenSection } from '@/framework/content/types';
import { makeProductIconCard } from '@/framework/layouts/cards/makeProductIconCard';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { makeLabelledSegmentContent } from '../model/makeLabelledSegmentContent';
import { makeAvailableSubscriptionCard } from './makeAvailableSubscriptionCard';
import { makePendingInfoContent } from './makePendingInfoContent';
import { discountTypes, makePlanViews } from './makePlanViews';

interface AvailableSubscriptions {
  families: readonly SubscriptionProductFamily[];
  answer: QueryState;
  /** The subscription that gets another plan. */
  current?: MobileSubscription;
  isForCartItem: boolean;
  /** None can be chosen yet. */
  isLocked: boolean;
  discountIndex: number;
  onChooseDiscount: (index: number) => void;
  expandedPlans: readonly number[];
  onTogglePlan: (productId: number) => void;
  onSelectPlan: (productId: number, name: string) => void;
  onOpenSegment: (customerSegmentId: number) => void;
}

/** Who the plans are for, and their advantages. */
function makeAvailableSubscriptionIntroContent(
  families: readonly SubscriptionProductFamily[],
): ContentItem[] {
  const texts = families
    .map(({ customerSegment }) => customerSegment?.texts)
    .find((candidate) => lookupText(candidate, 'AGE_SEGMENT_FEATURE1_BODYTEXT'));
  const body = lookupText(texts, 'AGE_SEGMENT_BODYTEXT');
  const features = (texts ?? []).flatMap(
    (_, n) => lookupText(texts, `AGE_SEGMENT_FEATURE${n}_BODYTEXT`) || [],
  );
  if (!body || !features.length) return [];
  return [
    makeText('intro', body),
    ...features.map(
      (description): ContentItem => ({
        type: 'listDescription',
        key: `${description}_introFeature`,
        props: { description, icon: 'SuccessIcon' },
      }),
    ),
  ];
}

/** Mobile broadband is chosen by its amount of data, on a screen of its own. */
function makeOtherSubscriptions({ families, onOpenSegment }: AvailableSubscriptions): ScreenSection[] {
  const family = families.find(({ subscriptionType }) => subscriptionType === 'MBB');
  const { customerSegmentId, texts } = family?.customerSegment ?? {};
  const name = lookupText(texts, 'AGE_SEGMENT_NAME');
  if (!family || customerSegmentId === undefined || !name) return [];
  const card = makeProductIconCard(name, {
    productIcon: 'MobiltBredbandIcon',
    tagline: lookupText(texts, 'AGE_SEGMENT_HEADLINE'),
    key: String(family.productFamilyId),
    callToAction: {
      label: `${getString('generic_order')} ${name}`,
      onPress: () => onOpenSegment(customerSegmentId),
    },
  });
  return [{ title: getString('available_subscription_other_subscriptions'), data: [card] }];
}

export function makeAvailableSubscriptionsContent(view: AvailableSubscriptions): ScreenSection[] {
  const { families, current, isForCartItem, isLocked, discountIndex, expandedPlans } = view;
  const plans = makePlanViews(families, {
    currentProductId: current?.subscriptionProductId,
    discountType: discountTypes[discountIndex - 1],
  });
  const others = makeOtherSubscriptions(view);
  return [
    {
      key: 'intro',
      data: [
        current && makePendingInfoContent(current.name ?? '', current.totalPrice?.totalMonthlyPrice),
        ...makeAvailableSubscriptionIntroContent(families),
      ],
    },
    {
      key: 'plans',
      data: [
        !current &&
          makeLabelledSegmentContent('discountSegment', {
            labels: [
              getString('available_subscription_no_discount_applied'),
              getString('available_subscription_family_discount_applied'),
              getString('available_subscription_under_30_discount_applied'),
              getString('available_subscription_under_13_discount_applied'),
            ],
            selectedIndex: discountIndex,
            onChange: view.onChooseDiscount,
          }),
        ...plans.map((plan) =>
          makeAvailableSubscriptionCard(plan, {
            isForCartItem,
            isExpanded: expandedPlans.includes(plan.productId),
            isLocked,
            onToggle: view.onTogglePlan,
            onSelect: view.onSelectPlan,
          }),
        ),
        ...(plans.length || others.length ? [] : makeMissingContent(view.answer)),
      ],
    },
    ...others,
  ];
}
