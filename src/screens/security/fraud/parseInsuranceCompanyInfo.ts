import * as z from 'zod/mini';
import { decode, parseJson, withDefault } from '@/core/decoders';

const noField = () => undefined;
const text = withDefault(z.optional(z.string()), noField);
const contactInfo = z.object({
  phoneNumber: withDefault(z.optional(z.union([z.number(), z.string()])), noField),
  email: text,
  url: text,
});

/** Contact details of the insurer. A field that is missing or makes no sense is left out. */
export type InsuranceCompanyInfo = z.infer<typeof contactInfo>;

/** Reads the remote setting `ContactInfoInsuranceCompanyHELP`; nothing when it holds no record. */
export const parseInsuranceCompanyInfo = (setting: string): InsuranceCompanyInfo | undefined =>
  decode(contactInfo, parseJson(setting));
