import * as z from 'zod/mini';
import { validArray } from '@/core/decoders';
import { featureOverrideKey, type LocalFeatureFlag, LocalFeatureFlags } from '../remote-config/featureFlags';
import * as r from './records';
import { bool, maybeText, number, optional, text } from './records';

export const off = z.catch(bool, false);
const flag = optional(bool);
export const texts = z.catch(z.array(text), () => []);
export const mode = z.catch(z.enum(['system', 'on', 'off']), 'system');
export const language = z.catch(z.enum(['system', 'en', 'nb']), 'system');
export const recentOrders = z.catch(z.record(text, r.recentOrder), () => ({}));

const overrides = Object.fromEntries(
  Object.keys(LocalFeatureFlags).map((name) => [featureOverrideKey(name as LocalFeatureFlag), flag]),
) as Record<ReturnType<typeof featureOverrideKey<LocalFeatureFlag>>, typeof flag>;

/**
 * Every preference with its type and default, in the order the store is read. Keys with "_" survive a logout. Some are
 * only kept for the operator's settings or an older version, and read by nothing here.
 */
const schema = z.object({
  _devMode: off,
  _featureFlagOnlyDevMode: flag,
  _selectedBackend: maybeText,
  _extraBackends: z.catch(validArray(r.backendConfig), () => []),
  ...overrides,
  // Of flags that can't be overridden any more.
  _featureFlagOnboardingOverride: flag,
  _fixedAndTVMockDataOverride: flag,
  _featureFlaglirvoOverride: flag,
  _featureFlagShowRadirOduzVpnFlowOverride: flag,
  _devShowImageSource: off,
  _devShowCurrentTrackingIdentifier: off,
  _devShowSalesTipDetails: off,
  _devHideAllowPushMessage: flag,
  _devShopClient: optional(z.enum(['iOS', 'android'])),
  _devShopSubType: optional(z.enum(['bedrift', 'consumer'])),
  _devShopDate: optional(r.date),
  _devShopDebugMode: off,
  _devShowMockOffersContent: off,
  _devShowVPNConnectionStatus: off,
  _devDisableQueryRetries: off,
  _lastLogoutState: optional(r.logoutOutcome),
  onboardingValues: optional(r.onboardingValues),
  selectedSubscriptionMsisdn: maybeText,
  darkMode: mode,
  debugLocalization: off,
  disabledApiEndpoints: texts,
  disabledApiResourceId: maybeText,
  disabledApiErrorCode: maybeText,
  shortVippsTimeout: off,
  language,
  customAddressForm: optional(r.addressForm),
  auth: optional(r.authRecord),
  pendingAuthConfig: optional(r.authConfig),
  /** Customer settings whose change the operator hasn't accepted yet, with the values from before. */
  unsentSettings: z.catch(z.record(text, z.object({ before: z.optional(z.unknown()) })), () => ({})),
  pendingContactInfo: optional(r.pendingContact),
  currentFirebaseToken: maybeText,
  lastSyncedFirebaseToken: maybeText,
  /** Card key to a time, which means what `cardExpiry.ts` says. */
  cardExpiryTimes: z.catch(z.record(text, number), () => ({})),
  enableActiveProtectionAfterUpdate: off,
  veltrumIDSelfServiceURL: maybeText,
  recentlyOrderedInventoryIds: recentOrders,
  adobeTarget: optional(r.personalisation),
  dismissedNuvelIdGetStartedCard: flag,
  authScopesInfo: optional(r.scopeRecord),
  shoppingCartContent: z.catch(z.array(r.shoppingCartItem), () => []),
  addedUsersForSubscriptionSelection: texts,
  lastKnownSubscriptionCount: z.catch(number, 1),
  dismissedNoSubCardSecurityTab: flag,
  messagingDeviceToken: maybeText,
  dismissedSecurityTabOnboarding: off,
  dismissedSecurityTabAlert: off,
  untrustedNetworkList: texts,
  trustedNetworksList: texts,
  VPNSetupThroughNewFlow: off,
  nuvelWiFi: optional(z.enum(['nuvel', 'radirOduz'])),
  nuvelVpnConnectedCardExpiryTime: optional(r.networkCard),
  isAbroad: off,
  analyticsCorrelationId: maybeText,
  dismissedNewNuvelVpnFeature: off,
  radirOduzQuizOnboardingShown: off,
  glenvoOnboardingShown: off,
  hasGlenvoOverlayBeenShownThisSession: off,
  selectedSubscriptionMsisdnSecurityScreen: maybeText,
  /** Paid invoices of an employer: the service tells nobody but their payer of payments. */
  employerPayments: z.catch(validArray(r.employerPayment), () => []),
  startedPayments: z.catch(validArray(r.startedPayment), () => []),
});

export type Preferences = z.infer<typeof schema>;
export type PreferenceKey = keyof Preferences;
export type BackendConfig = z.infer<typeof r.backendConfig>;
export type OpenIdConfig = z.infer<typeof r.openIdConfig>;
export type AuthConfig = z.infer<typeof r.authConfig>;
export type ClientConfig = AuthConfig['clientConfig'];
export type AuthRecord = z.infer<typeof r.authRecord>;
export type OnboardingValues = z.infer<typeof r.onboardingValues>;
export type StartedPayment = z.infer<typeof r.startedPayment>;
export type ShoppingCartItem = z.infer<typeof r.shoppingCartItem>;

export const preferenceKeys = Object.keys(schema.shape) as PreferenceKey[];

/** The whole record: each key has its value where that fits, else its default. */
export const parsePreferences = (record: object): Preferences => schema.parse(record);

/** One key's value, or its default when the value doesn't fit. */
export const parsePreference = <K extends PreferenceKey>(key: K, value: unknown): Preferences[K] =>
  schema.shape[key].parse(value) as Preferences[K];

/** The identity provider's discovery document; throws when a required address is missing. */
export const parseOpenIdConfig = (document: unknown): OpenIdConfig => r.openIdConfig.parse(document);
