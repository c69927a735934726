import type { MobileProduct } from '@/api-client/services/mobile-product/types';
import { formatShortPrice } from '@/core/format/numbers';
import { stripHTMLFromText } from '@/core/format/stripHTMLFromText';
import { getPriceFromMobileProduct, lookupText } from '@/core/prices';
import { remoteList } from '@/core/remote-config/remoteConfig';
import { getString } from '@/core/texts/getString';
import { makeCard, makeSpinner, makeText } from '@/framework/content/commonItems';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { OptionalItem, ScreenSection, StackSlot } from '@/framework/content/types';
import type { checkAmounts } from '@/screens/shared/ordering/checkAmounts';
import { makeRemovalWarning } from '../makeRemovalWarning';
import type { AddOn } from '../model/findAddOn';
import { getProductDescription, getProductReadMoreLink } from '../model/productTexts';
import type { ServiceActionType } from '../model/Service';
import { findShownPrice } from '../model/servicePrices';
import { makeDiscounts } from './makeDiscounts';
import { makeFamilyRadioGroup } from './makeFamilyRadioGroup';

interface ServiceDetails {
  addOn: AddOn;
  actionType: ServiceActionType;
  productName: string;
  /** Set for data that is new each month, though it may be paid once. */
  isMonthlyPrice?: boolean;
  canCancel: boolean;
  /** An order for the product is sent or under way. */
  isChanging: boolean;
  /** A switch or a choice orders at once, so what was free on an earlier visit is read again first. */
  prices: ReturnType<typeof checkAmounts>;
  /** Of several alternatives. */
  selectedProductId?: number;
  onSwitch: () => void;
  onSelect: (product: MobileProduct) => void;
  onReadMore: (link: string) => void;
  onOpenCertificate: () => void;
  onOpenVoiceMail: () => void;
}

function describePrice({ prices, businessPricesAreHidden }: MobileProduct, isKnownMonthly = false) {
  const { monthlyEffectivePrice, monthlyDiscount, oneTimeEffectivePrice } = getPriceFromMobileProduct(prices);
  const isMonthly =
    Boolean(monthlyEffectivePrice?.value || monthlyDiscount) ||
    (isKnownMonthly && !oneTimeEffectivePrice?.value);
  const price = findShownPrice(prices);
  return {
    title: getString(isMonthly ? 'addon_product_detail_monthly_fee' : 'generic_total_one_time_fees'),
    text: businessPricesAreHidden === false && price ? formatShortPrice(price.value) : '',
  };
}

function makeAction(details: ServiceDetails): OptionalItem {
  const { addOn, actionType, isChanging, prices, isMonthlyPrice, onSwitch } = details;
  const { product, isOrderable } = addOn;
  if (isChanging) return makeSpinner('order_indicator');
  if (actionType === 'RADIO_BUTTON') return undefined;
  const canChange = isOrderable || details.canCancel;
  const cannotBeCancelled = getString('addon_product_detail_non_cancelable');
  if (actionType === 'TOGGLE') {
    return makeCard('details_switch', [
      {
        type: 'switchItem',
        key: 'details_item',
        props: {
          description: getString(isOrderable ? 'generic_off' : 'generic_on'),
          selected: !isOrderable,
          info: canChange ? undefined : cannotBeCancelled,
          disabled: !canChange || (isOrderable && !prices.areCurrent),
          onPress: onSwitch,
        },
      },
    ]);
  }
  const price = describePrice(product, isMonthlyPrice);
  if (canChange && !price.text) return undefined;
  return {
    type: 'canvasListItem',
    key: 'details_item',
    props: { strong: true, textLeft: canChange ? price.title : cannotBeCancelled, textRight: price.text },
  };
}

function listRemoved({ addOn, actionType }: ServiceDetails) {
  if (actionType !== 'BUTTON' || !addOn.isOrderable) return [];
  return addOn.excluded.map(({ productId, productName }) => ({ key: String(productId), name: productName }));
}

function makeInformation(details: ServiceDetails): OptionalItem {
  const { actionType, onReadMore, onOpenCertificate } = details;
  const { product, inventoryFamily, offerFamily } = details.addOn;
  const link = getProductReadMoreLink(product.texts);
  const certificate = lookupText(product.texts, 'PROOF_OF_INSURANCE');
  const familyTexts = (inventoryFamily ?? offerFamily)?.texts;
  const description = stripHTMLFromText(getProductDescription(product.texts, familyTexts, actionType));
  const slots: StackSlot[] = [];
  if (description)
    slots.push({
      hideSeparatorLine: !link && !certificate,
      blocks: [makeText('product_description', description)],
    });
  if (link)
    slots.push({
      blocks: [
        {
          type: 'ghostButtonBlock',
          key: 'read_more_button',
          props: {
            variant: 'left',
            secondaryTitle: getString('generic_read_more'),
            secondaryOnPress: () => onReadMore(link),
          },
        },
      ],
    });
  if (certificate)
    slots.push({
      hideSeparatorLine: true,
      blocks: [
        {
          type: 'canvasButtonFixed',
          key: 'proof_of_insurance_button',
          props: {
            type: 'tertiary',
            label: getString('generic_view_insurance_certificate'),
            onPress: onOpenCertificate,
          },
        },
      ],
    });
  return slots.length && makeScreenStack(slots, 'service_detail_screen_info_card', { canvas: true });
}

/** Opens the voicemail settings from the page of the voicemail service. */
function makeVoiceMailSettingsSection(details: ServiceDetails): OptionalItem {
  const { productName, onOpenVoiceMail: onPress } = details;
  const { product, owned } = details.addOn;
  if (!owned || !remoteList('KusvoProductIds').includes(String(product.productId))) return undefined;
  const props = {
    title: getString('ServiceDetailsScreen:product_settings_title__format', { productName }),
    tagline: getString('ServiceDetailsScreen:product_settings_description__format', { productName }),
    isInteractive: true,
  };
  return makeScreenStack(
    [{ onPress, blocks: [{ type: 'titleTagline', key: 'voice_mail_settings_title', props }] }],
    'voice_mail_settings_card',
  );
}

/** What an add-on is, what it costs and, for a switch or a choice, whether the subscription has it. */
export function makeServiceDetails(details: ServiceDetails): ScreenSection[] {
  const { addOn, actionType, isChanging, prices } = details;
  const { product, isOrderable, inventoryFamily, offerFamily } = addOn;
  const ordersAtOnce = actionType === 'RADIO_BUTTON' || (actionType === 'TOGGLE' && isOrderable);
  const parts: OptionalItem[][] = [
    [
      {
        type: 'standaloneProductIcon',
        key: 'product_icon',
        props: {
          icon: actionType === 'TOGGLE' ? 'FallbackPhonePlanAddOnIcon' : 'FallbackVeltrumSpecificIcon',
          iconSource: lookupText(product.texts, 'PRODUCT_OFFER_ICON'),
          size: 'XL',
          align: 'center',
        },
      },
      actionType === 'RADIO_BUTTON' &&
        makeFamilyRadioGroup({
          familyKey: String(product.productId),
          inventoryProducts: inventoryFamily?.products ?? [],
          offerProducts: offerFamily?.products ?? [],
          disabled: isChanging || !prices.areCurrent,
          selectedProductId: details.selectedProductId,
          onSelect: details.onSelect,
        }),
    ],
    [makeAction(details), ordersAtOnce && prices.problem, ...makeDiscounts(product, !isOrderable)],
    makeRemovalWarning(listRemoved(details)),
    [makeInformation(details)],
    [makeVoiceMailSettingsSection(details)],
  ];
  // An empty section would still take up space.
  return parts.filter((rows) => rows.some(Boolean)).map((data) => ({ data }));
}
