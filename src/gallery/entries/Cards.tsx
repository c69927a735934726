import { View } from '@/design-system/elements/View';
import { renderComponent, renderLoadingComponent } from '@/framework/content/renderComponent';
import type { StackItem } from '@/framework/content/types';
import { makeAvatarCard } from '@/framework/layouts/cards/makeAvatarCard';
import {
  makeCarouselPromoCard,
  makeLoadingCarouselPromoCard,
} from '@/framework/layouts/cards/makeCarouselPromoCard';
import { getGenericErrorCard, makeErrorCard } from '@/framework/layouts/cards/makeErrorCard';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { makeFTVSubscriptionUsersCard } from '@/framework/layouts/cards/makeFTVSubscriptionUsersCard';
import { makeHardwareIconCard } from '@/framework/layouts/cards/makeHardwareIconCard';
import { makeHeroImagePromoCard } from '@/framework/layouts/cards/makeHeroImagePromoCard';
import { makeOtherAppCard } from '@/framework/layouts/cards/makeOtherAppCard';
import {
  makeLoadingProductIconCard,
  makeProductIconCard,
} from '@/framework/layouts/cards/makeProductIconCard';
import { makeProductIconRightTitleTaglineDescriptionCard } from '@/framework/layouts/cards/makeProductIconRightTitleTaglineDescriptionCard';
import { makePromoCard, makePromoCardWithoutIcon } from '@/framework/layouts/cards/makePromoCard';
import type { Example } from '../types';

const press = () => {};
const more = 'Beskytter deg mot svindel, skadelige nettsider og uønskede anrop, hjemme og ute.';
const action = { label: 'Les mer', action: press };
const callToAction = { label: 'Bestill', onPress: press };

const cards: Record<string, StackItem> = {
  product: makeProductIconCard('Mobil Fri+', {
    productIcon: 'FallbackPhonePlanIcon',
    tagline: '412 34 567',
    onPress: press,
    details: '549,-/md.',
  }),
  'product with call to action': makeProductIconCard('VPN', {
    productIcon: 'VPNIcon',
    tagline: 'Trygt nett',
    onPress: press,
    callToAction,
  }),
  'product that is on': makeProductIconCard('VPN', {
    productIcon: 'VPNIcon',
    tagline: 'Trygt nett',
    onPress: press,
    settingState: true,
  }),
  avatar: makeAvatarCard({
    title: 'Kari Nordmann',
    initials: 'KN',
    tagline: 'Eier',
    onPress: press,
  }),
  error: makeErrorCard('Noe gikk galt', more, {
    info: 'Feilkode 500',
    action: { title: 'Prøv igjen', action: press },
  }),
  'generic error': getGenericErrorCard(),
  users: makeFTVSubscriptionUsersCard('Brukere', [
    { id: '1', fullName: 'Kari Nordmann', userRoles: ['OWNER', 'PAYER'] },
    { id: '2', fullName: 'Ola Nordmann', userRoles: ['USER'] },
  ]),
  hardware: makeHardwareIconCard({
    title: 'Telefon',
    hardwareUri: '',
    tagline: '256 GB',
    statusTagText: 'Venter',
    callToActionProps: callToAction,
  }),
  'product on the right': makeProductIconRightTitleTaglineDescriptionCard('Fiber 500', {
    tagline: 'Hjemme',
    productIcon: 'FiberIcon',
    description: more,
    ordinaryPrice: 799,
    discountedPrice: 599,
    buttonAction: action,
  }),
  promotion: makePromoCard({
    title: 'Trygg på nett',
    description: more,
    actionProps: action,
    productIcon: 'VPNIcon',
    onDismiss: press,
  }),
  'promotion with a small icon': makePromoCard({
    title: 'Trygg på nett',
    description: more,
    actionProps: action,
    uIIcon: 'SecurityIcon',
  }),
  'promotion without icon': makePromoCardWithoutIcon({ title: 'Trygg på nett', description: more, action }),
  'promotion in a carousel': makeCarouselPromoCard({
    title: 'Trygg på nett',
    description: more,
    productIcon: 'VPNIcon',
    action,
  }),
  'other app': makeOtherAppCard({
    title: 'Lirvo',
    tagline: 'Strømming',
    productIcon: 'LirvoIcon',
    callToActionProps: callToAction,
    onPress: press,
    status: {
      details: 'Aktiv',
    },
  }),
  'hero image': makeHeroImagePromoCard({
    imageSource: { uri: '' },
    title: 'Nyhet',
    description: more,
    onPress: press,
    onDismiss: press,
  }),
  ...Object.fromEntries(
    (['info', 'success', 'warning', 'critical'] as const).map((state) => [
      `feedback ${state}`,
      makeFeedbackCard('Fakturaen er betalt', more, state, {
        onDismiss: press,
        info: 'Kode 12',
        key: state,
        primaryAction: action,
        secondaryAction: action,
      }),
    ]),
  ),
};

const loading = [makeLoadingProductIconCard('product'), makeLoadingCarouselPromoCard()];

export const examples: Example[] = [
  ...Object.entries(cards).map(([name, card]) => ({
    name,
    draw: () => <View>{renderComponent(card)}</View>,
  })),
  ...loading.map((card) => ({
    name: `loading ${card.key}`,
    draw: () => <View>{renderLoadingComponent(card)}</View>,
  })),
];
