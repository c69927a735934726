import { remoteText } from '@/core/remote-config/remoteConfig';
import { getString } from '@/core/texts/getString';
import type { ContentItem } from '@/framework/content/types';
import { useMakeProductIconLinkedCard } from '@/framework/layouts/cards/useMakeProductIconLinkedCard';

/** What comes with broadband from the operator; each card opens its page. */
export const useBenefitCards = (): ContentItem[] => [
  useMakeProductIconLinkedCard(
    getString('ftv_always_online_benefit_title'),
    'TulmoGarantiIcon',
    remoteText('URLFixedInternetBenefitsVuduviDedoze'),
    getString('ftv_always_online_benefit_description'),
    'card_benefit_tulmo',
  ),
  useMakeProductIconLinkedCard(
    getString('ftv_always_wifi_benefit_title'),
    'HemsaGarantiIcon',
    remoteText('URLFixedInternetBenefitsDevuziZovu'),
    getString('ftv_always_wifi_benefit_description'),
    'card_benefit_brisvo',
  ),
  useMakeProductIconLinkedCard(
    getString('ftv_klavo_title'),
    'KlavoIcon',
    remoteText('URLFixedInternetBenefitsklavo'),
    getString('ftv_klavo_description'),
    'card_benefit_klavo',
  ),
  useMakeProductIconLinkedCard(
    getString('ftv_tavrel_benefit_title'),
    'TavrelPlussIcon',
    remoteText('URLFixedInternetBenefitsTavrel'),
    getString('ftv_tavrel_benefit_description'),
    'card_benefit_tavrel',
  ),
];
