import { createContext, useContext } from 'react';
import type { ServiceLocator } from './ServiceLocator';
import { TestServiceLocator } from './TestServiceLocator';

export const ServiceLocatorContext = createContext<ServiceLocator>(new TestServiceLocator());

export const useServiceLocator = () => useContext(ServiceLocatorContext);
export const usePreferencesService = () => useServiceLocator().getPreferencesService();
export const useAuthService = () => useServiceLocator().getAuthService();
export const useAnalyticsService = () => useServiceLocator().getAnalyticsService();
export const useSnackService = () => useServiceLocator().getSnackService();
export const useVpnService = () => useServiceLocator().getVpnService();
export const usePermissionsService = () => useServiceLocator().getPermissionsService();
