/** Logs this device's VPN client in; the business service answers with the same. */
export type VpnToken = { tokenId?: string };
