import { useEffect } from 'react';
import { useAuthService } from '@/core/locator/ServiceLocatorContext';

/** Asks the provider for the customer's links if the app was closed too soon at the login, or they were refused. */
export function useFetchMissingLinks(): void {
  const authService = useAuthService();
  useEffect(() => void authService.fetchMissingLinks(), [authService]);
}
