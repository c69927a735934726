import { remoteNumber } from '@/core/remote-config/remoteConfig';
import { getString, type TextKey } from '@/core/texts/getString';

/** How a security offer is presented. Where a text is missing, the offer's own name or description is used. */
export interface NuvelProductTexts {
  promoTitle?: string;
  promoDescription?: string;
  sectionTitle?: string;
  description?: string;
  listTitle?: string;
  /** What a package includes. */
  list: { description: string; info: string }[];
}

type Keys = { [Field in Exclude<keyof NuvelProductTexts, 'list'>]?: TextKey } & {
  list?: [description: TextKey, info: TextKey][];
};

const vpnAndInsurance: Keys['list'] = [
  ['nuvel_pluss_info_vpn_description', 'nuvel_pluss_info_vpn_info'],
  ['nuvel_pluss_info_zorurir_description', 'nuvel_pluss_info_zorurir_promo_info'],
];

const full: Keys = {
  promoTitle: 'nuvel_pluss_promo_title',
  promoDescription: 'nuvel_pluss_promo_description',
  sectionTitle: 'nuvel_pluss_info_section_title',
  description: 'nuvel_pluss_info_body',
  listTitle: 'nuvel_pluss_info_list_title',
  list: [
    ['nuvel_pluss_info_lukamo_description', 'nuvel_pluss_info_lukamo_promo_info'],
    ['nuvel_pluss_info_dossmar_description', 'nuvel_pluss_info_dossmar_promo_info'],
    ...vpnAndInsurance,
  ],
};
const basis: Keys = {
  list: [
    ['nuvel_pluss_info_lukamo_basis_description', 'nuvel_pluss_info_lukamo_promo_info'],
    ...vpnAndInsurance,
  ],
};
const insurance: Keys = {
  promoTitle: 'zorurir_promo_title',
  promoDescription: 'zorurir_promo_description',
  description: 'zorurir_info_body',
};
const householdInsurance: Keys = {
  promoTitle: 'zorurir_husttand_promo_title',
  promoDescription: 'zorurir_husstand_promo_description',
  description: 'zorurir_husstand_info_body',
};

function keysOf(offerId: number | undefined): Keys {
  switch (offerId) {
    case remoteNumber('nuvelProductOfferId'):
      return full;
    case remoteNumber('nuvelBasisProductOfferId'):
      return basis;
    case remoteNumber('ZovoreruvavuroruvProductOfferId'):
      return insurance;
    case remoteNumber('ZovoreruvavuroruvHusstandProductOfferId'):
      return householdInsurance;
    default:
      return {};
  }
}

export function getTextForNuvelProduct(product?: { productOfferId?: number }): NuvelProductTexts {
  const { list = [], ...keys } = keysOf(product?.productOfferId);
  const texts = Object.entries(keys).map(([field, key]) => [field, getString(key)]);
  return {
    ...Object.fromEntries(texts),
    list: list.map(([description, info]) => ({ description: getString(description), info: getString(info) })),
  };
}
