import type {
  InventoryOrder,
  MobileProduct,
  MobileProducts,
} from '@/api-client/services/mobile-product/types';
import type { SubscriptionUserIds } from '@/api-client/services/mobile-subscription/types';
import { bySortOrder } from '@/core/arrays';
import { getCustomerDisplayName } from '@/core/format/names';
import { lookupText } from '@/core/prices';
import { getString, type TextKey } from '@/core/texts/getString';
import type { StatusTagProps } from '@/design-system/components/StatusTag';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem } from '@/framework/content/types';
import { makeProductIconCard } from '@/framework/layouts/cards/makeProductIconCard';
import { isListed } from '@/screens/add-on-services/model/isListed';

type Service = MobileProduct & { familyId: number };

/** The extras that a subscription has, beside data, settings and SIM cards. */
export const listServices = ({ inventory = [] }: MobileProducts): Service[] =>
  inventory
    .filter(({ category }) => category !== 'SETTINGS' && category !== 'SIM_CARDS')
    .sort(bySortOrder)
    .flatMap(({ productFamilyId: familyId, products = [] }) =>
      products
        .filter((product) => !product.isDataProduct && isListed(product))
        .sort(bySortOrder)
        .map((product) => ({ ...product, familyId })),
    );

const changes: Partial<Record<NonNullable<InventoryOrder['status']>, [TextKey, StatusTagProps['status']]>> = {
  NEW_OPEN: ['generic_order_progress', 'info'],
  CHANGE_ALTER: ['generic_change', 'info'],
  REMOVE_CANCEL: ['generic_cancel_progress', 'warning'],
};

/** While an order for it is under way, a service can't be opened. */
export function makeServiceCard(service: Service, onOpen: (service: Service) => void): ContentItem {
  const { productId, productName, texts, orders = [], familyId } = service;
  const pending = orders.find(({ status }) => status !== 'NO_CHANGE');
  const [label, status] = (pending?.status && changes[pending.status]) ?? [
    'generic_order_progress',
    'critical',
  ];
  return makeProductIconCard(productName, {
    key: `${familyId}_${productId}`,
    productIcon: 'FallbackVeltrumSpecificIcon',
    productIconUri: lookupText(texts, 'PRODUCT_OFFER_ICON'),
    tagline: lookupText(texts, 'ONE_LINE_DESCRIPTION'),
    status: pending && { label: getString(label), status, size: 'S', showIcon: true },
    onPress: pending ? undefined : () => onOpen(service),
  });
}

/** Who owns, uses and pays the subscription: one row a person or company, with all its roles. */
export function makeRolesCard({
  ownerCustomer,
  userCustomer,
  payerCustomer,
}: SubscriptionUserIds): ContentItem {
  const roles = new Map<string, string[]>();
  for (const [customer, role] of [
    [ownerCustomer, getString('generic_owner')],
    [userCustomer, getString('generic_user')],
    [payerCustomer, getString('generic_payer')],
  ] as const) {
    const name = customer && getCustomerDisplayName(customer);
    if (name) roles.set(name, [...(roles.get(name) ?? []), role]);
  }
  return makeScreenStack(
    [
      {
        blocks: [
          {
            type: 'circleIcon',
            key: 'icon_row',
            props: {
              icon: 'AccountIcon',
              title: getString('generic_subscription_info_card_title'),
              isInteractive: false,
            },
          },
        ],
      },
      {
        blocks: Array.from(roles, ([name, names]) => ({
          type: 'descriptionInfoText',
          key: name,
          props: { description: name, info: names.join(', ') },
        })),
      },
    ],
    'roles',
  );
}
