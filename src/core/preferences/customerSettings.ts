import * as z from 'zod/mini';
import type { CustomerSetting } from '@/api-client/services/customer-settings/types';
import { handleDates } from '@/core/cache/handleDates';
import { parseJson } from '@/core/decoders';
import * as r from './records';
import { bool, maybeText, number, optional } from './records';
import { language, mode, off, recentOrders, texts } from './schema';

/** What the customer-settings service keeps for a user, in the app's terms. */
const schema = z.object({
  onboardingValues: optional(r.onboardingValues),
  selectedSubscriptionMsisdn: maybeText,
  darkMode: mode,
  shortVippsTimeout: off,
  language,
  customAddressForm: optional(r.addressForm),
  recentlyOrderedInventoryIds: recentOrders,
  dismissedNuvelIdGetStartedCard: optional(bool),
  dismissedNoSubCardSecurityTab: optional(bool),
  shoppingCartContent: z.catch(z.array(r.customerCartItem), () => []),
  addedUsersForSubscriptionSelection: texts,
  lastKnownSubscriptionCount: z.catch(number, 1),
  contactEmail: maybeText,
  contactPhone: maybeText,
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
  trustedNetworksList: texts,
  untrustedNetworkList: texts,
  radirOduzQuizOnboardingShown: off,
  glenvoOnboardingShown: off,
  hasGlenvoOverlayBeenShownThisSession: off,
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
