import type { DeviceAgreement } from '@/api-client/services/hardware-subscriptions/types';
import { formatDate, getCurrentDate, getMonthsBetweenDates, hasEnd } from '@/core/dates';
import { pricePerMonth } from '@/core/format/pricePerMonth';
import { getString, type TextKey } from '@/core/texts/getString';
import { makeGroup } from '@/framework/content/commonItems';
import type { ContentItem, OptionalItem } from '@/framework/content/types';

/** "14 of 24 installments"; nothing without both ends of the agreement. */
function describeInstallments({ validFrom, validTo }: Partial<DeviceAgreement>): string | undefined {
  if (!validFrom || !hasEnd(validTo)) return undefined;
  const whole = getMonthsBetweenDates(validFrom, validTo);
  const part = Math.min(whole, getMonthsBetweenDates(validFrom, getCurrentDate()));
  return `${getString('generic_part_of_whole__format', { part, whole })} ${getString('AgreementDetailsScreen:installments')}`;
}

const row = (
  key: string,
  text: TextKey,
  textRight: string | undefined,
  look?: { strong: true },
): OptionalItem =>
  textRight && { type: 'canvasListItem', key, props: { textLeft: getString(text), textRight, ...look } };

/** What a device costs a month, and how much of it is paid. */
export function makeAgreementInfoSectionContent(
  imei: string,
  agreement: DeviceAgreement | undefined,
): ContentItem {
  const { validTo, prices } = agreement ?? {};
  const fee = prices?.monthlyListPrice?.value;
  return makeGroup(imei, [
    row('plan_length', 'AgreementDetailsScreen_plan_title', fee ? pricePerMonth(fee) : undefined, {
      strong: true,
    }),
    row('plan_expiry_date', 'generic_valid_to', hasEnd(validTo) ? formatDate(validTo) : undefined),
    row(
      'plan_downpayment',
      'AgreementDetailsScreen:installments_paid',
      describeInstallments(agreement ?? {}),
    ),
    row('plan_imei', 'device_overview_imei', imei),
  ]);
}
