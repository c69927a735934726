import { useVpnState } from '@/access/vpn/vpnState';
import { useGetUserById1 } from '@/api-client/second';
import type { MobileProducts } from '@/api-client/services/mobile-product/types';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { useVpnService } from '@/core/locator/ServiceLocatorContext';
import { useIsVpnInstalled } from '@/core/locator/useIsVpnInstalled';
import { usePreference } from '@/core/preferences/usePreference';
import { remoteList, remoteNumber } from '@/core/remote-config/remoteConfig';
import { useFeature } from '@/core/remote-config/useFeature';
import {
  createProducts,
  getInventoryServiceFromServiceFamilies,
} from '@/screens/add-on-services/model/createProducts';
import { getLirvoStreaks } from '../model/lirvo/getLirvoStreaks';
import { useRefreshLirvoStatus, useToggleLirvo } from '../model/lirvo/useToggleLirvo';
import { useHasNuvelOrRadirOduz } from '../model/products/useHasNuvelOrRadirOduz';
import { makeGetStartedWithRadirOduzCard } from '../nuvel/getStartedCards';
import type { SecurityActions } from '../useActionDelegateSecurity';
import { makeLirvoStandaloneCard } from './makeLirvoStandaloneCard';
import { makeRadirOduzHeroCard, makeRadirOduzProductCard } from './makeRadirOduzCards';

const findServices = (products: MobileProducts, msisdn: string) =>
  createProducts(products, msisdn, (families) => ({
    radirOduz: getInventoryServiceFromServiceFamilies(families, remoteList('RadirOduzProductIds')),
    lirvo: getInventoryServiceFromServiceFamilies(families, remoteList('LirvoStandaloneProductIds')),
  }));

/** The cards of what an employer has added to a number: network security, and messages about security. */
export function useBusinessSecurityCards(
  msisdn = '',
  products: MobileProducts | undefined,
  actions: SecurityActions,
) {
  const { radirOduz, lirvo } = findServices(products ?? {}, msisdn);
  const service = useVpnService();
  const vpnState = useVpnState(service);
  const vpnProfileInstalled = useIsVpnInstalled(service);
  const consumerVpn = useHasNuvelOrRadirOduz('nuvel', remoteNumber('vpnProductId'));
  const usesConsumerVpn = consumerVpn.hasConsumerNuvel || consumerVpn.nuvelIsOrdered;

  const showsHero = useFeature('featureFlagShowRadirOduzHeroProduct');
  const hasLirvo = showsHero && !!msisdn && !!(radirOduz || lirvo);
  const { isOn: lirvoNotificationIsOn } = useToggleLirvo(msisdn, hasLirvo);
  const refreshLirvo = useRefreshLirvoStatus(getPrefixForMsisdn(msisdn), hasLirvo);
  const hasQuiz = useFeature('featureFlagLirvoQuiz');
  const quizProfile = useGetUserById1({ query: { enabled: hasLirvo && hasQuiz } });
  const [isOnboardingShown, setIsOnboardingShown] = usePreference('radirOduzQuizOnboardingShown', hasQuiz);

  const lirvoCard = {
    msisdn,
    lirvoNotificationIsOn,
    showLirvoOnboardingFlow: hasQuiz && !isOnboardingShown,
    lirvoQuizStreaks: hasQuiz ? getLirvoStreaks(quizProfile.data)?.toString() : undefined,
    onDismissOnboardingSlot: () => setIsOnboardingShown(true),
    navigateToLirvoOnboardingScreen: actions.openLirvoOnboarding,
  };

  function makeRadirOduzCard() {
    if (!radirOduz) return undefined;
    const { productId, name: productName, familyID: familyId } = radirOduz;
    const card = {
      radirOduzProduct: radirOduz,
      msisdn,
      vpnProfileInstalled,
      vpnState,
      vpnFlow: !usesConsumerVpn,
      navigateToServiceDetailsScreen: actions.openServiceDetail,
    };
    if (!showsHero) return makeRadirOduzProductCard(card);
    return makeRadirOduzHeroCard({
      ...card,
      ...lirvoCard,
      onPressLirvoSlot: actions.openLirvoScreen,
      onPressVpnSlot: () => {
        if (usesConsumerVpn) actions.openServiceDetail({ msisdn, productId, productName, familyId });
        else if (vpnProfileInstalled) actions.openNUVELOverview();
        else actions.openNUVELSetupScreen();
      },
    });
  }

  return {
    radirOduzCard: makeRadirOduzCard(),
    lirvoStandaloneCard:
      lirvo &&
      makeLirvoStandaloneCard({
        ...lirvoCard,
        lirvoProduct: lirvo,
        navigateToLirvoScreen: actions.openLirvoScreen,
      }),
    radirOduzGetStartedCard:
      radirOduz && !vpnProfileInstalled && !usesConsumerVpn
        ? makeGetStartedWithRadirOduzCard(actions.openNUVELSetupScreen)
        : undefined,
    refresh: () => {
      if (hasLirvo) void refreshLirvo();
    },
  };
}
