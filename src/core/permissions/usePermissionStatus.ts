import { useObservable } from '@/core/useObservable';
import type { PermissionsService } from './PermissionsService';

export const useContactsPermissionStatus = (service: PermissionsService) =>
  useObservable(service.contactsPermissionStatus$);
export const useLocationPermissionStatus = (service: PermissionsService) =>
  useObservable(service.locationPermissionStatus$);
