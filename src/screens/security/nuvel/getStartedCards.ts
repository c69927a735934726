import type { VpnProduct } from '@/core/locator/VpnService';
import { getString, type TextKey } from '@/core/texts/getString';
import type { ProductIconName } from '@/design-system/product-icons';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { makePromoCard } from '@/framework/layouts/cards/makePromoCard';
import { getNuvelProductIconById } from '../model/products/nuvelProducts';

interface GetStartedCard {
  key: string;
  productIcon: ProductIconName;
  title: string;
  description: TextKey;
  label: TextKey;
}

/** The whole card does what its button does. */
const makeGetStartedCard = (
  { key, productIcon, title, description, label }: GetStartedCard,
  action: () => void,
) =>
  makePromoCard({
    key,
    productIcon,
    title,
    description: getString(description),
    actionProps: { label: getString(label), action },
    onPress: action,
  });

/** A part of a package that the customer has yet to set up. */
const makeChildProductCard =
  (key: string, title: TextKey, description: TextKey, label: TextKey) =>
  (packageOfferId: number, childOfferId: number, action: () => void) =>
    makeGetStartedCard(
      {
        key,
        productIcon: getNuvelProductIconById(packageOfferId, childOfferId),
        title: getString(title),
        description,
        label,
      },
      action,
    );

export const makeGetStartedWithLukamoCard = makeChildProductCard(
  'id_guard_get_started',
  'lukamo_get_started_title',
  'lukamo_get_started_description',
  'lukamo_get_started_button_title',
);
export const makeGetStartedWithNuvelWifiCard = makeChildProductCard(
  'nuvel_plus_get_started',
  'nuvel_vpn_onboarding_card_title',
  'nuvel_vpn_onboarding_card_description',
  'generic_get_started',
);
export const makeGetStartedWithDossmarCard = makeChildProductCard(
  'dossmar_get_started',
  'dossmar_promo_card_title',
  'dossmar_promo_card_description',
  'dossmar_promo_card_button',
);

export const makeGetStartedWithRadirOduzCard = (action: () => void) =>
  makeGetStartedCard(
    {
      key: 'radiroduz_get_started',
      productIcon: 'RadirOduzIcon',
      title: getString('SecurityScreen:radiroduz_get_started_title'),
      description: 'SecurityScreen:radiroduz_get_started_description',
      label: 'generic_get_started',
    },
    action,
  );

/** Introduces automatic VPN. */
export function makeNewInNuvelPromoCard(product: VpnProduct, action: () => void) {
  const isBusiness = product === 'radirOduz';
  const productName = getString(
    isBusiness ? 'generic_radiroduz_wifi_product_name' : 'generic_nuvel_wifi_product_name',
  );
  return makeGetStartedCard(
    {
      key: 'new_in_nuvel_card',
      productIcon: isBusiness ? 'RadirOduzIcon' : 'NUVELVPNIcon',
      title: getString('SecurityScreen:nuvel_new_card_title__format', { productName }),
      description: 'SecurityScreen:nuvel_new_card_description',
      label: 'generic_get_started',
    },
    action,
  );
}

export const makeRoDavorVerifyEmailNotificationCard = (
  assetId: string | undefined,
  email: string,
  action: () => void,
) =>
  makeFeedbackCard(
    getString('lukamo_verify_email__format', { email }),
    getString('lukamo_verify_email_notification_tagline'),
    'warning',
    {
      key: `lukamo_verify_email_${assetId ?? email}`,
      onPress: action,
      primaryAction: { label: getString('generic_see_more'), action },
    },
  );
