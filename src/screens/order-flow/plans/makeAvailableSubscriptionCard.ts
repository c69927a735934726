import { ordinaryPricePerMonth, pricePerMonth } from '@/core/format/pricePerMonth';
import { getString } from '@/core/texts/getString';
import type { UIIconName } from '@/design-system/icons';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem, OptionalItem, StackItem } from '@/framework/content/types';

export interface IncludedProductView {
  productId: number;
  header: string;
  tagLine: string;
  imageUri?: string;
}

/** A plan as the customer is to see it. */
export interface PlanView {
  productId: number;
  name: string;
  description?: string;
  badgeLabel?: string;
  sellingPoints: string[];
  familyImage?: string;
  /** What it costs a month; without it the plan can't be ordered. */
  price?: number;
  listPrice?: number;
  discount?: { name?: string; type: string };
  included: IncludedProductView[];
  alwaysIncluded: IncludedProductView[];
}

interface PlanActions {
  isForCartItem: boolean;
  isExpanded: boolean;
  /** None can be chosen yet. */
  isLocked: boolean;
  onToggle: (productId: number) => void;
  onSelect: (productId: number, name: string) => void;
}

const discountIcons: Partial<Record<string, UIIconName>> = {
  SUBSCR_FAMILY_DISCOUNT: 'FamilyIcon',
  SUBSCR_UNDER_30: 'PersonIcon',
  SUBSCR_UNDER_13: 'Child1Icon',
};

function makeTitle({ productId, name, description = '', familyImage }: PlanView): ContentItem {
  const picture = familyImage
    ? { productIconUri: familyImage }
    : { productIcon: 'FallbackVeltrumSpecificIcon' as const };
  return {
    type: 'productIconRightTitleTagline',
    key: `${productId}_productDescription`,
    props: { title: name, tagline: description, ...picture },
  };
}

function makePrice(
  plan: PlanView,
  { isForCartItem, isLocked }: PlanActions,
  onPress: () => void,
): OptionalItem {
  const { productId, price, listPrice } = plan;
  if (price === undefined) return undefined;
  const ordinary =
    listPrice !== undefined && listPrice !== price ? ordinaryPricePerMonth(listPrice) : undefined;
  return {
    type: 'detailsFilledButtonBlock',
    key: `${productId}_priceSection`,
    props: {
      buttonType: 'primary',
      detailsText: pricePerMonth(price),
      supportText: ordinary,
      buttonTitle: getString(isForCartItem ? 'generic_select' : 'generic_add'),
      buttonDisabled: isLocked,
      onPress,
    },
  };
}

const makeProductRow =
  (planId: number) =>
  ({ productId, header: title, tagLine: tagline, imageUri }: IncludedProductView): ContentItem => {
    const key = `${planId}_${productId}_productDescription`;
    return imageUri
      ? { type: 'hardware', key, props: { title, tagline, hardwareUri: imageUri, isInteractive: false } }
      : {
          type: 'productIcon',
          key,
          props: { title, tagline, productIcon: 'FallbackSIMIcon', isInteractive: false },
        };
  };

/** A plan with its price and what it includes. */
export function makeAvailableSubscriptionCard(plan: PlanView, actions: PlanActions): StackItem {
  const { productId, name, badgeLabel, discount, sellingPoints, included, alwaysIncluded } = plan;
  const { isExpanded, onToggle, onSelect } = actions;
  const select = () => onSelect(productId, name);
  const makeRow = makeProductRow(productId);
  return makeScreenStack(
    [
      {
        onPress: plan.price === undefined ? undefined : select,
        accessibilityRole: 'none',
        blocks: [
          badgeLabel && {
            type: 'badge',
            key: `${productId}_badge`,
            props: { label: badgeLabel, size: 'XS' },
          },
          makeTitle(plan),
          ...sellingPoints.map(
            (description): ContentItem => ({
              type: 'listDescription',
              key: description,
              props: { description, icon: 'SuccessIcon' },
            }),
          ),
          discount?.name && {
            type: 'highlight',
            key: `${productId}_discount`,
            props: { text: discount.name, icon: discountIcons[discount.type] ?? 'StarOutlineIcon' },
          },
          makePrice(plan, actions, select),
        ],
      },
      {
        blocks: [
          {
            type: 'accordion',
            key: `included${productId}`,
            props: {
              title: getString('available_subscription_what_is_included'),
              collapsed: !isExpanded,
              onPress: () => onToggle(productId),
            },
          },
          ...(isExpanded
            ? [
                ...included.map(makeRow),
                {
                  type: 'titleText' as const,
                  key: `${productId}_alwaysIncludedTitle`,
                  props: { title: getString('always_included_details_title') },
                },
                ...alwaysIncluded.map(makeRow),
              ]
            : []),
        ],
      },
    ],
    `${productId}_stack`,
  );
}
