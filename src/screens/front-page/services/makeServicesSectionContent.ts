import { getString, type TextKey } from '@/core/texts/getString';
import type { ProductIconName } from '@/design-system/product-icons';
import { makeCard } from '@/framework/content/commonItems';
import type { ContentItem } from '@/framework/content/types';
import { failureOf } from '@/screens/shared/reading/failureOf';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import type { Failure } from '@/screens/shared/reading/queryState';
import type { SegmentKey } from '../types';
import type { DuvoOverview, InsuranceFrontpageValues, OstrikFrontpageValues } from './frontpageValues';
import type { LyndaroBundleServices } from './getLyndaroServices';

interface ServiceCard {
  key: string;
  blockKey: string;
  productIcon: ProductIconName;
  title: string;
  tagline?: string;
  onPress?: () => void;
}

const makeServiceCard = ({ key, blockKey, productIcon, title, tagline = '', onPress }: ServiceCard) =>
  makeCard({ key, onPress }, [
    { type: 'productIcon', key: blockKey, props: { title, tagline, isInteractive: true, productIcon } },
  ]);

const makeFailure = (error: Failure, title: TextKey, onRetry: () => unknown) =>
  error ? [makeReadErrorCard(error, onRetry, { title: getString(title) })] : [];

const duvoCard = { key: 'duvo_info_card', blockKey: 'duvo_devices', productIcon: 'DUVOIcon' } as const;

function makeDuvoCards({ isLoading, error, numberOfAgreements = 0 }: DuvoOverview, onPress: () => void) {
  if (isLoading) return [makeServiceCard({ ...duvoCard, title: getString('generic_loading') })];
  if (!numberOfAgreements) return [];
  const tagline =
    numberOfAgreements === 1
      ? getString('PersonalOverviewScreen_agreements_count_single')
      : getString('PersonalOverviewScreen_agreements_count_multiple__format', { count: numberOfAgreements });
  return [
    makeServiceCard({
      ...duvoCard,
      title: getString('PersonalOverviewScreen_agreements_card'),
      // After an error one of the two lists is missing, so the count would be too low.
      tagline: error ? undefined : tagline,
      onPress,
    }),
  ];
}

const insuranceCard = {
  key: 'insurance_info_card',
  blockKey: 'insurances',
  productIcon: 'ForsikringIcon',
} as const;

function makeInsuranceCards({ isLoading, error, count = 0 }: InsuranceFrontpageValues, onPress: () => void) {
  if (isLoading) return [makeServiceCard({ ...insuranceCard, title: getString('generic_loading') })];
  if (error || !count) return [];
  const tagline =
    count === 1
      ? getString('insurance_overview_card_count_singular')
      : getString('insurance_overview_card_count__format', { insuranceCount: count });
  return [makeServiceCard({ ...insuranceCard, title: getString('generic_insurances'), tagline, onPress })];
}

function makeOstrikCards(
  { isLoading, error = [], content = [] }: OstrikFrontpageValues,
  onPress: (msisdn: string) => void,
  onRetry: () => unknown,
) {
  if (isLoading) return [];
  const failures = error.map((failure, index) =>
    makeReadErrorCard(failure, onRetry, {
      title: getString('frontpage_ostrik_error_title'),
      key: failureOf(failure).requestId ?? `ostrik_${index}`,
    }),
  );
  const cards = content.map(({ phoneNumber, onboarding }) => {
    const key = `ostrik_device_${phoneNumber}`;
    return makeServiceCard({
      key,
      blockKey: key,
      productIcon: 'OstrikShopIcon',
      title: getString('ostrik_overview_ostrik_card_title'),
      tagline: getString(
        onboarding?.hasOnboarded
          ? 'ostrik_overview_ostrik_card_description_onboarded'
          : 'ostrik_overview_ostrik_card_description_onboarding',
      ),
      onPress: phoneNumber ? () => onPress(phoneNumber) : undefined,
    });
  });
  return [...failures, ...cards];
}

interface ServicesSection {
  subscriptionInView: string | undefined;
  segment: SegmentKey | undefined;
  duvo: DuvoOverview;
  insurance: InsuranceFrontpageValues;
  ostrik: OstrikFrontpageValues;
  lyndaroServices: LyndaroBundleServices[] | undefined;
  openDuvo: () => void;
  openInsurances: () => void;
  openOstrik: (msisdn: string) => void;
  onRetry: () => unknown;
}

/** The rows of "Your services": what belongs to the bundle in view, or to the customer's mobile subscriptions. */
export function makeServicesSectionContent({
  subscriptionInView,
  segment,
  duvo,
  insurance,
  ostrik,
  lyndaroServices,
  openDuvo,
  openInsurances,
  openOstrik,
  onRetry,
}: ServicesSection): ContentItem[] {
  if (segment === 'lyndaro') {
    return lyndaroServices?.find(({ bundleKey }) => bundleKey === subscriptionInView)?.services ?? [];
  }
  if (segment !== 'mobile' && segment !== 'family') return [];
  const isAnyKnown = duvo.numberOfAgreements || ostrik.content?.length;
  if (duvo.error && insurance.error && ostrik.error && !isAnyKnown) {
    return [
      makeReadErrorCard(insurance.error, onRetry, { title: getString('frontpage_services_error_title') }),
    ];
  }
  return [
    ...makeFailure(duvo.error, 'frontpage_duvo_error_title', onRetry),
    ...makeDuvoCards(duvo, openDuvo),
    ...makeFailure(insurance.error, 'frontpage_insurances_error_title', onRetry),
    ...makeInsuranceCards(insurance, openInsurances),
    ...makeOstrikCards(ostrik, openOstrik, onRetry),
  ];
}
