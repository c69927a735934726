import { read } from '../../scheme/read';
import { write } from '../../scheme/write';
import type { VpnDevices, VpnToken } from './types';

export const { vpnv1getDevicesOnCustomerUsingGET, getVpnv1getDevicesOnCustomerUsingGETQueryKey, getVpnv1getDevicesOnCustomerUsingGETQueryOptions, useVpnv1getDevicesOnCustomerUsingGET } =
  read<VpnDevices>()('vpnv1getDevicesOnCustomerUsingGET', '/vpn/v1/devices', 'record');
export const { vpnv1deleteDevicesOnCustomerUsingDELETE, getVpnv1deleteDevicesOnCustomerUsingDELETEMutationOptions, useVpnv1deleteDevicesOnCustomerUsingDELETE } =
  write()('DELETE', 'vpnv1deleteDevicesOnCustomerUsingDELETE', '/vpn/v1/devices/{deviceId}');
export const { createToken, getCreateTokenMutationOptions, useCreateToken } =
  write<VpnToken>()('POST', 'createToken', '/vpn/v1/tokens');
export const { getTokenUsingGET, getGetTokenUsingGETQueryKey, getGetTokenUsingGETQueryOptions, useGetTokenUsingGET } =
  read()('getTokenUsingGET', '/vpn/v1/tokens/{p1}', 'private');
