import type { PartnerContent } from '@/api-client/services/lyndaro/types';
import type { SubscribedPlanVariantPartnerId } from '@/api-client/value-sets';
import { local } from '../people/build/text';

const names: Partial<Record<SubscribedPlanVariantPartnerId, string>> = {
  viaplay: 'Viaplay',
  max: 'Max',
  netflix: 'Netflix',
  tv2: 'TV 2 Play',
  skyshowtime: 'SkyShowtime',
  storytel: 'Storytel',
};

/** How each streaming partner is presented. */
export const partners: PartnerContent[] = Object.entries(names).map(([partnerId, partnerName]) => ({
  partnerId: partnerId as SubscribedPlanVariantPartnerId,
  partnerName,
  logo: { src: local(`/images/logos/${partnerId}.png`) },
}));
