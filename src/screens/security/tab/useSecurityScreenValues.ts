import {
  useGetAllProducts,
  useGetConsumerProducts,
  useGetLookupStatus,
  useGetMobileSubscriptions,
  useGetMobileSubscriptionUser,
  useGetProductOffers,
  useGetSyncStatus,
  useGetUserInfo,
} from '@/api-client';
import type {
  SecurityOffers,
  SecuritySubscription,
} from '@/api-client/services/security-subscriptions/types';
import { bySortOrder } from '@/core/arrays';
import { getInitials } from '@/core/format/names';
import { getPrefixForMsisdn, isSameNumber } from '@/core/format/phoneNumbers';
import { useVpnService } from '@/core/locator/ServiceLocatorContext';
import { useIsVpnInstalled } from '@/core/locator/useIsVpnInstalled';
import { usePreference } from '@/core/preferences/usePreference';
import { useFeature } from '@/core/remote-config/useFeature';
import { getString } from '@/core/texts/getString';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { StackItem } from '@/framework/content/types';
import { isNotFound } from '@/screens/shared/reading/failureOf';
import { failureWithoutData, isAwaited } from '@/screens/shared/reading/queryState';
import { findFraudInsurance } from '../model/products/findFraudInsurance';
import { useHasGlenvo } from '../model/products/glenvo';
import { getNuvelProductIconById, getPublicName } from '../model/products/nuvelProducts';
import {
  makeGetStartedWithDossmarCard,
  makeGetStartedWithLukamoCard,
  makeGetStartedWithNuvelWifiCard,
  makeNewInNuvelPromoCard,
} from '../nuvel/getStartedCards';
import { useMakeNuvelChildProductsContent } from '../nuvel/useMakeNuvelChildProductsContent';
import { type NuvelPackage, useNuvelPackage } from '../nuvel/useNuvelPackage';
import type { SecurityActions } from '../useActionDelegateSecurity';
import { useKaltorValues, useYsmerValues } from './partnerApps';
import { useBusinessSecurityCards } from './useBusinessSecurityCards';
import { useSecurityNumber } from './useSecurityNumber';

export type SecurityScreenValues = ReturnType<typeof useSecurityScreenValues>;

function usePreferencesDependentData() {
  const [hasDismissedNoSubCard, setHasDismissed] = usePreference('dismissedNoSubCardSecurityTab');
  return { hasDismissedNoSubCard, dismissNoSubCard: () => setHasDismissed(true) };
}

function useSubscriptionSection(number: string | undefined) {
  const numbers = useGetMobileSubscriptions();
  const user = useGetMobileSubscriptionUser(number ? getPrefixForMsisdn(number) : '');
  const found = numbers.data?.find(({ msisdn }) => isSameNumber(msisdn, number));
  return {
    // Only the initials need the user.
    data: found && { msisdn: found.msisdn, name: found.name, userInitials: getInitials(user.data ?? {}) },
    ...usePreferencesDependentData(),
    numbers,
    refetch: () => Promise.all([numbers.refetch(), number && user.refetch()]),
  };
}

function useOtherApps() {
  const storage = useGetUserInfo();
  const contacts = useGetLookupStatus();
  const hasContacts = !!contacts.data?.hasAccount;
  const sync = useGetSyncStatus({ query: { enabled: hasContacts } });
  return {
    otherApps: {
      ysmer: useYsmerValues(storage.data, storage.status),
      // What was read before the account was closed is still in the cache.
      kaltor: useKaltorValues(hasContacts ? sync.data : undefined),
    },
    refetch: () => Promise.all([storage.refetch(), contacts.refetch(), hasContacts && sync.refetch()]),
  };
}

const findOrderable = ({ offersAsUser = [] }: SecurityOffers, subscriptionId: string | number) =>
  [...offersAsUser]
    .sort(bySortOrder)
    .flatMap(({ products = [] }) => products)
    .filter(({ orderable }) => orderable)
    .map((offer) => ({ ...offer, subscriptionId }));

/** What the customer's security subscription can be changed to. */
function useOffersToChange(subscriptions: SecuritySubscription[] | undefined) {
  const subscriptionId = subscriptions?.find((subscription) => subscription.subscriptionId)?.subscriptionId;
  const offers = useGetProductOffers(subscriptionId);
  const failure = failureWithoutData(offers);
  return {
    data: subscriptionId && offers.data ? findOrderable(offers.data, subscriptionId) : undefined,
    isLoading: !!subscriptionId && offers.isPending,
    // A subscription that has just been changed is no longer there.
    error: isNotFound(failure) ? null : failure,
    refetch: async () => {
      if (subscriptionId) await offers.refetch();
    },
  };
}

function makeZovoreruvavuroruvCard(
  subscriptions: SecuritySubscription[] = [],
  { openZorurirScreen }: SecurityActions,
): StackItem | undefined {
  const held = findFraudInsurance(subscriptions);
  return (
    held &&
    makeScreenStack(
      [
        {
          onPress: () => openZorurirScreen(held.productOfferId),
          blocks: [
            {
              type: 'productIcon',
              key: 'zorurir_header',
              props: {
                productIcon: getNuvelProductIconById(held.productOfferId),
                title: getString('zorurir_screen_title'),
                tagline: getString('zorurir_screen_card_tagline'),
                isInteractive: true,
              },
            },
          ],
        },
      ],
      'zovoreruvavuroruv_card',
    )
  );
}

/** The package as one card, and a card for each part of it that is known to need setting up. */
function useNuvelCards(nuvelPackage: NuvelPackage, isVpnInstalled: boolean, actions: SecurityActions) {
  const { nuvel, children, monitoring, consent } = nuvelPackage;
  const { slots } = useMakeNuvelChildProductsContent(nuvelPackage, actions);
  if (!nuvel) return {};
  const { productOfferId } = nuvel;
  const { lukamo, dossmar, vpn } = children;
  return {
    nuvelSubscribedCard: makeScreenStack(
      [
        {
          onPress: actions.openSecuritySubscriptionOverview,
          blocks: [
            {
              type: 'productIcon',
              key: 'nuvel_header',
              props: {
                productIcon: getNuvelProductIconById(productOfferId),
                title: getPublicName(nuvel),
                tagline: getString('nuvel_pluss_info_section_title'),
                isInteractive: true,
              },
            },
          ],
        },
        ...slots,
      ],
      'new_nuvel_card',
    ),
    nuvelIdGetStartedCard:
      lukamo && monitoring.data?.hasAssets === false
        ? makeGetStartedWithLukamoCard(productOfferId, lukamo.productOfferId, actions.onAddLukamoEmail)
        : undefined,
    nuvelVpnGetStartedCard:
      vpn && !isVpnInstalled
        ? makeGetStartedWithNuvelWifiCard(productOfferId, vpn.productOfferId, actions.openNUVELSetupScreen)
        : undefined,
    nuvelDossmarGetStartedCard:
      dossmar && consent.data?.active === false
        ? makeGetStartedWithDossmarCard(productOfferId, dossmar.productOfferId, actions.openDossmarOverview)
        : undefined,
  };
}

function useNewInNuvelCard(isVpnInstalled: boolean, { openNUVELNews }: SecurityActions) {
  const [product] = usePreference('nuvelWiFi');
  const isSynced = useFeature('featureFlagCustomerSettingsMigration');
  const [isDismissed, setIsDismissed] = usePreference('dismissedNewNuvelVpnFeature', isSynced);
  if (!product || isDismissed || !isVpnInstalled) return undefined;
  return makeNewInNuvelPromoCard(product, () => {
    setIsDismissed(true);
    openNUVELNews();
  });
}

/** All that the security tab shows of one number and its customer. */
export function useSecurityScreenValues(actions: SecurityActions) {
  const { msisdn } = useSecurityNumber();
  const subscriptionSection = useSubscriptionSection(msisdn);
  const products = useGetAllProducts(msisdn ? getPrefixForMsisdn(msisdn) : '', undefined, {
    query: { staleTime: 0 },
  });
  // Without a number there are no products to read. The list of numbers then tells whether there is none or its read
  // has failed.
  const servicesRead = msisdn ? products : subscriptionSection.numbers;
  const glenvo = useHasGlenvo();
  const nuvelPackage = useNuvelPackage();
  const { subscriptions, children, monitoring, consent } = nuvelPackage;
  const isVpnInstalled = useIsVpnInstalled(useVpnService());
  const nuvel = useNuvelCards(nuvelPackage, isVpnInstalled, actions);
  const business = useBusinessSecurityCards(msisdn, products.data, actions);
  const { otherApps, refetch: refetchOtherApps } = useOtherApps();
  const consumerOffers = useGetConsumerProducts();
  const offersToChange = useOffersToChange(subscriptions.data);

  return {
    msisdnToUse: msisdn,
    glenvo,
    subscriptionSection,
    servicesSection: {
      data: products.data,
      isLoading:
        servicesRead.isPending ||
        subscriptions.isPending ||
        (!!children.lukamo && isAwaited(monitoring)) ||
        (!!children.dossmar && isAwaited(consent)),
      /** Without one of them the list of services is incomplete. */
      reads: [servicesRead, subscriptions],
    },
    nuvel,
    otherApps,
    zovoreruvavuroruvCard: makeZovoreruvavuroruvCard(subscriptions.data, actions),
    consumerOffers,
    offersToChange,
    radirOduzCard: business.radirOduzCard,
    lirvoStandaloneCard: business.lirvoStandaloneCard,
    radirOduzGetStartedCard: business.radirOduzGetStartedCard,
    newInNuvelCard: useNewInNuvelCard(isVpnInstalled, actions),
    refresh: async () => {
      business.refresh();
      await Promise.all([
        glenvo.refetch(),
        subscriptionSection.refetch(),
        msisdn && products.refetch(),
        nuvelPackage.refetch(),
        refetchOtherApps(),
        consumerOffers.refetch(),
        offersToChange.refetch(),
      ]);
    },
  };
}
