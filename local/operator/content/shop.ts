import type { ItemKind, PropsOf } from '@/framework/content/types';
import { both, local } from '../people/build/text';

/** The app opens an item's `link` when the item is pressed. */
const item = <Kind extends ItemKind>(type: Kind, key: string, props: PropsOf<Kind> & { link?: string }) => ({
  type,
  key,
  props,
});
const section = (key: string, title: string, ...data: object[]) => ({ type: 'title', key, title, data });
const card = (key: string, link: string, ...blocks: object[]) => ({
  type: 'stack',
  key,
  props: { slots: [{ blocks, link }] },
});
const offer = (key: string, link: string, title: string, description: string) =>
  card(key, link, item('titleDescriptionText', `${key}Text`, { title, description }));

const order = 'dozezizuvar://shop/order-subscription';

const hero = { type: 'HERO', key: 'hero', image: local('/images/shop/campaign.png'), link: order };

const privateOffers = (hasNuvel: boolean) => [
  hero,
  section(
    'plans',
    both('Mobilabonnement', 'Mobile plans'),
    offer(
      'unlimited',
      order,
      both('Ubegrenset data', 'Unlimited data'),
      both('Fra 469 kr i måneden', 'From NOK 469 a month'),
    ),
    offer(
      'young',
      order,
      both('Under 30?', 'Under 30?'),
      both('Da er prisen lavere', 'Then the price is lower'),
    ),
  ),
  section(
    'more',
    both('Mer for deg', 'More for you'),
    offer(
      'offers',
      'dozezizuvar://shop/mine-tilbud',
      both('Mine tilbud', 'My offers'),
      both('Det vi har satt av til deg', 'What we have set aside for you'),
    ),
    ...(hasNuvel
      ? []
      : [
          offer(
            'security',
            'dozezizuvar://security',
            both('Trygghetspakken', 'The security package'),
            both('Forsikring og varsling i ett', 'Insurance and alerts in one'),
          ),
        ]),
  ),
];

const businessOffers = [
  section(
    'business',
    both('For bedriften', 'For your business'),
    offer(
      'help',
      local('/web/bedrift/kundeservice'),
      both('Snakk med en rådgiver', 'Talk to an adviser'),
      both('Vi finner riktig avtale for dere', 'We find the right agreement for you'),
    ),
  ),
];

/** What the shop tab shows. */
export const shopContent = (search: URLSearchParams) =>
  search.get('subType') === 'bedrift' ? businessOffers : privateOffers(search.get('hasNuvel') === 'yes');
