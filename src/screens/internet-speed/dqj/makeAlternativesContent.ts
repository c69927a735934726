import type { AlternativeProduct } from '@/api-client/services/fixed-consumer/types';
import { getString } from '@/core/texts/getString';
import { makeCard, makeText } from '@/framework/content/commonItems';
import type { ScreenSection, StackItem } from '@/framework/content/types';
import { describePrice, makeChooseButton } from '../makeSpeedCards';
import { getMonthlyPrices } from './alternativeProducts';

const makeCurrentCard = (product: AlternativeProduct): StackItem =>
  makeCard('current', [
    {
      type: 'titleTagline',
      key: 'current_name',
      props: {
        title: product.name,
        tagline: describePrice(getMonthlyPrices(product).price),
        isInteractive: false,
      },
    },
    {
      type: 'statusTag',
      key: 'current_tag',
      props: {
        status: 'info',
        label: getString('ChangeDQJInternetSpeedScreen:current_subscription_tagline'),
        size: 'S',
        showIcon: false,
      },
    },
  ]);

function makeProductOfferCard(product: AlternativeProduct, onChoose: (id: number) => void): StackItem {
  const { price, ordinaryPrice } = getMonthlyPrices(product);
  return makeCard(String(product.productOfferId), [
    {
      type: 'titleTagline',
      key: 'name',
      separatorSize: 'M',
      props: {
        title: product.name,
        tagline: product.texts?.find(({ textName }) => textName === 'ONE_LINE_DESCRIPTION')?.textValue,
        isInteractive: false,
      },
    },
    makeChooseButton(price, ordinaryPrice, () => onChoose(product.productOfferId)),
  ]);
}

/** The products that a line can change to, after the one it has. */
export function makeAlternativesContent(
  products: readonly AlternativeProduct[],
  noOffers: ScreenSection,
  onReadMore: () => void,
  onChoose: (productOfferId: number) => void,
): ScreenSection[] {
  const current = products.find(({ subscribed }) => subscribed);
  const offers = products.filter(({ subscribed, isSelectable }) => !subscribed && isSelectable);
  if (!offers.length) return [noOffers];
  return [
    { key: 'current', data: current ? [makeCurrentCard(current)] : [] },
    {
      key: 'explanation',
      data: [
        makeText('body', getString('ChangeDQJInternetSpeedScreen:body')),
        {
          type: 'canvasButtonDynamic',
          key: 'read_more',
          props: {
            type: 'secondary',
            alignment: 'left',
            label: getString('generic_read_more'),
            onPress: onReadMore,
          },
        },
      ],
    },
    { key: 'offers', data: offers.map((offer) => makeProductOfferCard(offer, onChoose)) },
  ];
}
