import type { VpnDevices, VpnToken } from '@/api-client/services/vpn/types';
import { simulatedDeviceId } from '@/platform/simulated-phone/device';
import { on } from '../api/on';
import { notFound, refuse } from '../api/refuse';
import { radirOduzId } from '../catalogue/extras';
import { vpnOfferId } from '../catalogue/securityOffers';
import { both } from '../people/build/text';
import type { PersonData } from '../people/PersonData';

type Service = keyof PersonData['vpnDevices'];
const maximumDevices = 4;

const list = ({ vpnDevices }: PersonData, service: Service): VpnDevices => ({
  devices: vpnDevices[service],
  maximumDevices,
});

function remove({ vpnDevices }: PersonData, service: Service, deviceId: string) {
  const others = vpnDevices[service].filter((device) => device.deviceId !== deviceId);
  if (others.length === vpnDevices[service].length) throw notFound('The device');
  vpnDevices[service] = others;
}

/** Whoever logs in with the token becomes one of the devices: here always the phone in the browser. */
function issueToken(customer: PersonData, service: Service, isIncluded: boolean): VpnToken {
  if (!isIncluded)
    throw refuse(
      403,
      403,
      both('VPN er ikke inkludert i det du har', 'The VPN is not included in what you have'),
    );
  const devices = customer.vpnDevices[service];
  if (!devices.some(({ deviceId }) => deviceId === simulatedDeviceId)) {
    if (devices.length >= maximumDevices)
      throw refuse(409, 409, both('Fjern en enhet først', 'Remove a device first'));
    devices.push({
      deviceId: simulatedDeviceId,
      name: both('Denne telefonen', 'This phone'),
      type: both('Telefon', 'Phone'),
    });
  }
  return { tokenId: `vpn-${service}-${Date.now()}` };
}

on('vpnv1getDevicesOnCustomerUsingGET', ({ customer }) => list(customer, 'consumer'));
on('vpnv1deleteDevicesOnCustomerUsingDELETE', ({ customer, params }) =>
  remove(customer, 'consumer', params.deviceId),
);
on('createToken', ({ customer }) =>
  issueToken(
    customer,
    'consumer',
    customer.securityProducts.some(({ subscribedOffers = [] }) =>
      subscribedOffers.some(({ productOfferId }) => productOfferId === vpnOfferId),
    ),
  ),
);

on('getDevicesOnCustomerUsingGET', ({ customer }) => list(customer, 'business'));
on('deleteDevicesOnCustomerUsingDELETE', ({ customer, params }) =>
  remove(customer, 'business', params.deviceId),
);
on('createTokenForBusiness', ({ customer }) =>
  issueToken(
    customer,
    'business',
    customer.lines.some(({ products }) => products.some(({ productId }) => productId === radirOduzId)),
  ),
);
