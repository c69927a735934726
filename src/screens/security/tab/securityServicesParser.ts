import * as z from 'zod/mini';
import { decode, parseJson, validArray } from '@/core/decoders';
import { maybeText, optional, text } from '@/core/preferences/records';
import type { ProductIconName } from '@/design-system/product-icons';

const entry = z.object({
  productId: z.number(),
  /** This family's card is shown when the subscription doesn't have the product itself. */
  familyId: optional(z.number()),
  showAsActiveWhen: text,
  showAsRecommended: text,
  linkTo: text,
  /** "{msisdn}" in it stands for the subscription's number. */
  deeplink: maybeText,
  icon: optional(z.custom<ProductIconName>((value) => typeof value === 'string')),
  iconUrl: maybeText,
  /** "ysmer" and "kaltor" name the operator's app that the product comes with. */
  _productName: maybeText,
});
const document = z.object({ products: validArray(entry) });

/** One product that the operator wants to show on the security tab. */
export type SecurityProductEntry = z.infer<typeof entry>;

export const securityServicesParser = (json: string): SecurityProductEntry[] =>
  decode(document, parseJson(json))?.products ?? [];
