import celebrate from '@assets/overview/celebrate.svg';
import { type RefObject, useEffect, useRef } from 'react';
import { usePreferencesService } from '@/core/locator/ServiceLocatorContext';
import { isOfferedUntil } from '@/core/preferences/cardExpiry';
import { usePreference } from '@/core/preferences/usePreference';
import { useFeature } from '@/core/remote-config/useFeature';
import { getString } from '@/core/texts/getString';
import { useObservable } from '@/core/useObservable';
import type { ContentListHandle } from '@/framework/layouts/ContentList';
import { useHeaderScrollToTopCallback } from '@/framework/navigation/useHeaderScrollToTop';
import { secondsNow } from '@/platform/clock';
import { dismissalKeys } from '../dismissals';
import { makeOnboardingPromoCard } from '../notifications/makeOnboardingPromoCard';
import { showOnboardingTooltips$, showTooltip } from '../tour/tooltips';
import type { OnboardingModalContent } from '../types';

const { onboardingModal, onboardingPromo } = dismissalKeys;
/** 500 days, in seconds. */
const offerTime = 43_200_000;
/** By then the page has scrolled to its top, and the tooltips find their anchors. */
const scrollTime = 1000;

/** Shows the first step of the tour, at the top of the page. */
function useStartTour(list: RefObject<ContentListHandle | null>) {
  const scrollToTop = useHeaderScrollToTopCallback(list);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return () => {
    scrollToTop();
    clearTimeout(timer.current);
    timer.current = setTimeout(() => showOnboardingTooltips$.set(true), scrollTime);
    showTooltip('frontpageOnboarding', 'usage');
  };
}

/** The dialog that offers the tour, and the card that offers it again later. */
export function useCreateOnboardingModalContent(
  list: RefObject<ContentListHandle | null>,
): OnboardingModalContent {
  const hasTour = useFeature('featureFlagShowFrontpageOnboarding');
  const isMirrored = useFeature('featureFlagCustomerSettingsMigration');
  // Another of the customer's phones may have offered it.
  const areSettingsKnown = useObservable(usePreferencesService().areSettingsMerged$);
  const [times, setTimes] = usePreference('cardExpiryTimes', isMirrored);
  const startTour = useStartTour(list);

  const mayShow = (key: string, byDefault: boolean) =>
    isMirrored && areSettingsKnown && isOfferedUntil(times[key], byDefault);
  const dismiss = (key: string) => setTimes((latest) => ({ ...latest, [key]: 0 }));
  const showPromoCard = () =>
    setTimes((latest) => ({
      ...latest,
      [onboardingModal]: 0,
      [onboardingPromo]: secondsNow() + offerTime,
    }));
  const startFromCard = () => {
    startTour();
    dismiss(onboardingPromo);
  };

  return {
    modal: hasTour
      ? {
          title: getString('PersonalOverviewScreen:onboarding_modal_title'),
          description: getString('PersonalOverviewScreen:onboarding_modal_description'),
          visualAsset: { type: 'image', size: 'S', imageSource: celebrate },
          primaryButton: {
            label: getString('PersonalOverviewScreen:onboarding_modal_primary_button'),
            onPress: startTour,
          },
          tertiaryButton: {
            label: getString('PersonalOverviewScreen:onboarding_modal_secondary_button'),
            onPress: showPromoCard,
          },
          visible: mayShow(onboardingModal, true),
          onDismiss: () => dismiss(onboardingModal),
        }
      : undefined,
    promoCard: {
      content:
        hasTour && mayShow(onboardingPromo, false)
          ? makeOnboardingPromoCard(startFromCard, () => dismiss(onboardingPromo))
          : undefined,
      showPromoCard,
    },
  };
}
