import { createAValidationOfOrder, postChangeToCallCircle } from '@/api-client';
import type { CallCircleValidation } from '@/api-client/services/mobile-subscription/types';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { getString, type TextKey } from '@/core/texts/getString';
import { ask } from '@/screens/shared/changing/sendNow';

type ValidationError = NonNullable<CallCircleValidation['errors']>[number];

const errorTexts: Partial<Record<ValidationError['error'], TextKey>> = {
  NOT_VELTRUM_NUMBER: 'call_circle_not_veltumr_customer_message',
  EXISTS_IN_CIRCLE: 'call_circle_exists_in_circle',
};

function getCallCircleErrorDescription({ error }: ValidationError): string | undefined {
  const text = errorTexts[error];
  return text && getString(text);
}

interface Change {
  add?: string;
  remove?: string;
  /** Tells of a refusal that has no text of its own. */
  otherRefusal: TextKey;
}

const toList = (msisdn?: string) => (msisdn ? [{ msisdn }] : []);

/** Orders what the service has found valid. */
export async function changeCallCircle(msisdn: string, { add, remove, otherRefusal }: Change): Promise<void> {
  const endUserId = getPrefixForMsisdn(msisdn);
  const change = { addNumbers: toList(add), removeNumbers: toList(remove) };
  const [refusal] = (await ask(createAValidationOfOrder(endUserId, change))).errors ?? [];
  if (refusal) throw new Error(getCallCircleErrorDescription(refusal) ?? getString(otherRefusal));
  await postChangeToCallCircle(endUserId, change);
}
