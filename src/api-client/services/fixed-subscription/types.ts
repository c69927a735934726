import type { Person } from '../../shared-types';

export type FixedDevices = { devices: FixedDevice[] };

/** A router, decoder or other equipment of an internet or TV subscription. */
export type FixedDevice = {
  id?: string;
  subscriptionId?: string;
  deviceName?: string;
  imageUrl?: string;
  /** True for rented, false for the customer's own. */
  rentalEquipment?: boolean;
};

/** The owner, payer or user of a subscription. */
export type FixedSubscriptionPerson = { customer: Person };
