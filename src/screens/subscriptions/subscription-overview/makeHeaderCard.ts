import type { EmployeePaymentAgreement } from '@/api-client/services/employee-payment/types';
import type {
  MobileSubscription,
  SubscriptionCampaign,
} from '@/api-client/services/mobile-subscription/types';
import { formatDate } from '@/core/dates';
import { formatPrice } from '@/core/format/numbers';
import { formatMsisdn } from '@/core/format/phoneNumbers';
import { ordinaryPricePerMonth, pricePerMonth } from '@/core/format/pricePerMonth';
import { getMobileSubscriptionMonthlyPrice, lookupText } from '@/core/prices';
import { getString } from '@/core/texts/getString';
import type { UIIconName } from '@/design-system/icons';
import { makeText } from '@/framework/content/commonItems';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem, OptionalItem, StackSlot } from '@/framework/content/types';
import { describeMissing } from '@/screens/shared/reading/describeMissing';
import { getPossibleSecurityLevel } from '../model/getPossibleSecurityLevel';
import type { SubscriptionOverview } from './useSubscriptionOverviewScreenDatasource';

const campaignIcons: Partial<Record<SubscriptionCampaign['discountType'], UIIconName>> = {
  SUBSCR_FAMILY_DISCOUNT: 'FamilyIcon',
  SUBSCR_UNDER_30: 'PersonIcon',
  SUBSCR_UNDER_13: 'Child1Icon',
};

const makeHighlight = ({ campaignName, discountType }: SubscriptionCampaign, index: number): OptionalItem =>
  campaignName && {
    type: 'highlight',
    key: `highlight_${index}`,
    props: { text: campaignName, icon: campaignIcons[discountType] ?? 'StarOutlineIcon' },
  };

function makePrice({ prices: { data, error } }: SubscriptionOverview): OptionalItem {
  const makeRow = (details: string, support?: string): ContentItem => ({
    type: 'detailsSupportText',
    key: 'price',
    props: { details, support },
  });
  if (!data) return makeRow(describeMissing(error));
  const { effectivePrice, listedPrice } = getMobileSubscriptionMonthlyPrice(data.prices);
  const price = effectivePrice ?? listedPrice;
  if (price === undefined) return undefined;
  const hasOrdinaryPrice = listedPrice !== undefined && listedPrice !== price;
  return makeRow(pricePerMonth(price), hasOrdinaryPrice ? ordinaryPricePerMonth(listedPrice) : undefined);
}

function makeBalance(
  { balance: { data, isPending } }: SubscriptionOverview,
  { onTopUp }: HeaderActions,
): ContentItem {
  const date = data?.lastRechargeDate
    ? formatDate(data.lastRechargeDate, { format: { day: '2-digit' } })
    : getString('generic_unknown');
  return {
    type: 'detailsFilledButtonBlock',
    key: 'subscription_prepaid_balance',
    props: {
      buttonType: 'primary',
      detailsText:
        data?.balance === undefined
          ? getString(isPending ? 'generic_loading' : 'generic_error_could_not_load_data')
          : formatPrice(data.balance),
      supportText: data && getString('prepaid_last_recharge_date__format', { date }),
      buttonTitle: getString('generic_top_up'),
      onPress: onTopUp,
    },
  };
}

const makeAgreementSlot = (
  agreement: EmployeePaymentAgreement,
  onCancel: HeaderActions['onCancelAgreement'],
): StackSlot => {
  const { productOfferId, productOfferName, status } = agreement;
  const isActive = status === 'ACTIVE';
  return {
    blocks: [
      {
        type: 'titleTaglineText',
        key: `titletagline_${productOfferId}`,
        props: {
          title: productOfferName,
          tagline: getString('SubscriptionOverview:sub_card_monthly_data_tagline'),
        },
      },
      {
        type: 'filledButtonBlock',
        key: `action_${productOfferId}`,
        props: {
          variant: 'right',
          secondaryTitle: getString('generic_cancel'),
          secondaryOnPress: () => onCancel(agreement),
          secondaryDisabled: !isActive,
        },
      },
      !isActive && {
        type: 'disclaimerText',
        key: `stopped_info_${productOfferId}`,
        props: { text: getString('SubscriptionOverview:sub_card_data_package_stopped') },
      },
    ],
  };
};

interface HeaderActions {
  onTopUp: () => void;
  onCancelAgreement: (agreement: EmployeePaymentAgreement) => void;
}

const makeDetails = (
  subscription: MobileSubscription,
  overview: SubscriptionOverview,
  actions: HeaderActions,
): OptionalItem[] => {
  const { isCorporate, isPrepaid, texts, classifications } = subscription;
  const securityLevel = getPossibleSecurityLevel(classifications);
  const description = lookupText(texts, 'ONE_LINE_DESCRIPTION') ?? subscription.description;
  return [
    securityLevel && { type: 'details', key: 'security_level', props: { details: securityLevel } },
    description && makeText('description', description),
    ...(overview.prices.data?.campaigns ?? []).map(makeHighlight),
    !isCorporate && makePrice(overview),
    isPrepaid && makeBalance(overview, actions),
  ];
};

/** What the subscription is, what it costs and what was bought for it. */
export function makeHeaderCard(overview: SubscriptionOverview, actions: HeaderActions): ContentItem {
  const { msisdn, subscription, agreements } = overview;
  const { isPrepaid, isCorporate, name } = subscription.data ?? {};
  return makeScreenStack(
    [
      {
        blocks: [
          {
            type: 'productIconRightTitleTagline',
            key: 'subscription_header_row',
            props: {
              productIcon: isPrepaid && !isCorporate ? 'PrepaidSIMIcon' : 'FallbackPhonePlanIcon',
              title:
                name ||
                (subscription.data ? getString('generic_subscription') : describeMissing(subscription.error)),
              tagline: formatMsisdn(msisdn),
            },
          },
          ...(subscription.data ? makeDetails(subscription.data, overview, actions) : []),
        ],
      },
      ...agreements.map((agreement) => makeAgreementSlot(agreement, actions.onCancelAgreement)),
    ],
    'subscription_header',
  );
}
