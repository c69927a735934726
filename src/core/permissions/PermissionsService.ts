import { type ValueHolder, valueHolder } from '@/core/ValueHolder';
import type { PermissionStatus } from '@/platform/types';

/** The device permissions that screens depend on; location means while the app is in use. */
export interface PermissionsService {
  readonly contactsPermissionStatus$: ValueHolder<PermissionStatus>;
  readonly locationPermissionStatus$: ValueHolder<PermissionStatus>;
  deinit(): void;
  openApplicationSettings(): void;
  /** Reads the status without asking the user. */
  contactsPermissionStatus(): Promise<PermissionStatus>;
  locationPermissionStatus(): Promise<PermissionStatus>;
  requestContactsPermission(): Promise<PermissionStatus>;
  requestLocationPermission(): Promise<PermissionStatus>;
}

const undetermined = async (): Promise<PermissionStatus> => 'undetermined';

export class NullPermissionsService implements PermissionsService {
  readonly contactsPermissionStatus$ = valueHolder<PermissionStatus>('undetermined');
  readonly locationPermissionStatus$ = valueHolder<PermissionStatus>('undetermined');
  deinit() {}
  openApplicationSettings() {}
  contactsPermissionStatus = undetermined;
  locationPermissionStatus = undetermined;
  requestContactsPermission = undetermined;
  requestLocationPermission = undetermined;
}
