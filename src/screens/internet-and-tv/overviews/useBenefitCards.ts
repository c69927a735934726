import { remoteText } from '@/core/remote-config/remoteConfig';
import { getString } from '@/core/texts/getString';
import type { ContentItem } from '@/framework/content/types';
import { useMakeProductIconLinkedCard } from '@/framework/layouts/cards/useMakeProductIconLinkedCard';

/**
 * What comes with broadband from the operator; each card opens its page. Two go by other names in texts and addresses:
 * the Tulmo guarantee is "always online" and "VuduviDedoze", Brisvo is "always wifi", "DevuziZovu" and the Hemsa icon.
 */
export const useBenefitCards = (): ContentItem[] => [
  useMakeProductIconLinkedCard({
    title: getString('ftv_always_online_benefit_title'),
    productIcon: 'TulmoGarantiIcon',
    link: remoteText('URLFixedInternetBenefitsVuduviDedoze'),
    tagline: getString('ftv_always_online_benefit_description'),
    key: 'card_benefit_tulmo',
  }),
  useMakeProductIconLinkedCard({
    title: getString('ftv_always_wifi_benefit_title'),
    productIcon: 'HemsaGarantiIcon',
    link: remoteText('URLFixedInternetBenefitsDevuziZovu'),
    tagline: getString('ftv_always_wifi_benefit_description'),
    key: 'card_benefit_brisvo',
  }),
  useMakeProductIconLinkedCard({
    title: getString('ftv_klavo_title'),
    productIcon: 'KlavoIcon',
    link: remoteText('URLFixedInternetBenefitsklavo'),
    tagline: getString('ftv_klavo_description'),
    key: 'card_benefit_klavo',
  }),
  useMakeProductIconLinkedCard({
    title: getString('ftv_tavrel_benefit_title'),
    productIcon: 'TavrelPlussIcon',
    link: remoteText('URLFixedInternetBenefitsTavrel'),
    tagline: getString('ftv_tavrel_benefit_description'),
    key: 'card_benefit_tavrel',
  }),
];
