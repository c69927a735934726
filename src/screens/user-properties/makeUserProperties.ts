import type { Agreements } from '@/api-client/services/agreements/types';
import type { FixedSubscription } from '@/api-client/services/fixed-subscription-v2/types';
import type { HandsetAgreement, HandsetEntry } from '@/api-client/services/handsets/types';
import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import type { SecuritySubscription } from '@/api-client/services/security-subscriptions/types';
import { isSameNumber } from '@/core/format/phoneNumbers';
import { findFraudInsurance } from '@/screens/security/model/products/findFraudInsurance';
import {
  getOrderedNuvelProduct,
  validNuvelChildProduct,
} from '@/screens/security/model/products/nuvelProducts';

export interface SubscriptionAnalyticsInfo {
  correlationId?: string;
  mobile: readonly MobileSubscription[];
  fixed: readonly FixedSubscription[];
  primaryMobile?: MobileSubscription;
  primaryFixed?: FixedSubscription;
  handsets: readonly HandsetEntry[];
  agreements?: Agreements;
  securityProducts: readonly SecuritySubscription[];
  monitoredEmails: number;
  isVpnConnected: boolean;
  isEnglish: boolean;
  isDark: boolean;
  has: Record<
    'kaltor' | 'ysmer' | 'notifications_on' | 'lyndaro' | 'uniqueBroadband' | 'glenvo' | 'radiroduz',
    boolean
  >;
}

const broadband = ['FIBER', 'DSL', 'ADSL', 'VDSL', 'HFC', 'FMBB'];

export function getSubscriptionCategoryFromType(type: string, isCorporate = false): string {
  if (type === 'VOICE') return isCorporate ? 'MOBILE_BUSINESS' : 'MOBILE';
  if (broadband.includes(type)) return 'BROADBAND';
  return type === 'M2M' || type === 'TV' ? type : 'UNKNOWN';
}

/** One that has ended counts too. */
const isDuvoAgreement = (agreement: HandsetAgreement | undefined) => !!agreement?.fromDate;

const yesNo = (value: boolean) => (value ? 'yes' : 'no');

function listAdditions({ msisdn, ...subscription }: MobileSubscription, handsets: readonly HandsetEntry[]) {
  const insured = handsets.find(
    ({ handset, simCard }) =>
      handset?.insurances?.length && isSameNumber(simCard?.subscription?.msisdn, msisdn),
  );
  return [
    ...(subscription.hasOstrik ? ['ostrik'] : []),
    ...(subscription.isMemberOfBrevolaAgreement ? ['ZQD'] : []),
    ...(insured?.handset?.insurances ?? []).map(({ name }) => name),
  ];
}

function hasInsurance({ agreements, securityProducts, handsets }: SubscriptionAnalyticsInfo): boolean {
  const { idSecurityProduct, idTheftInsurance } = agreements?.inventory ?? {};
  return (
    !!idSecurityProduct ||
    !!idTheftInsurance ||
    !!validNuvelChildProduct(getOrderedNuvelProduct(securityProducts)?.subscribedOffers, 'ZORURIR') ||
    !!findFraudInsurance(securityProducts) ||
    handsets.some(({ handset }) => !!handset?.insurances?.length)
  );
}

/** What analytics and surveys know of the customer: kinds and counts, never who they are. */
export function makeUserProperties(info: SubscriptionAnalyticsInfo): Record<string, string> {
  const { fixed, primaryMobile, primaryFixed, has } = info;
  const mobile = info.mobile.filter(({ subscriptionType }) => subscriptionType !== 'FMBB');
  const additions = mobile.map((subscription) => listAdditions(subscription, info.handsets).join('/'));
  const fixedNames = fixed.map(({ subscriptionName = '' }) => subscriptionName);
  const primary = primaryMobile ?? primaryFixed;
  const nuvel = getOrderedNuvelProduct(info.securityProducts);
  return {
    page_name: 'LAUNCH_SCREEN',
    qrd_correlation: String(info.correlationId),
    subscription_details: [...mobile.map(({ name }) => name), ...fixedNames].join(),
    sub_details_role: [...mobile, ...fixed].map(({ roles = [] }) => roles.join('/')).join(),
    sub_details_category: [
      ...mobile.map(({ subscriptionType, isCorporate }) =>
        getSubscriptionCategoryFromType(subscriptionType, isCorporate),
      ),
      ...fixed.map(({ type }) => getSubscriptionCategoryFromType(type)),
    ].join(),
    sub_details_type: [
      ...mobile.map(({ subscriptionType }) => subscriptionType),
      ...fixed.map(({ type }) => type),
    ].join(),
    sub_details_count: String(mobile.length + fixed.length),
    subscription_addition: [...additions, ...fixed.map(() => '')].join(),
    sub_add_with_sub_name: [
      ...mobile.map(({ name }, place) => `${name}/${additions[place]}`),
      ...fixedNames,
    ].join(),
    primary_subscription: String(primaryMobile?.name ?? primaryFixed?.subscriptionName),
    primary_sub_role: primary?.roles?.join() ?? '',
    primary_sub_type: String(primaryMobile?.subscriptionType ?? primaryFixed?.type),
    has_duvo: yesNo(info.handsets.some(({ handset }) => isDuvoAgreement(handset?.agreement))),
    has_nuvel: yesNo(!!nuvel),
    nuvel_Mails: String(info.monitoredEmails),
    has_nuvelwifi: yesNo(!!validNuvelChildProduct(nuvel?.subscribedOffers, 'VPN')),
    has_nuvelwifi_on: yesNo(info.isVpnConnected),
    has_insurance: yesNo(hasInsurance(info)),
    has_kaltor: yesNo(has.kaltor),
    has_ysmer: yesNo(has.ysmer),
    app_language: info.isEnglish ? 'English' : 'Norsk',
    app_color: info.isDark ? 'Mørkt' : 'Lyst',
    has_notifications_on: yesNo(has.notifications_on),
    has_lyndaro: yesNo(has.lyndaro),
    has_jorvo: yesNo(fixed.some(({ category }) => category === 'TV')),
    has_broadband: yesNo(fixed.some(({ category }) => category === 'BB') || has.uniqueBroadband),
    has_glenvo: yesNo(has.glenvo),
    has_radiroduz: yesNo(has.radiroduz),
  };
}
