import type { QueryState } from '@/core/cache/freshness';
import { getString } from '@/core/texts/getString';
import { makeCard } from '@/framework/content/commonItems';
import { makeLoadingSection } from '@/framework/content/makeLoadingSection';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem, OptionalItem, ScreenSection, StackItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { makeProductIconCard } from '@/framework/layouts/cards/makeProductIconCard';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import type { Failure } from '@/screens/shared/reading/queryState';
import { getCountryFlag } from '../model/countryImages';
import { makeAvailableProductCard, makeBoughtProductCards, type OpenService } from './productCards';
import { isMonthly, isOnce, type SoldProduct } from './selectProducts';

interface DataPurchase {
  msisdn: string;
  isCorporate: boolean;
  isSpeedBoost: boolean;
  payment: { selectedIndex: number; onChange: (index: number) => void };
  /** Absent at home. */
  country?: { countryIso: string; name?: string; onClose: () => void };
  canBuyAbroad: boolean;
  offered: SoldProduct[];
  bought: SoldProduct[];
  answers: readonly QueryState[];
  isLoading: boolean;
  error: Failure;
  onRetry: () => unknown;
  onPickCountry: () => void;
  openService: OpenService;
}

function makePaymentSelector({ isCorporate, payment }: DataPurchase): ContentItem {
  const labels = isCorporate
    ? [getString('generic_private'), getString('generic_business')]
    : [getString('services_data_purchase_invoice_label'), getString('services_data_purchase_prepaid_label')];
  const segments = labels.map((label) => ({ label }));
  return { type: 'segmentedButton', key: 'payment', props: { segments, ...payment } };
}

function makeCountryCard({ country, isLoading, onPickCountry }: DataPurchase): OptionalItem {
  if (!country) return undefined;
  const { countryIso, name = isLoading ? getString('generic_loading') : countryIso } = country;
  const props = {
    flagUri: getCountryFlag(countryIso),
    title: name,
    isInteractive: true,
    interactiveIcon: 'EditIcon',
  } as const;
  // Only this part can be pressed: the close button can't be inside another button.
  const picker = makeScreenStack(
    [{ onPress: onPickCountry, blocks: [{ type: 'flag', key: 'country', props }] }],
    'country_picker',
    { canvas: true },
  );
  return makeCard({ key: 'country', onDismiss: country.onClose }, [picker]);
}

const makeAbroadCard = ({ isCorporate, payment, onPickCountry }: DataPurchase): StackItem =>
  makeProductIconCard(getString('services_show_abroad_data_title'), {
    tagline: getString('services_show_abroad_data_description'),
    productIcon: isCorporate && payment.selectedIndex === 0 ? 'WendraFlendoUtlandIcon' : 'FlendoUtlandIcon',
    onPress: onPickCountry,
  });

/** Monthly data has a section of its own; monthly speed has none. */
const findMonthly = ({ offered, isLoading, isSpeedBoost }: DataPurchase) =>
  isLoading || isSpeedBoost ? [] : offered.filter(isMonthly);

function makeOfferCards(purchase: DataPurchase): ContentItem[] {
  const { msisdn, offered, answers, isLoading, error, onRetry, openService } = purchase;
  if (isLoading) return makeLoadingSection('offers');
  const cards = offered
    .filter(isOnce)
    .map((product) => makeAvailableProductCard(msisdn, product, openService));
  if (error) return [...cards, makeReadErrorCard(error, onRetry)];
  if (cards.length || findMonthly(purchase).length) return cards;
  return makeMissingContent(answers, {
    none: (say) =>
      makeFeedbackCard(
        say('services_data_purchase_empty_title'),
        say('services_data_purchase_empty_subtitle'),
        'info',
      ),
  });
}

function getOfferTitle({ country, isLoading }: DataPurchase): string {
  if (!country) return getString('services_data_purchase_section_domestic');
  if (country.name) return getString('services_data_purchase_section_abroad__format', { name: country.name });
  return getString(isLoading ? 'generic_loading' : 'services_data_purchase_section_abroad');
}

const makeOfferSection = (purchase: DataPurchase): ScreenSection => ({
  type: purchase.isSpeedBoost ? 'blank' : 'title',
  key: 'offers',
  title: getOfferTitle(purchase),
  data: makeOfferCards(purchase),
});

/** The data or speed that can be bought for a subscription. */
export function makeDataPurchaseContent(purchase: DataPurchase): ScreenSection[] {
  const { msisdn, bought, isSpeedBoost, canBuyAbroad, openService } = purchase;
  return [
    { key: 'choices', data: [makePaymentSelector(purchase), makeCountryCard(purchase)] },
    {
      key: 'monthly',
      title: getString('DataPurchaseScreen:monthly_addons_section_title'),
      data: findMonthly(purchase).map((product) => makeAvailableProductCard(msisdn, product, openService)),
    },
    makeOfferSection(purchase),
    {
      key: 'bought',
      title: getString('generic_purchased_data_packages'),
      data: bought.flatMap((product) => makeBoughtProductCards(msisdn, product, openService)),
    },
    {
      key: 'abroad',
      title: getString('services_data_purchase_section_abroad'),
      data: canBuyAbroad && !isSpeedBoost ? [makeAbroadCard(purchase)] : [],
    },
  ];
}
