/** Logs this device's VPN client in; the business service answers with the same. */
export type VpnToken = { tokenId?: string };

export interface VpnDevice {
  deviceId: string;
  name?: string;
  type?: string;
}

export interface VpnDevices {
  devices?: VpnDevice[];
  maximumDevices?: number;
}
