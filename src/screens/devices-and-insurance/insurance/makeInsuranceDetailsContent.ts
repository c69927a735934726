import type { Insurance } from '@/api-client/services/hardware-subscriptions/types';
import { formatDate, hasEnd } from '@/core/dates';
import { pricePerMonth } from '@/core/format/pricePerMonth';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { getString, type TextKey } from '@/core/texts/getString';
import { makeButton, makeCard } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import type { ContentItem, OptionalItem } from '@/framework/content/types';
import { makeDescriptionSection, makeFactsSection, makeHeroSection } from './insuranceCards';
import { getHardwareInsuranceDisplayPriceTexts } from './insurancePriceTexts';

interface InsuranceDetails {
  insurance: Insurance;
  /** There is a certificate. */
  hasProof: boolean;
  canChange: boolean;
  onShowProof: () => void;
  onChange: () => void;
  openLink: (address: string) => void;
}

/** The web page about what the insurance covers. */
function getCoverageLink({ categories }: Insurance): string {
  if (categories?.includes('SCREEN_INSURANCES')) return remoteText('urlInsuranceCoverageScreenInsurances');
  return categories?.includes('PLUS_INSURANCES') ? remoteText('urlInsuranceCoveragePlusInsurances') : '';
}

const shortcut = (
  key: string,
  text: TextKey,
  icon: 'ExternalLinkIcon' | 'ChevronRightIcon',
  onPress: () => void,
): ContentItem => ({
  type: 'linkGroupItem',
  key,
  props: { text: getString(text), icon, onPress },
});

function makeShortcuts(details: InsuranceDetails): OptionalItem[] {
  const { insurance, hasProof, canChange, openLink } = details;
  const coverage = getCoverageLink(insurance);
  const terms = insurance.texts?.subscriptionTerms?.value;
  return [
    coverage &&
      shortcut(
        'insurance_coverage_shortcut',
        'HandSetInsuranceDetailsScreen:insurance_coverage_action',
        'ExternalLinkIcon',
        () => openLink(coverage),
      ),
    terms &&
      shortcut(
        'insurance_terms_shortcut',
        'HandSetInsuranceDetailsScreen:insurance_terms_action',
        'ExternalLinkIcon',
        () => openLink(terms),
      ),
    hasProof &&
      insurance.allowedActions?.includes('SEE_PROOF_OF_INSURANCE') &&
      shortcut(
        'proof_of_insurance_shortcut',
        'generic_view_insurance_certificate',
        'ChevronRightIcon',
        details.onShowProof,
      ),
    canChange &&
      shortcut(
        'change_insurance_shortcut',
        'HandSetInsuranceDetailsScreen:change_insurance_action',
        'ChevronRightIcon',
        details.onChange,
      ),
  ];
}

function makeFacts({ product, validTo }: Insurance, price: number | undefined): OptionalItem[] {
  const name = product?.publicName;
  return [
    name && {
      type: 'listStrongTextLeftRight',
      key: 'overview_name_price',
      props: { textLeft: name, textRight: price === undefined ? '' : pricePerMonth(price) },
    },
    hasEnd(validTo) && {
      type: 'listTextLeftRight',
      key: 'overview_valid',
      props: { textLeft: getString('generic_valid_to'), textRight: formatDate(validTo) },
    },
  ];
}

export function makeInsuranceDetailsContent(details: InsuranceDetails) {
  const { insurance, openLink } = details;
  const prices = getHardwareInsuranceDisplayPriceTexts(insurance);
  const { hardware, product, texts } = insurance;
  const claimPage = remoteText('URLreportInsuranceClaim');
  return makeScreenContent([
    makeHeroSection(insurance.categories),
    makeFactsSection(makeFacts(insurance, prices.price), [
      prices.effectivePriceDisplayText,
      prices.ordinaryPricePerMonthDisplayText,
    ]),
    {
      key: 'device_overview',
      title: getString('HandSetInsuranceDetailsScreen:insured_device'),
      data: [
        hardware?.model &&
          makeCard('device_card', [
            {
              type: 'hardware',
              key: 'device_image_text',
              props: {
                title: hardware.model,
                tagline: product?.publicName,
                hardwareUri: hardware.imageUrl,
                isInteractive: false,
              },
            },
          ]),
      ],
    },
    makeDescriptionSection(texts?.productDescription?.value, openLink),
    {
      key: 'report_claim',
      data: [
        claimPage &&
          makeButton('claim_button', {
            label: getString('HandSetInsuranceDetailsScreen:report_claim_action'),
            onPress: () => openLink(claimPage),
          }),
      ],
    },
    { key: 'shortcuts', title: getString('generic_shortcuts'), data: makeShortcuts(details) },
  ]);
}
