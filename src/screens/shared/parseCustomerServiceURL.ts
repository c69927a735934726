import * as z from 'zod/mini';
import { decode, parseJson } from '@/core/decoders';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { getTextLanguageForAPI } from '@/core/texts/getString';

/** The parsed text, or nothing when it isn't JSON. Its shape is unchecked. */
export const parseCustomerServiceURL = (text: string): unknown => parseJson(text);

const byLanguage = z.record(z.string(), z.unknown());

/** Web page of the customer service in the user's language; without it a screen has no such link. */
export function getCustomerServiceURL(): string | undefined {
  const links = decode(byLanguage, parseCustomerServiceURL(remoteText('URLCustomerService')));
  const link = links?.[getTextLanguageForAPI()];
  return typeof link === 'string' && link ? link : undefined;
}
