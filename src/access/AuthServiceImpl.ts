import * as z from 'zod/mini';
import { loginWithUrl } from '@/core/browser';
import { captureException } from '@/core/captureException';
import { decode, parseJson } from '@/core/decoders';
import type { AuthorizationResult, AuthService, LogoutResult } from '@/core/locator/AuthService';
import type { ResetApp } from '@/core/locator/ServiceLocator';
import { connectionType$ } from '@/core/networkState';
import type { PreferencesService } from '@/core/preferences/PreferencesService';
import { maybeText } from '@/core/preferences/records';
import type { AuthConfig, AuthRecord } from '@/core/preferences/schema';
import { getString } from '@/core/texts/getString';
import { valueHolder } from '@/core/ValueHolder';
import { now, secondsNow } from '@/platform/clock';
import { setEscalationCompleted } from './acrValues';
import { getTokens, TokenRefusal } from './getTokens';
import { identityRequest } from './identityRequest';
import { customerOf } from './jwt';
import { storeLogin } from './storeLogin';
import { getUnfinishedLogin } from './unfinishedLogin';

/** An access token is renewed this long before it expires. */
const TOKEN_BUFFER_SECONDS = 60;

/**
 * Milliseconds that a renewal of the tokens may take. Its callers wait only for `TOKEN_TIMEOUT`, but the request goes on:
 * the provider may already have replaced the refresh token, and without its answer the customer would be logged out.
 */
const RENEWAL_TIMEOUT = 120_000;

/**
 * Milliseconds that the provider may take to give the tokens for a login's code. It takes the code only once: without an
 * answer the customer has to log in anew.
 */
const LOGIN_TIMEOUT = 60_000;

const selfServiceAnswer = z.object({ uri: maybeText });
const userInfo = z.object({ analytics_uuid: maybeText });

/** Milliseconds that a call waits for the renewal of its token. */
const TOKEN_TIMEOUT = 10_000;

/** Rejects after `TOKEN_TIMEOUT`, but doesn't cancel the request. */
function withTimeout<T>(result: Promise<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('The identity provider takes too long')), TOKEN_TIMEOUT);
    result.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}

const makeRequestBodyForAuthorizationCode = ({ clientConfig, pkceVerifier }: AuthConfig, code: string) =>
  new URLSearchParams({
    client_id: clientConfig.clientId,
    grant_type: 'authorization_code',
    code,
    code_verifier: pkceVerifier,
    redirect_uri: clientConfig.loginRedirect,
  }).toString();

const makeRequestBodyForTokenRefresh = ({ clientConfig, pkceVerifier }: AuthConfig, refreshToken: string) =>
  new URLSearchParams({
    client_id: clientConfig.clientId,
    grant_type: 'refresh_token',
    refresh_token: refreshToken,
    redirect_uri: clientConfig.loginRedirect,
    ...(pkceVerifier && { code_verifier: pkceVerifier }),
  }).toString();

async function readForCustomer<T>(url: string, accessToken: string, decoder: z.ZodMiniType<T>) {
  const headers = { Accept: 'application/json', Authorization: `Bearer ${accessToken}` };
  return decode(decoder, parseJson((await identityRequest(url, { headers })).text));
}

/** The provider's page on which customers manage their login. */
const getSelfServiceURL = async ({ openIdConfig }: AuthConfig, accessToken: string) =>
  (await readForCustomer(openIdConfig.self_service, accessToken, selfServiceAnswer))?.uri;

const getAnalyticsCorrelationId = async ({ openIdConfig }: AuthConfig, accessToken: string) =>
  (await readForCustomer(openIdConfig.userinfo_endpoint, accessToken, userInfo))?.analytics_uuid;

/** Outlives the service: a refused login starts the app over, and the new login screen tells why. */
const lastError$ = valueHolder<string | undefined>(undefined);

function toErrorMessage(error: unknown): string | undefined {
  if (error === undefined || error === null) return undefined;
  return error instanceof Error ? error.message : String(error);
}

export class AuthServiceImpl implements AuthService {
  disabled = false;
  readonly lastError$ = lastError$;
  /** The renewal in progress, which all callers share. */
  private refreshing?: Promise<string>;
  private fetchingLinks?: Promise<void>;

  constructor(
    private readonly prefs: PreferencesService,
    private readonly resetApp: ResetApp,
  ) {}

  async logout(custom = true): Promise<LogoutResult> {
    const record = this.prefs.get('auth');
    if (!record) throw new Error('no auth');
    setEscalationCompleted();
    if (custom) return this.customLogout(record);
    return { ok: true, status: 200, text: await this.endSession(record), hasSeenWarning: true };
  }

  private async customLogout({ idToken, config }: AuthRecord): Promise<LogoutResult> {
    const endpoint = config.openIdConfig.custom_logout_endpoint;
    if (!endpoint) throw new Error('Unable to get logout information');
    const { ok, status, text } = await identityRequest(endpoint, {
      method: 'POST',
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
      body: new URLSearchParams({ id_token_hint: idToken }).toString(),
    });
    return { ok, status, text, hasSeenWarning: false };
  }

  private endSession({ idToken, config }: AuthRecord): Promise<string> {
    const url = new URL(config.openIdConfig.end_session_endpoint);
    url.search = new URLSearchParams({
      id_token_hint: idToken,
      post_logout_redirect_uri: config.clientConfig.logoutRedirect,
    }).toString();
    return loginWithUrl(url.href, 'dozezizuvar');
  }

  async finishAuthentication(result: AuthorizationResult): Promise<void> {
    if (this.disabled) return;
    if (!result.success) return this.lastError$.set(toErrorMessage(result.error));
    this.lastError$.set(undefined);
    try {
      const config = this.prefs.get('pendingAuthConfig');
      this.prefs.remove('pendingAuthConfig');
      // An answer without stored PKCE secrets doesn't belong to a login that this app started.
      if (!config || config.stateValue !== result.state)
        return this.lastError$.set(getString('generic_error'));
      const record = await this.exchangeCode(config, result.code);
      if (this.disabled) return;
      const former = this.prefs.get('auth');
      // Everything in memory belongs to the former customer, so the app starts over for another one.
      if (former && customerOf(former) !== customerOf(record))
        return void this.resetApp({ nextLogin: record });
      storeLogin(this.prefs, record);
      // Not awaited: no other login, such as a step-up, can start before this one is over.
      void this.fetchMissingLinks();
    } finally {
      setEscalationCompleted();
    }
  }

  private async exchangeCode(config: AuthConfig, code: string): Promise<AuthRecord> {
    try {
      return await getTokens(config, makeRequestBodyForAuthorizationCode(config, code), LOGIN_TIMEOUT);
    } catch (error) {
      this.lastError$.set(getString('generic_error_message'));
      this.startOverIfRefused(error);
      throw error;
    }
  }

  async fetchMissingLinks(): Promise<void> {
    if (this.prefs.get('veltrumIDSelfServiceURL') && this.prefs.get('analyticsCorrelationId')) return;
    // A renewal of the tokens, which the read may need itself, asks for them too.
    this.fetchingLinks ??= this.readLinks()
      .catch(captureException)
      .finally(() => {
        this.fetchingLinks = undefined;
      });
    await this.fetchingLinks;
  }

  private async readLinks(): Promise<void> {
    const accessToken = await this.getAccessToken();
    const config = this.prefs.get('auth')?.config;
    if (!config) return;
    const selfServiceURL = await getSelfServiceURL(config, accessToken);
    if (selfServiceURL) this.prefs.set('veltrumIDSelfServiceURL', selfServiceURL);
    const correlationId = await getAnalyticsCorrelationId(config, accessToken);
    if (correlationId) this.prefs.set('analyticsCorrelationId', correlationId);
  }

  tryGetAccessToken(): string | undefined {
    const record = this.prefs.get('auth');
    if (!record) return undefined;
    const isFresh = record.expiryTime - TOKEN_BUFFER_SECONDS > secondsNow();
    return isFresh || connectionType$.get() === 'none' ? record.accessToken : undefined;
  }

  async getAccessToken(force = false): Promise<string> {
    const record = this.prefs.get('auth');
    if (!record) throw new Error('not logged in');
    const token = force ? undefined : this.tryGetAccessToken();
    if (token) return token;
    this.refreshing ??= this.refresh(record).finally(() => {
      this.refreshing = undefined;
    });
    return withTimeout(this.refreshing);
  }

  private async refresh(old: AuthRecord): Promise<string> {
    const { config, refreshToken } = old;
    const startedAt = now();
    const body = makeRequestBodyForTokenRefresh(config, refreshToken);
    const [answer] = await Promise.allSettled([getTokens(config, body, RENEWAL_TIMEOUT)]);
    // The provider may have ended this login because the customer is logging in anew: wait for the new tokens.
    if (answer.status === 'rejected' && answer.reason instanceof TokenRefusal) await getUnfinishedLogin();
    // A new login in the meantime has newer tokens. This answer must neither replace them nor log the user out.
    const current = this.prefs.get('auth');
    if (current && current !== old) return current.accessToken;
    if (answer.status === 'rejected') {
      this.startOverIfRefused(answer.reason);
      throw answer.reason;
    }
    const record = answer.value;
    this.prefs.set('auth', record);
    if (record.expiryTime > secondsNow()) {
      void this.fetchMissingLinks();
      return record.accessToken;
    }
    const error = new Error('Token refresh failed: received expired token');
    captureException(error, {
      refreshDuration: now() - startedAt,
      receivedExpiryTime: record.expiryTime,
      currentTime: secondsNow(),
    });
    throw error;
  }

  /** A refused code or refresh token logs the user out. */
  private startOverIfRefused(error: unknown) {
    // A reset by a disabled service would empty the cache of the customer who is logged in now.
    if (error instanceof TokenRefusal && !this.disabled) void this.resetApp();
  }
}
