import type { SecurityProductOffer } from '@/api-client/services/security-subscriptions/types';
import { formatShortPrice } from '@/core/format/numbers';
import { getString } from '@/core/texts/getString';
import { makeButton, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { OptionalItem, ScreenSection } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { useTitle } from '@/framework/navigation/useTitle';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { getMonthlyPriceForProduct } from '../model/products/getMonthlyPriceForProduct';
import { getTextForNuvelProduct } from '../model/products/getTextForNuvelProduct';
import { getNuvelProductIconById } from '../model/products/nuvelProducts';
import { getCampaign, useGetTargetProductFromOffers } from './useGetTargetProductFromOffers';

function makePriceRows(offer: SecurityProductOffer): OptionalItem[] {
  const price = getMonthlyPriceForProduct(offer);
  const campaign = getCampaign(offer);
  return [
    {
      type: 'listStrongTextLeftRight',
      key: 'monthly_fee',
      props: {
        textLeft: getString('addon_product_detail_monthly_fee'),
        textRight: price === undefined ? getString('generic_unknown') : formatShortPrice(price),
      },
    },
    campaign?.productName && {
      type: 'highlight',
      key: 'campaign',
      props: { text: campaign.productName, icon: 'StarOutlineIcon' },
    },
  ];
}

function makeOfferSections(offer: SecurityProductOffer): ScreenSection[] {
  const { sectionTitle, description, listTitle, list } = getTextForNuvelProduct(offer);
  return [
    { data: makePriceRows(offer) },
    {
      title: sectionTitle ?? offer.productName,
      data: [description && makeText('description', description)],
    },
    {
      title: listTitle ?? getString('generic_included_services'),
      data: list.map((service) => ({
        type: 'listDescriptionInfoDetailsRight',
        key: service.description,
        props: { ...service, details: '', icon: 'SuccessIcon' },
      })),
    },
  ];
}

/** Presents a security product, before its order. */
export function OrderInfoSecuritySubscriptionScreen({
  params: { productOfferId, subscriptionId },
  navigation,
}: ScreenProps<'OrderInfoSecuritySubscriptionScreen'>) {
  const { targetProduct, offers } = useGetTargetProductFromOffers(productOfferId, subscriptionId);
  useTitle(targetProduct?.productName);

  return (
    <Screen
      layout="default"
      refreshHandlers={[offers.refetch]}
      content={makeScreenContent([
        {
          data: [
            {
              type: 'standaloneProductIcon',
              key: 'product_icon',
              props: { icon: getNuvelProductIconById(productOfferId), size: 'L', align: 'center' },
            },
          ],
        },
        ...(targetProduct ? makeOfferSections(targetProduct) : [{ data: makeMissingContent(offers) }]),
      ])}
      stickyFooter={makeButton('continue', {
        label: getString('generic_continue'),
        disabled: !targetProduct,
        onPress: () =>
          navigation.navigate('OrderSecuritySubscriptionScreen', { productOfferId, subscriptionId }),
      })}
    />
  );
}
