import * as z from 'zod/mini';
import { validArray } from '@/core/decoders';
import { featureOverrideKey, type LocalFeatureFlag, LocalFeatureFlags } from '../remote-config/featureFlags';
import * as r from './records';
import { bool, maybeText, number, optional, text } from './records';

const off = z.catch(bool, false);
const flag = optional(bool);
const texts = z.catch(z.array(text), () => []);
const mode = z.catch(z.enum(['system', 'on', 'off']), 'system');
const language = z.catch(z.enum(['system', 'en', 'nb']), 'system');
const recentOrders = z.catch(z.record(text, r.recentOrder), () => ({}));

const overrides = Object.fromEntries(
  Object.keys(LocalFeatureFlags).map((name) => [featureOverrideKey(name as LocalFeatureFlag), [flag]]),
) as unknown as Record<ReturnType<typeof featureOverrideKey<LocalFeatureFlag>>, readonly [typeof flag]>;

/**
 * "operator": the customer-settings service keeps it too, and its value is taken over after a login. "tabs": a change
 * reaches the other tabs of the browser. Needed for lists and records that every tab adds to, and for what is dismissed.
 */
type Mark = 'operator' | 'tabs';

/**
 * Every preference with its decoder, which gives the default for what doesn't fit. Keys with "_" survive a logout. Some
 * are only kept for the operator's settings or an older version, and read by nothing here.
 */
const rows = {
  _devMode: [off],
  _featureFlagOnlyDevMode: [flag],
  _selectedBackend: [maybeText],
  _extraBackends: [z.catch(validArray(r.backendConfig), () => [])],
  ...overrides,
  // Of flags that can't be overridden any more.
  _featureFlagOnboardingOverride: [flag],
  _fixedAndTVMockDataOverride: [flag],
  _featureFlaglirvoOverride: [flag],
  _featureFlagShowRadirOduzVpnFlowOverride: [flag],
  _devShowImageSource: [off],
  _devShowCurrentTrackingIdentifier: [off],
  _devShowSalesTipDetails: [off],
  _devHideAllowPushMessage: [flag],
  _devShopClient: [optional(z.enum(['iOS', 'android']))],
  _devShopSubType: [optional(z.enum(['bedrift', 'consumer']))],
  _devShopDate: [optional(r.date)],
  _devShopDebugMode: [off],
  _devShowMockOffersContent: [off],
  _devShowVPNConnectionStatus: [off],
  _devDisableQueryRetries: [off],
  _lastLogoutState: [optional(r.logoutOutcome)],
  onboardingValues: [optional(r.onboardingValues), 'operator'],
  selectedSubscriptionMsisdn: [maybeText, 'operator'],
  darkMode: [mode, 'operator'],
  debugLocalization: [off],
  disabledApiEndpoints: [texts],
  disabledApiResourceId: [maybeText],
  disabledApiErrorCode: [maybeText],
  shortVippsTimeout: [off, 'operator'],
  language: [language, 'operator'],
  customAddressForm: [optional(r.addressForm), 'operator'],
  auth: [optional(r.authRecord)],
  pendingAuthConfig: [optional(r.authConfig)],
  /** Customer settings whose change the operator hasn't accepted yet, with the values from before. */
  unsentSettings: [
    z.catch(z.record(text, z.object({ before: z.optional(z.unknown()) })), () => ({})),
    'tabs',
  ],
  /** The operator's old cart and the like have been taken over in this login. */
  areOldRecordsMerged: [off],
  pendingContactInfo: [optional(r.pendingContact), 'tabs'],
  currentFirebaseToken: [maybeText],
  lastSyncedFirebaseToken: [maybeText],
  enableActiveProtectionAfterUpdate: [off],
  veltrumIDSelfServiceURL: [maybeText],
  recentlyOrderedInventoryIds: [recentOrders, 'operator', 'tabs'],
  adobeTarget: [optional(r.personalisation)],
  dismissedNuvelIdGetStartedCard: [flag, 'operator', 'tabs'],
  dismissedNoSubCardSecurityTab: [flag, 'operator', 'tabs'],
  authScopesInfo: [optional(r.scopeRecord)],
  shoppingCartContent: [z.catch(z.array(r.shoppingCartItem), () => []), 'operator', 'tabs'],
  addedUsersForSubscriptionSelection: [texts, 'operator', 'tabs'],
  lastKnownSubscriptionCount: [z.catch(number, 1), 'operator'],
  /** Card key to a time, which means what `cardExpiry.ts` says. */
  cardExpiryTimes: [z.catch(z.record(text, number), () => ({})), 'operator', 'tabs'],
  messagingDeviceToken: [maybeText],
  dismissedSecurityTabOnboarding: [off, 'tabs'],
  dismissedSecurityTabAlert: [off, 'tabs'],
  dismissedNewNuvelVpnFeature: [off, 'operator', 'tabs'],
  trustedNetworksList: [texts, 'operator', 'tabs'],
  untrustedNetworkList: [texts, 'operator', 'tabs'],
  VPNSetupThroughNewFlow: [off],
  nuvelWiFi: [optional(z.enum(['nuvel', 'radirOduz']))],
  nuvelVpnConnectedCardExpiryTime: [optional(r.networkCard)],
  isAbroad: [off],
  analyticsCorrelationId: [maybeText],
  radirOduzQuizOnboardingShown: [off, 'operator', 'tabs'],
  glenvoOnboardingShown: [off, 'operator', 'tabs'],
  hasGlenvoOverlayBeenShownThisSession: [off, 'operator'],
  selectedSubscriptionMsisdnSecurityScreen: [maybeText],
  payments: [z.catch(validArray(r.startedPayment), () => []), 'tabs'],
} satisfies Record<string, readonly [decoder: z.ZodMiniType, ...marks: Mark[]]>;

type Rows = typeof rows;
export type PreferenceKey = keyof Rows;
type Decoders<K extends PreferenceKey> = { -readonly [P in K]: Rows[P][0] };

export const preferenceKeys = Object.keys(rows) as PreferenceKey[];
const keysWith = (mark: Mark) => preferenceKeys.filter((key) => rows[key].some((fact) => fact === mark));
const decodersOf = (keys: readonly PreferenceKey[]) =>
  Object.fromEntries(keys.map((key) => [key, rows[key][0]]));

const schema = z.object(decodersOf(preferenceKeys) as Decoders<PreferenceKey>);
export const operatorDecoders = decodersOf(keysWith('operator')) as Decoders<
  { [K in PreferenceKey]: 'operator' extends Rows[K][number] ? K : never }[PreferenceKey]
>;
export const keysOfAllTabs = keysWith('tabs');

export type Preferences = z.infer<typeof schema>;
export type BackendConfig = z.infer<typeof r.backendConfig>;
export type OpenIdConfig = z.infer<typeof r.openIdConfig>;
export type AuthConfig = z.infer<typeof r.authConfig>;
export type ClientConfig = AuthConfig['clientConfig'];
export type AuthRecord = z.infer<typeof r.authRecord>;
export type OnboardingValues = z.infer<typeof r.onboardingValues>;
export type StartedPayment = z.infer<typeof r.startedPayment>;
export type ShoppingCartItem = z.infer<typeof r.shoppingCartItem>;

/** The whole record: each key has its value where that fits, else its default. */
export const parsePreferences = (record: object): Preferences => schema.parse(record);

/** One key's value, or its default when the value doesn't fit. */
export const parsePreference = <K extends PreferenceKey>(key: K, value: unknown): Preferences[K] =>
  schema.shape[key].parse(value) as Preferences[K];

/** The identity provider's discovery document; throws when a required address is missing. */
export const parseOpenIdConfig = (document: unknown): OpenIdConfig => r.openIdConfig.parse(document);
