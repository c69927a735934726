import type { MainProduct, SpeedOffer } from '@/api-client/services/productfeasibility/types';
import { capitalize } from '@/core/format/text';
import { getPriceFromFixedSubscription } from '@/core/prices';
import { getString } from '@/core/texts/getString';
import { makeCard } from '@/framework/content/commonItems';
import type { ContentItem, OptionalItem, ScreenSection, StackItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { makeChooseButton } from '../makeSpeedCards';

interface SpeedChoices {
  /** Shown where there is no other speed. */
  noOffers: ScreenSection;
  /** Products whose note on equipment is expanded. */
  expanded: readonly string[];
  onToggle: (productId: string) => void;
  onChoose: (offer: SpeedOffer, type: string, product: MainProduct) => void;
}

function makeSpeedRow({ texts, bandwidth }: MainProduct, key: string): ContentItem {
  const { value, unit } = bandwidth?.upload ?? {};
  return {
    type: 'titleTagline',
    key,
    props: {
      title: texts?.name?.shortText || texts?.name?.text || '',
      tagline: value && unit ? `${value} ${capitalize(unit)} ${getString('generic_upload')}` : undefined,
      isInteractive: false,
    },
  };
}

const makeCurrentSpeed = (product: MainProduct): StackItem =>
  makeCard('currentSpeed', [
    makeSpeedRow(product, 'current_speed_name'),
    {
      type: 'statusTag',
      key: 'current_speed_tag',
      props: {
        status: 'success',
        label: getString('ChangeInternetSpeedScreen:current_speed'),
        size: 'S',
        showIcon: false,
      },
    },
  ]);

const makeEquipmentNote = (isExpanded: boolean, onToggle: () => void): OptionalItem[] => [
  {
    type: 'accordion',
    key: 'equipment_about',
    props: {
      title: getString('ChangeInternetSpeedScreen:equipment_required_about'),
      collapsed: !isExpanded,
      onPress: onToggle,
    },
  },
  isExpanded && {
    type: 'feedback',
    key: 'equipment_note',
    props: {
      state: 'info',
      title: getString('ChangeInternetSpeedScreen:equipment_required_title'),
      description: getString('ChangeInternetSpeedScreen:equipment_required_description'),
    },
  },
];

function makeChoice(product: MainProduct, choices: SpeedChoices, onPress: () => void): StackItem {
  const { productId, equipmentRequired, prices, discounts } = product;
  const { monthlyEffectivePrice, monthlyListPrice, monthlyDiscount } = getPriceFromFixedSubscription(product);
  return makeCard(productId, [
    makeSpeedRow(product, 'speed_name'),
    equipmentRequired && {
      type: 'statusTag',
      key: 'equipment_tag',
      props: {
        status: 'info',
        label: getString('ChangeInternetSpeedScreen_change_speed_equipment_required'),
        size: 'S',
        showIcon: true,
      },
    },
    monthlyDiscount !== undefined && {
      type: 'highlight',
      key: 'campaign',
      props: {
        icon: 'StarOutlineIcon',
        text: discounts?.MONTHLY?.texts?.name?.shortText || getString('generic_campaign'),
      },
    },
    makeChooseButton(prices?.MONTHLY && monthlyEffectivePrice, monthlyListPrice, onPress),
    ...(equipmentRequired
      ? makeEquipmentNote(choices.expanded.includes(productId), () => choices.onToggle(productId))
      : []),
  ]);
}

/** The speeds that a line can change to, after the one it has. */
export function makeSpeedChoices(offers: readonly SpeedOffer[], choices: SpeedChoices): ScreenSection[] {
  const lists = offers.map((offer) => {
    const type = Object.keys(offer.mainProducts).find(Boolean) ?? '';
    return { offer, type, products: offer.mainProducts[type] ?? [] };
  });
  if (!lists.length || lists.some(({ type }) => !type)) return [choices.noOffers];
  const sections = lists.flatMap(({ offer, type, products }): ScreenSection[] => {
    const current = products.find(({ constraints }) => constraints?.subscribed);
    return [
      { key: `current_${offer.offerId}`, data: current ? [makeCurrentSpeed(current)] : [] },
      {
        key: `choices_${offer.offerId}`,
        data: products
          .filter((product) => product !== current)
          .map((product) => makeChoice(product, choices, () => choices.onChoose(offer, type, product))),
      },
    ];
  });
  const hasChoice = lists.some(({ products }) =>
    products.some(({ constraints }) => !constraints?.subscribed),
  );
  if (!hasChoice) return [...sections, choices.noOffers];
  const warning = makeFeedbackCard(
    getString('ChangeInternetSpeedScreen:change_speed_feedback_title'),
    getString('ChangeInternetSpeedScreen:change_speed_feedback_description'),
    'warning',
    { key: 'discount_info' },
  );
  return [...sections, { key: 'warning', data: [warning] }];
}
