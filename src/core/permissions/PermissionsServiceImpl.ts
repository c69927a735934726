import { captureException } from '@/core/captureException';
import { type ValueHolder, valueHolder } from '@/core/ValueHolder';
import { appStateService } from '@/platform/appState';
import { permissions } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/types';
import type { PermissionsService } from './PermissionsService';

type Kind = 'contacts' | 'location';

/** Follows the permissions; they may change in the system's settings while the app is in the background. */
export class PermissionsServiceImpl implements PermissionsService {
  readonly contactsPermissionStatus$ = valueHolder<PermissionStatus>('undetermined');
  readonly locationPermissionStatus$ = valueHolder<PermissionStatus>('undetermined');
  private readonly holders: Record<Kind, ValueHolder<PermissionStatus>> = {
    contacts: this.contactsPermissionStatus$,
    location: this.locationPermissionStatus$,
  };
  readonly deinit: () => void;

  constructor() {
    this.readAll();
    this.deinit = appStateService.subscribe((state) => {
      if (state === 'active') this.readAll();
    });
  }

  openApplicationSettings(): void {
    permissions.openSettings();
  }

  contactsPermissionStatus = () => this.read('contacts');
  locationPermissionStatus = () => this.read('location');
  requestContactsPermission = () => this.request('contacts');

  async requestLocationPermission(): Promise<PermissionStatus> {
    if (this.locationPermissionStatus$.get() !== 'denied') return this.request('location');
    // The system asks only once; after a refusal the user has to turn it on there.
    this.openApplicationSettings();
    return this.read('location');
  }

  private readAll(): void {
    void this.read('contacts');
    void this.read('location');
  }

  private async read(kind: Kind): Promise<PermissionStatus> {
    const status = await permissions.get(kind).catch((): PermissionStatus => 'undetermined');
    this.holders[kind].set(status);
    return this.holders[kind].get();
  }

  private async request(kind: Kind): Promise<PermissionStatus> {
    try {
      this.holders[kind].set(await permissions.request(kind));
    } catch (error) {
      captureException(new Error(`Error requesting ${kind} permission`), { error });
    }
    return this.holders[kind].get();
  }
}
