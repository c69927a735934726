import { type ValueHolder, valueHolder } from '@/core/ValueHolder';

/** What the browser login came back with. */
export type AuthorizationResult =
  { success: true; code: string; state: string; session_state: string } | { success: false; error: unknown };

export interface LogoutResult {
  ok: boolean;
  /** HTTP status. */
  status: number;
  text: string;
  hasSeenWarning: boolean;
}

export interface AuthService {
  /** Set when the login has ended, so that a late answer has no effect. */
  disabled: boolean;
  /** The last login error, for the login screen. */
  readonly lastError$: ValueHolder<string | undefined>;
  /** `custom` false logs out in the browser instead of through the provider's own endpoint. */
  logout(custom?: boolean): Promise<LogoutResult>;
  finishAuthentication(result: AuthorizationResult): Promise<void>;
  /** Reads what the provider knows of the customer, such as the page of their account, if the login hasn't got it. */
  fetchMissingLinks(): Promise<void>;
  /** The stored token if it may be used now; never waits. */
  tryGetAccessToken(): string | undefined;
  /** A usable token, refreshed first when needed or forced. */
  getAccessToken(force?: boolean): Promise<string>;
}

const placeholderToken = 'test-access-token';

export class TestAuthService implements AuthService {
  disabled = false;
  readonly lastError$ = valueHolder<string | undefined>(undefined);
  async logout(): Promise<LogoutResult> {
    return { ok: true, status: 200, text: 'success!', hasSeenWarning: true };
  }
  async finishAuthentication() {}
  async fetchMissingLinks() {}
  tryGetAccessToken = () => placeholderToken;
  getAccessToken = async () => placeholderToken;
}
