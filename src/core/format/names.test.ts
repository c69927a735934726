import { formatDisplayFullAddress, getCustomerDisplayName, getInitials, getNameString } from './names';

test.each([
  [{ firstName: 'Kari', lastName: 'Nordmann' }, 'Kari Nordmann'],
  [{ firstName: 'Kari', middleName: 'Å', lastName: 'Nordmann' }, 'Kari Å Nordmann'],
  [{ firstName: 'Kari', organizationName: 'Fjord AS' }, 'Fjord AS'],
  [{ firstName: 'Kari', isOrganization: true }, ''],
  [{ firstName: 'Kari', organization: {} }, ''],
])('%j is called "%s"', (customer, expected) => {
  expect(getCustomerDisplayName(customer)).toBe(expected);
});

test('initials take what there is', () => {
  expect(getInitials({ firstName: 'kari', lastName: 'Nordmann' })).toBe('kN');
  expect(getInitials({ lastName: 'Nordmann' })).toBe('N');
});

const home = {
  streetName: 'Storgata',
  streetNumber: '1',
  entranceCode: 'B',
  postalCode: '0155',
  postalPlace: 'Oslo',
};

test.each([
  [undefined, 'Storgata 1 B, 0155 Oslo'],
  ['RESIDENCE', 'Storgata 1 B, 0155 Oslo'],
  ['POSTAL', '0102 Oslo'],
  ['INSTALLATION', ''],
])('the %s address', (kind, expected) => {
  const postalAddress = { postalCode: '0102', postalPlace: 'Oslo' };
  expect(formatDisplayFullAddress({ address: home, postalAddress }, kind)).toBe(expected);
});

test.each([
  [{ handset: { imei: '1', vendor: ' Nordlys ', model: ' X2 ' } }, 'Nordlys X2'],
  [{ handset: { imei: '1', model: 'X2' } }, 'X2'],
  [{ handset: { vendor: 'Nordlys' }, simCard: { type: 'MAIN' } }, 'Main SIM'],
  [{ handset: { imei: '1' }, simCard: { type: 'TWIN' } }, 'Twin SIM'],
  [{ simCard: { type: 'OTHER' } }, undefined],
  [{}, undefined],
])('device %j is called %j', (device, expected) => {
  expect(getNameString(device)).toBe(expected);
});
