import type { Preferences } from '@/core/preferences/schema';
import { usePreference } from '@/core/preferences/usePreference';
import { getNeedsScopeUpdate } from './scopes';

/** Whether somebody is logged in with all rights that the app asks for now; only then are its screens open to them. */
export const isAuthenticated = (
  auth: Preferences['auth'],
  authScopesInfo: Preferences['authScopesInfo'],
): boolean => !!auth && !getNeedsScopeUpdate(authScopesInfo);

export const useIsAuthenticated = () =>
  isAuthenticated(usePreference('auth')[0], usePreference('authScopesInfo')[0]);
