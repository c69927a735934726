import * as z from 'zod/mini';
import { decode, validArray, withDefault } from './decoders';
import { stripHTMLFromText } from './format/stripHTMLFromText';
import { maybeText, optional, text } from './preferences/records';
import { lookupText } from './prices';
import { remoteJsonOrDefault, remoteText } from './remote-config/remoteConfig';
import { escapeMarkup, getString, getTextLanguageForAPI } from './texts/getString';

/** One address for all languages, or one for each. An invalid entry doesn't make the others invalid. */
const address = optional(z.union([text, z.object({ NO: maybeText, EN: maybeText })]));
const termsTable = z.object({
  default: maybeText,
  productSpecific: withDefault(validArray(z.object({ productId: z.number(), termsUrl: text })), () => []),
  specificTerms: withDefault(z.record(text, address), (): Record<string, z.infer<typeof address>> => ({})),
});

export interface TermsQuery {
  /** Id of a product that may have terms of its own. */
  id?: number;
  /** "mobileServices" for orders, "dozeZizuvar" for the app's own terms. */
  termsType?: string;
}

export function getTermsUrl({ id, termsType }: TermsQuery = {}): string | undefined {
  const table = decode(termsTable, remoteJsonOrDefault('URLTermsAndConditionsAll'));
  const ofProduct = table?.productSpecific.find(({ productId }) => productId === id);
  if (ofProduct) return ofProduct.termsUrl.replace('{id}', String(id));
  const ofType = termsType ? table?.specificTerms[termsType] : undefined;
  return (typeof ofType === 'object' ? ofType[getTextLanguageForAPI()] : ofType) || table?.default;
}

/** The consent under an order, as rich text. */
export function getTerms({
  productTexts,
  ...query
}: TermsQuery & { productTexts?: Parameters<typeof lookupText>[0] } = {}): string {
  const own = lookupText(productTexts, 'TERMS_AND_CONDITIONS') ?? '';
  // A rich text that an editor has emptied still holds an empty paragraph.
  if (stripHTMLFromText(own).trim()) return own;
  return getString('generic_confirm_order_accept_terms', {
    withdrawalLink: escapeMarkup(remoteText('URLrightOfWithdrawal')),
    termsLink: escapeMarkup(getTermsUrl(query)),
  });
}
