import * as z from 'zod/mini';
import { parseIsoDate } from '@/core/cache/handleDates';

/** The value when it fits, else nothing. */
export const optional = <T extends z.ZodMiniType>(decoder: T) =>
  z.catch(z.optional(decoder), undefined as never);

export const text = z.string();
export const number = z.number();
export const bool = z.boolean();
const optionalText = optional(text);

/** A date, or the ISO text under which it was stored. */
export const date = z.union([
  z.date(),
  z.pipe(
    z.string().check(z.refine((value) => parseIsoDate(value) !== undefined)),
    z.transform((value: string) => new Date(value)),
  ),
]);

export const backendConfig = z.object({
  id: text,
  iosClientId: optionalText,
  androidClientId: optionalText,
  name: text,
  apiHost: text,
  loginType: text,
});

export const openIdConfig = z.object({
  issuer: text,
  jwks_uri: text,
  authorization_endpoint: text,
  token_endpoint: text,
  userinfo_endpoint: text,
  end_session_endpoint: text,
  check_session_iframe: text,
  revocation_endpoint: text,
  introspection_endpoint: text,
  device_authorization_endpoint: text,
  self_service: text,
  custom_logout_endpoint: optionalText,
});

export const authConfig = z.object({
  pkceVerifier: text,
  stateValue: z.catch(text, ''),
  backendConfig,
  clientConfig: z.object({ clientId: text, loginRedirect: text, logoutRedirect: text, authConfigUrl: text }),
  openIdConfig,
});

export const authRecord = z.object({
  accessToken: text,
  /** Seconds since 1970. */
  expiryTime: number,
  idToken: text,
  refreshToken: text,
  config: authConfig,
});

export const recentOrder = z.object({ orderStatus: z.enum(['LOADING', 'SUCCESS']), expiryTime: number });

export const addressForm = z.object({
  firstName: optionalText,
  lastName: optionalText,
  birthDate: optionalText,
  email: optionalText,
  streetName: optionalText,
  streetNumber: optionalText,
  entranceCode: optionalText,
  postalPlace: optionalText,
  postalCode: optionalText,
});

export const onboardingValues = z.object({
  primaryMobileSubscription: optionalText,
  primaryFixedAddress: optionalText,
  lastChanged: optional(date),
});

const cartItemFields = {
  status: z.enum(['complete', 'incomplete']),
  userId: optionalText,
  newSubscriptionProductId: optional(number),
  newSubscriptionName: optionalText,
  msisdn: optionalText,
  type: optional(z.enum(['change', 'new', 'import'])),
  subscriptionType: optionalText,
  oldSubscriptionProductId: optional(number),
};
export const customerCartItem = z.object(cartItemFields);
export const shoppingCartItem = z.object({
  ...cartItemFields,
  customerSegmentId: optional(number),
  simType: optional(z.enum(['MULTI_SIM', 'E_SIM'])),
});

export const networkCard = z.object({ networkName: optionalText, expiryTime: number });
export const scopeRecord = z.object({ timestamp: text, appVersion: text, scopes: text });
export const logoutOutcome = z.object({ ok: bool, status: number, hasSeenWarning: bool });
export const pendingContact = z.object({ context: z.enum(['email', 'sms']), value: text });
export const personalisation = z.object({ sessionId: text, sessionIdCreated: number });
