import * as z from 'zod/mini';
import type { CustomerSetting } from '@/api-client/services/customer-settings/types';
import { handleDates } from '@/core/cache/handleDates';
import { parseJson } from '@/core/decoders';
import * as r from './records';
import { bool, maybeText, number, optional } from './records';
import { operatorDecoders } from './schema';

/** What the customer-settings service keeps for a user: many preferences, some of them in a shape of its own. */
const schema = z.object({
  ...operatorDecoders,
  shoppingCartContent: z.catch(z.array(r.customerCartItem), () => []),
  // Only the developers' page depends on these keys. A new card needs none here: the app takes over any card's key, in
  // `syncCustomerSettings`.
  cardExpiryTimes: optional(
    z.object({
      dismissContactInfoReminderCard: optional(number),
      tooltipInvoicesTab: optional(number),
      onboarding_modal_popup: optional(number),
      onboarding_modal_promo_card: optional(number),
      notificationPermissionsCardPersonalOverview: optional(number),
    }),
  ),
  dismissedNewNuvelVpnFeature: optional(bool),
  contactEmail: maybeText,
  contactPhone: maybeText,
});

export type CustomerPreferences = z.infer<typeof schema>;
export type CustomerPreferenceKey = keyof CustomerPreferences;

export const customerPreferenceKeys = Object.keys(schema.shape) as CustomerPreferenceKey[];

export const parseCustomerPreferences = (record: object): CustomerPreferences => schema.parse(record);
export const isCustomerPreferenceKey = (key: string): key is CustomerPreferenceKey =>
  Object.hasOwn(schema.shape, key);

/** Texts are kept as they are (`on`, `nb`), everything else as JSON. */
export const toSettingText = (value: unknown): string =>
  typeof value === 'string' ? value : (JSON.stringify(value) ?? '');

/** A number kept as text, such as a phone number, stays a text. */
export const fromSettingText = (key: CustomerPreferenceKey, value: string): unknown =>
  schema.shape[key] === maybeText ? value : (handleDates(parseJson(value)) ?? value);

/** The service's list as one record; unknown keys are dropped, missing ones take their defaults. */
export const parseCustomerSettings = (settings: readonly Partial<CustomerSetting>[]): CustomerPreferences =>
  parseCustomerPreferences(
    Object.fromEntries(
      settings.flatMap(({ key, value }) =>
        key && value && isCustomerPreferenceKey(key) ? [[key, fromSettingText(key, value)]] : [],
      ),
    ),
  );
