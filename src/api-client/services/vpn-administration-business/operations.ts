import { read } from '../../scheme/read';
import { write } from '../../scheme/write';
import type { VpnDevices, VpnToken } from '../vpn/types';

export const { getDevicesOnCustomerUsingGET, getGetDevicesOnCustomerUsingGETQueryKey, getGetDevicesOnCustomerUsingGETQueryOptions, useGetDevicesOnCustomerUsingGET } =
  read<VpnDevices>()('getDevicesOnCustomerUsingGET', '/vpn-administration-business/v1/devices', 'record');
export const { deleteDevicesOnCustomerUsingDELETE, getDeleteDevicesOnCustomerUsingDELETEMutationOptions, useDeleteDevicesOnCustomerUsingDELETE } =
  write()('DELETE', 'deleteDevicesOnCustomerUsingDELETE', '/vpn-administration-business/v1/devices/{deviceId}');
export const { createTokenForBusiness, getCreateTokenForBusinessMutationOptions, useCreateTokenForBusiness } =
  write<VpnToken>()('POST', 'createTokenForBusiness', '/vpn-administration-business/v1/tokens/business');
export const { getBusinessTokenUsingGET, getGetBusinessTokenUsingGETQueryKey, getGetBusinessTokenUsingGETQueryOptions, useGetBusinessTokenUsingGET } =
  read()('getBusinessTokenUsingGET', '/vpn-administration-business/v1/tokens/business/{p1}', 'private');
