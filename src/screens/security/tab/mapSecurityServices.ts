import { withoutDuplicates } from '@/core/arrays';
import { lookupText } from '@/core/prices';
import { remoteList } from '@/core/remote-config/remoteConfig';
import { getString } from '@/core/texts/getString';
import type { PropsOf, StackItem } from '@/framework/content/types';
import { makeCarouselPromoCard } from '@/framework/layouts/cards/makeCarouselPromoCard';
import { makeOtherAppCard } from '@/framework/layouts/cards/makeOtherAppCard';
import { makeProductIconCard } from '@/framework/layouts/cards/makeProductIconCard';
import type { LinkOpener } from '@/framework/navigation/linkOpener';
import type { Service, ServiceFamily } from '@/screens/add-on-services/model/Service';
import { isFreeProduct } from '@/screens/add-on-services/model/servicePrices';
import type { SecurityActions } from '../useActionDelegateSecurity';
import type { PartnerApps } from './partnerApps';
import type { SecurityProductEntry } from './securityServicesParser';

/** "ActiveInactive" lists what the subscription has, "Recommended" what it can order. */
export type MappingMode = 'ActiveInactive' | 'Recommended';

export interface MappedService {
  stack: StackItem;
  active?: boolean;
  recommended?: boolean;
  primarySortOrder: number;
  secondarySortOrder: number;
}

export interface SecurityServiceSources {
  msisdn: string;
  entries: SecurityProductEntry[];
  families: ServiceFamily[];
  otherApps: PartnerApps;
  openServiceDetail: SecurityActions['openServiceDetail'];
  openLink: LinkOpener;
}

type Look = Omit<MappedService, 'primarySortOrder' | 'secondarySortOrder'>;

const getActiveInactiveStatus = (
  { showAsActiveWhen }: Pick<SecurityProductEntry, 'showAsActiveWhen'>,
  { isInventory }: Pick<Service, 'isInventory'>,
): boolean => showAsActiveWhen === 'IN_INVENTORY' && isInventory;

const getRecommendedStatus = (
  { showAsRecommended }: Pick<SecurityProductEntry, 'showAsRecommended'>,
  { status }: Pick<Service, 'status'>,
): boolean => showAsRecommended === 'IS_ORDERABLE' && status === 'ORDERABLE';

function makeLinkAction({ linkTo, deeplink }: SecurityProductEntry, sources: SecurityServiceSources) {
  if (linkTo !== 'DEEPLINK' || !deeplink) return undefined;
  const link = deeplink.replace('{msisdn}', () => encodeURIComponent(sources.msisdn));
  return () => sources.openLink(link, { openExternally: true });
}

function makeAction(entry: SecurityProductEntry, service: Service, sources: SecurityServiceSources) {
  if (entry.linkTo !== 'PRODUCT_DETAILS') return makeLinkAction(entry, sources);
  const { productId, name: productName, familyID: familyId } = service;
  return () => sources.openServiceDetail({ msisdn: sources.msisdn, productId, productName, familyId });
}

type Tag = PropsOf<'statusTag'>;
const orderTags = new Map<Service['status'], () => Tag>([
  [
    'ORDERING',
    () => ({ label: getString('generic_order_progress'), status: 'info', size: 'S', showIcon: true }),
  ],
  [
    'CANCELING',
    () => ({ label: getString('generic_cancel_progress'), status: 'warning', size: 'S', showIcon: true }),
  ],
]);
const onOffTag = (isOn: boolean): Tag => ({
  label: getString(isOn ? 'generic_on' : 'generic_off'),
  status: isOn ? 'success' : 'info',
  size: 'S',
  showIcon: isOn,
});

function makeOwnedLook(entry: SecurityProductEntry, service: Service, sources: SecurityServiceSources) {
  if (!service.isInventory && !isFreeProduct(service)) return undefined;
  const key = String(service.productId);
  const { _productName: appName, icon: productIcon = 'FallbackVeltrumSpecificIcon', iconUrl } = entry;
  const app =
    appName !== undefined && Object.hasOwn(sources.otherApps, appName)
      ? sources.otherApps[appName]
      : undefined;
  if (app) {
    const { contentProps, actionProps, active, bottomDescription } = app;
    const { title, tagline, productIcon: appIcon } = contentProps;
    const { onPress } = actionProps;
    return {
      stack: makeOtherAppCard({
        title,
        tagline,
        productIcon: appIcon,
        callToActionProps: actionProps,
        key,
        onPress,
        status: bottomDescription,
      }),
      active,
    };
  }
  const isNumberAlert = remoteList('QueltaProductIds').includes(key);
  const ownPicture = lookupText(service.texts, 'PRODUCT_OFFER_ICON');
  return {
    stack: makeProductIconCard(service.name, {
      key,
      productIcon,
      productIconUri: isNumberAlert ? iconUrl || ownPicture : ownPicture || iconUrl,
      tagline: service.oneLineDescription,
      onPress: makeAction(entry, service, sources),
      status: isNumberAlert ? onOffTag(service.isInventory) : orderTags.get(service.status)?.(),
    }),
    active: getActiveInactiveStatus(entry, service),
  };
}

const makeRecommendedLook = (
  entry: SecurityProductEntry,
  service: Service,
  sources: SecurityServiceSources,
): Look => ({
  stack: makeCarouselPromoCard({
    title: service.name,
    description: service.oneLineDescription,
    productIcon: entry.icon ?? 'FallbackVeltrumSpecificIcon',
    action: { label: getString('generic_order'), action: makeAction(entry, service, sources) },
    productIconUri: lookupText(service.texts, 'PRODUCT_OFFER_ICON'),
    key: String(service.productId),
  }),
  recommended: getRecommendedStatus(entry, service),
});

const makeFamilyLook = (
  entry: SecurityProductEntry,
  family: ServiceFamily,
  sources: SecurityServiceSources,
): Look => ({
  stack: makeProductIconCard(family.name, {
    key: String(family.id),
    productIcon: entry.icon ?? 'FallbackVeltrumSpecificIcon',
    tagline: lookupText(family.texts, 'SUBSCRIPTION_FAMILY_HEADLINE'),
    onPress: makeLinkAction(entry, sources),
  }),
  active: family.data.some((service) => getActiveInactiveStatus(entry, service)),
});

/** The cards of those products on the operator's list that the subscription has or can order. */
export function mapSecurityServices(mode: MappingMode, sources: SecurityServiceSources): MappedService[] {
  const { entries, families } = sources;
  const makeLook = mode === 'Recommended' ? makeRecommendedLook : makeOwnedLook;
  const mapped = entries.flatMap((entry): MappedService[] => {
    const isEntryProduct = ({ productId }: Service) => productId === entry.productId;
    const service = families.flatMap(({ data }) => data).find(isEntryProduct);
    const family = families.find(({ id }) => id === entry.familyId);
    const look = service
      ? makeLook(entry, service, sources)
      : family && makeFamilyLook(entry, family, sources);
    if (!look) return [];
    const place = family ?? families.find(({ data }) => data.some(isEntryProduct));
    return [
      {
        ...look,
        primarySortOrder: place?.sortOrder ?? Number.MAX_VALUE,
        secondarySortOrder: service?.sortOrder ?? Number.MAX_VALUE,
      },
    ];
  });
  // Several products may show the card of the same family.
  return withoutDuplicates(mapped, ({ stack }) => stack.key);
}
