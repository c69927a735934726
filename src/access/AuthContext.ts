import { useEffect, useMemo, useRef } from 'react';
import { isBrowserClosed, isBrowserMissing, loginWithUrl } from '@/core/browser';
import { captureException } from '@/core/captureException';
import { parseJson } from '@/core/decoders';
import type { PreferencesService } from '@/core/preferences/PreferencesService';
import {
  type AuthConfig,
  type BackendConfig,
  type ClientConfig,
  type OpenIdConfig,
  parseOpenIdConfig,
} from '@/core/preferences/schema';
import { getString } from '@/core/texts/getString';
import { valueHolder } from '@/core/ValueHolder';
import { wait } from '@/core/wait';
import { randomBase64Url, randomUuid, sha256Base64Url } from '@/platform/hash';
import { settings } from '@/platform/settings';
import { setEscalationCompleted } from './acrValues';
import { testLogin } from './backends';
import { identityRequest } from './identityRequest';
import { generateScopesString } from './scopes';
import { getUnfinishedLogin, runLogin } from './unfinishedLogin';

/**
 * Gets the address that the login browser ended on, or nothing when the user left it. The login counts as unfinished
 * until the returned promise settles: until then the new scopes aren't stored yet.
 */
export type RedirectHandler = (redirect?: string) => void | Promise<void>;

const scheme = 'dozezizuvar';
const verifierBytes = 64;
/** Milliseconds before each attempt to reach the provider while the user waits for the login page. */
const retryDelays = [0, 1000, 3000];

const createClientConfig = ({ androidClientId, loginType }: BackendConfig): ClientConfig => ({
  clientId: androidClientId ?? 'qrd-mitveltrum-android',
  loginRedirect: `${scheme}://login/`,
  logoutRedirect: `${scheme}://logout/`,
  authConfigUrl: loginType === testLogin ? settings.testIdentityDiscovery : settings.identityDiscovery,
});

function createAuthUrl(config: AuthConfig, skipSSO: boolean, acrValues: readonly string[]): string {
  const { clientConfig, openIdConfig, pkceVerifier, stateValue } = config;
  const url = new URL(openIdConfig.authorization_endpoint);
  url.search = new URLSearchParams({
    client_id: clientConfig.clientId,
    response_type: 'code',
    code_challenge: sha256Base64Url(pkceVerifier),
    code_challenge_method: 'S256',
    redirect_uri: clientConfig.loginRedirect,
    scope: generateScopesString(),
    state: stateValue,
    ...(skipSSO && { prompt: 'login' }),
    ...(acrValues.length > 0 && { acr_values: acrValues.join(' ') }),
  }).toString();
  return url.href;
}

/** The browser's part of a login: from the button to the address that the provider sends the user back to. */
export class AuthContext {
  /** A login was asked for, and its browser hasn't opened yet. */
  readonly authRequested$ = valueHolder(false);
  /** Why the last login didn't get as far as the login page: no browser, or no answer from the provider. */
  readonly lastError$ = valueHolder<string | undefined>(undefined);
  private readonly clientConfig: ClientConfig;
  private configTask?: Promise<OpenIdConfig>;
  private request?: object;

  constructor(
    private readonly backendConfig: BackendConfig,
    private readonly prefs: PreferencesService,
    private readonly callbackHandler: RedirectHandler,
    private readonly isScopeUpdate: boolean,
  ) {
    this.clientConfig = createClientConfig(backendConfig);
  }

  /** Fetches ahead what the login needs; for a scope update the browser opens without a tap. */
  start(): void {
    const unfinished = getUnfinishedLogin();
    if (this.isScopeUpdate && !unfinished) this.startAuthentication(false);
    // A failure shows when the user logs in, which fetches again.
    else this.maybeRunConfigTask().catch(() => undefined);
    // The screen was mounted again while the browser was open. This tells it that the login has ended.
    if (this.isScopeUpdate) unfinished?.then(() => this.callbackHandler()).catch(captureException);
  }

  /** Cancels a login whose browser hasn't opened yet. */
  stop(): void {
    this.request = undefined;
    this.authRequested$.set(false);
  }

  /** With `skipSSO` the provider shows its login form even if it has a session. */
  startAuthentication = (skipSSO: boolean, acrValues: readonly string[] = []): void => {
    const request = {};
    this.request = request;
    this.authRequested$.set(true);
    const isCurrent = () => this.request === request;
    this.authenticate(skipSSO, acrValues, isCurrent).catch((error) => {
      captureException(error);
      if (!isCurrent()) return;
      this.stop();
      this.lastError$.set(getString('generic_error_message'));
    });
  };

  private async authenticate(skipSSO: boolean, acrValues: readonly string[], isCurrent: () => boolean) {
    const openIdConfig = await this.runConfigTaskWithRetries(isCurrent);
    if (!openIdConfig || !isCurrent()) return;
    // After a second tap: a new login would replace the stored `state`, which the answer to the first one needs.
    if (getUnfinishedLogin()) return this.stop();
    const { backendConfig, clientConfig } = this;
    const config: AuthConfig = {
      pkceVerifier: randomBase64Url(verifierBytes),
      stateValue: randomUuid(),
      backendConfig,
      clientConfig,
      openIdConfig,
    };
    const url = createAuthUrl(config, skipSSO, acrValues);
    this.prefs.set('pendingAuthConfig', config);
    this.stop();
    await runLogin(() => this.openBrowser(url));
  }

  private async openBrowser(url: string) {
    let redirect: string | undefined;
    try {
      redirect = await loginWithUrl(url, scheme);
    } catch (error) {
      if (isBrowserMissing(error)) return this.lastError$.set(getString('login_no_browser'));
      if (!isBrowserClosed(error)) {
        captureException(error);
        return this.lastError$.set(getString('generic_error_message'));
      }
    }
    this.lastError$.set(undefined);
    await this.callbackHandler(redirect);
  }

  /** The provider's addresses: fetched once, and again after a failure. */
  private maybeRunConfigTask(): Promise<OpenIdConfig> {
    this.configTask ??= this.fetchOpenIdConfig().catch((error) => {
      this.configTask = undefined;
      throw error;
    });
    return this.configTask;
  }

  private async runConfigTaskWithRetries(isCurrent: () => boolean): Promise<OpenIdConfig | undefined> {
    let failure: unknown;
    for (const delay of retryDelays) {
      await wait(delay);
      if (!isCurrent()) return undefined;
      try {
        return await this.maybeRunConfigTask();
      } catch (error) {
        failure = error;
      }
    }
    throw failure;
  }

  private async fetchOpenIdConfig(): Promise<OpenIdConfig> {
    const { status, text } = await identityRequest(this.clientConfig.authConfigUrl);
    if (status !== 200) throw new Error(`bad status: ${status}`);
    return parseOpenIdConfig(parseJson(text));
  }
}

/** The login of a screen. Closing the screen cancels a login whose browser hasn't opened yet, and a pending step-up. */
export function useAuthContext(
  backendConfig: BackendConfig,
  prefs: PreferencesService,
  callbackHandler: RedirectHandler,
  isScopeUpdate: boolean,
): AuthContext {
  // Kept in a ref: a handler that changes on every render must not recreate the context and end the login.
  const handler = useRef(callbackHandler);
  useEffect(() => {
    handler.current = callbackHandler;
  }, [callbackHandler]);
  const context = useMemo(
    () => new AuthContext(backendConfig, prefs, (redirect) => handler.current(redirect), isScopeUpdate),
    [backendConfig, prefs, isScopeUpdate],
  );
  useEffect(() => {
    context.start();
    return () => {
      context.stop();
      setEscalationCompleted();
    };
  }, [context]);
  return context;
}
