import * as z from 'zod/mini';
import { parseIsoDate } from '@/core/cache/handleDates';

/** The value when it fits, else nothing. */
export const optional = <T extends z.ZodMiniType>(decoder: T) =>
  z.catch(z.optional(decoder), undefined as never);

export const text = z.string();
export const number = z.number();
export const bool = z.boolean();
export const maybeText = optional(text);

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
  iosClientId: maybeText,
  androidClientId: maybeText,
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
  custom_logout_endpoint: maybeText,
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
  firstName: maybeText,
  lastName: maybeText,
  birthDate: maybeText,
  email: maybeText,
  streetName: maybeText,
  streetNumber: maybeText,
  entranceCode: maybeText,
  postalPlace: maybeText,
  postalCode: maybeText,
});

export const onboardingValues = z.object({
  primaryMobileSubscription: maybeText,
  primaryFixedAddress: maybeText,
  lastChanged: optional(date),
});

const cartItemFields = {
  status: z.enum(['complete', 'incomplete']),
  userId: maybeText,
  newSubscriptionProductId: optional(number),
  newSubscriptionName: maybeText,
  msisdn: maybeText,
  type: optional(z.enum(['change', 'new', 'import'])),
  subscriptionType: maybeText,
  oldSubscriptionProductId: optional(number),
};
export const customerCartItem = z.object(cartItemFields);
export const shoppingCartItem = z.object({
  ...cartItemFields,
  customerSegmentId: optional(number),
  simType: optional(z.enum(['MULTI_SIM', 'E_SIM'])),
});

/** A payment that the customer has started, as the device remembers it. `nextPayment` decides how it goes on. */
export const startedPayment = z.object({
  /** A top-up, an invoice or another of the `paymentKinds`. */
  kind: text,
  /** Of the payment app's order or the invoice. */
  id: text,
  /** What is paid for. */
  purchase: text,
  /** The number that it is for, and the add-on; none for an invoice. */
  msisdn: maybeText,
  productId: optional(number),
  productName: maybeText,
  isCorporate: optional(bool),
  /** In kroner. Of an invoice, what remained to be paid before. */
  amount: number,
  startedAt: number,
  progress: z.enum([
    // The customer may still be paying.
    'open',
    // The same for an invoice, after a minute without a result.
    'idle',
    // They have paid, or come back from the payment app, and wait for the result.
    'pending',
    // The result is known. Or an invoice was paid, but had no result within a minute: that may take days.
    'ended',
  ]),
  /** The page that tells the result has been opened, though maybe too early. */
  isShown: optional(bool),
});

export const networkCard = z.object({ networkName: maybeText, expiryTime: number });
export const scopeRecord = z.object({ timestamp: text, appVersion: text, scopes: text });
export const logoutOutcome = z.object({ ok: bool, status: number, hasSeenWarning: bool });
export const pendingContact = z.object({ context: z.enum(['email', 'sms']), value: text });
export const personalisation = z.object({ sessionId: text, sessionIdCreated: number });
