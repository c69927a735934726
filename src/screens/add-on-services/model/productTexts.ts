import type { TextEntry } from '@/api-client/shared-types';
import { lookupText } from '@/core/prices';
import type { ServiceActionType } from './Service';

type Texts = TextEntry[] | undefined;

/** Alternatives are described together, other products each on its own. */
export function getProductDescription(
  productTexts: Texts,
  familyTexts: Texts,
  actionType: ServiceActionType,
): string {
  const ofProduct = lookupText(productTexts, 'PRODUCT_DESCRIPTION');
  const ofFamily = lookupText(familyTexts, 'SUBSCRIPTION_FAMILY_BODYTEXT');
  return (actionType === 'RADIO_BUTTON' ? (ofFamily ?? ofProduct) : (ofProduct ?? ofFamily)) ?? '';
}

export const getProductReadMoreLink = (texts: Texts): string | undefined =>
  lookupText(texts, 'PRODUCT_DESCRIPTION_READ_MORE');
