import type {
  AvailableInsurance,
  AvailableInsurances,
  Insurance,
  Insurances,
} from '@/api-client/services/hardware-subscriptions/types';
import { getCurrentDate, getRelativeDaysBetween } from '@/core/dates';
import { getDeviceName } from '@/core/format/names';
import { getString } from '@/core/texts/getString';
import { makeCard, makeText } from '@/framework/content/commonItems';
import { makeLoadingSection } from '@/framework/content/makeLoadingSection';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem, OptionalItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { failureWithoutData, type Reading } from '@/screens/shared/reading/queryState';
import { findInsurance } from './findInsurance';
import { makePriceRows } from './insuranceCards';
import { insuranceImageForCategory } from './insuranceIcons';
import {
  getHardwareAvailableInsuranceDisplayPriceTexts,
  getHardwareInsuranceDisplayPriceTexts,
} from './insurancePriceTexts';

interface InsuranceChange {
  imei: string;
  /** Product id of the present insurance. */
  agreementId: string;
  insurances: Reading<Insurances>;
  offers: Reading<AvailableInsurances>;
  customerName?: string;
  onChoose: (productId: number) => void;
  /** Missing without a page of the customer service. */
  onContact?: () => void;
}

function makeDeviceCard({ hardware }: Insurance, customerName: string | undefined): ContentItem {
  const props = {
    hardwareUri: hardware.imageUrl,
    title: getDeviceName(hardware),
    tagline: customerName,
    isInteractive: false,
  };
  return makeCard('device_card', [{ type: 'hardware', key: 'device_image_text', props }]);
}

function makeCurrentCard(insurance: Insurance): ContentItem {
  const props = {
    productIcon: insuranceImageForCategory(insurance.categories?.[0]),
    title: insurance.product?.publicName ?? '',
    tagline: insurance.texts?.oneLineDescription?.value,
    isInteractive: false,
  };
  return makeCard('insurance_card', [
    { type: 'productIcon', key: 'current_insurance_image_text', props },
    ...makePriceRows('current_insurance', getHardwareInsuranceDisplayPriceTexts(insurance)),
  ]);
}

function makeOfferCard(offer: AvailableInsurance, onChoose: InsuranceChange['onChoose']): ContentItem {
  const key = String(offer.productId);
  const choose = () => onChoose(offer.productId);
  const props = {
    productIcon: insuranceImageForCategory(offer.categories?.[0]),
    title: offer.publicName ?? '',
    tagline: offer.texts?.oneLineDescription?.value,
    isInteractive: false,
  };
  return makeScreenStack(
    [
      {
        onPress: choose,
        // The call to action does the same.
        accessibilityRole: 'none',
        blocks: [
          { type: 'productIcon', key: `${key}_image`, props },
          ...makePriceRows(key, getHardwareAvailableInsuranceDisplayPriceTexts(offer)),
          {
            type: 'callToAction',
            key: `${key}_choose`,
            props: { label: getString('generic_choose'), icon: 'ChevronRightIcon', onPress: choose },
          },
        ],
      },
    ],
    key,
  );
}

/** A change ends the campaign price that the device has now, which may have no end of its own. */
function losesCampaign(insurance: Insurance | undefined): boolean {
  const { validTo, prices } = insurance?.campaign ?? {};
  return validTo ? getRelativeDaysBetween(validTo, getCurrentDate()) >= 0 : !!prices;
}

function makeOffers({ offers, onChoose }: InsuranceChange, present: Insurance | undefined): OptionalItem[] {
  if (!offers.data) return [makeReadErrorCard(failureWithoutData(offers), offers.refetch)];
  const cards = (offers.data.products ?? []).map((offer) => makeOfferCard(offer, onChoose));
  return [
    ...cards,
    cards.length > 0 &&
      losesCampaign(present) &&
      makeFeedbackCard(
        getString('insurance_change_campaign_loss_title'),
        getString('insurance_change_campaign_loss_description'),
        'warning',
      ),
  ];
}

export function makeInsuranceChangeContent(change: InsuranceChange) {
  const { imei, agreementId, insurances, offers, customerName, onContact } = change;
  const isLoading = [insurances, offers].some(({ data, error }) => !data && !error);
  if (isLoading) return makeScreenContent([{ data: makeLoadingSection('loading', 'large') }]);

  const current = findInsurance(insurances.data, imei, agreementId);
  const insured = current ?? insurances.data?.insurances?.find(({ hardware }) => hardware?.imei === imei);
  return makeScreenContent([
    {
      key: 'device',
      title: getString('insurance_change_existing_section_title'),
      data: [insured && makeDeviceCard(insured, customerName)],
    },
    {
      key: 'current_insurance',
      title: getString('insurance_change_existing_insurance_section_title'),
      data: insurances.data
        ? [current && makeCurrentCard(current)]
        : [makeReadErrorCard(failureWithoutData(insurances), insurances.refetch)],
    },
    {
      key: 'available_insurance',
      title: getString('insurance_change_available_section_title'),
      // Until the present insurance is read, nobody knows whether the change would cost a campaign price.
      data: insurances.data ? makeOffers(change, insured) : [],
    },
    {
      key: 'cancel',
      title: getString('insurance_change_cancel_section_title'),
      data: [
        makeText('cancel_info', getString('insurance_change_cancel_section_description_plain')),
        {
          type: 'filledButtonBlock',
          key: 'cancel_button',
          props: {
            variant: 'left',
            secondaryTitle: getString('insurance_change_cancel_section_button_label'),
            secondaryOnPress: onContact,
            secondaryDisabled: !onContact,
          },
        },
      ],
    },
  ]);
}
