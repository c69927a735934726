import * as z from 'zod/mini';
import type { SalesSupportAnswer } from '@/api-client/services/intelligent-decisions/types';
import { decode, parseJson, validArray, withDefault } from '@/core/decoders';

const text = withDefault(z.string(), () => '');
const offer = z.object({ id: text, title: text, body: text, CTAText: text, CTALink: text });
const offerGroup = z.object({
  /** The number that the offers are for. */
  subject: z.union([z.number(), z.string()]),
  dialogues: withDefault(validArray(offer), () => []),
});
const offersDocument = z.object({
  title: text,
  body: text,
  offers: withDefault(validArray(offerGroup), () => []),
});
export type Offer = z.infer<typeof offer>;
export type OffersDocument = z.infer<typeof offersDocument>;

/** The document in the service's answer, or nothing when there is none that can be read. */
export const parseResponseString = (answer: SalesSupportAnswer | undefined): OffersDocument | undefined =>
  decode(offersDocument, parseJson(answer?.outputs?.[0]?.value));
