import celebrate from '@assets/overview/celebrate.svg';
import { usePreferencesService } from '@/core/locator/ServiceLocatorContext';
import { isOfferedUntil } from '@/core/preferences/cardExpiry';
import { usePreference } from '@/core/preferences/usePreference';
import { useFeature } from '@/core/remote-config/useFeature';
import { getString } from '@/core/texts/getString';
import { useObservable } from '@/core/useObservable';
import { secondsNow } from '@/platform/clock';
import { dismissalKeys } from '../dismissals';
import { showTooltip } from '../tour/tooltips';
import type { OnboardingModalContent } from '../types';
import { makeOnboardingPromoCard } from './makeOnboardingPromoCard';

const { onboardingModal, onboardingPromo } = dismissalKeys;
/** 500 days, in seconds. */
const offerTime = 43_200_000;

const startTour = () => showTooltip('frontpageOnboarding', 'usage');

/** The dialog that offers the tour, and the card that offers it again later. */
export function useCreateOnboardingModalContent(): OnboardingModalContent {
  const hasTour = useFeature('featureFlagShowFrontpageOnboarding');
  const isMirrored = useFeature('featureFlagCustomerSettingsMigration');
  // Another of the customer's phones may have offered it.
  const areSettingsKnown = useObservable(usePreferencesService().areSettingsMerged$);
  const [times, setTimes] = usePreference('cardExpiryTimes', isMirrored);

  const mayShow = (key: string, { byDefault }: { byDefault: boolean }) =>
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
          visible: mayShow(onboardingModal, { byDefault: true }),
          onDismiss: () => dismiss(onboardingModal),
        }
      : undefined,
    promoCard: {
      content:
        hasTour && mayShow(onboardingPromo, { byDefault: false })
          ? makeOnboardingPromoCard(startFromCard, () => dismiss(onboardingPromo))
          : undefined,
      showPromoCard,
    },
  };
}
