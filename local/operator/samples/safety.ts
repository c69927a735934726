import type { PersonData } from '../people/PersonData';
import type { Samples } from './Samples';

const insuredDevices = ({ lines }: PersonData) =>
  lines.flatMap(({ sims }) =>
    sims.flatMap(({ device }) => (device?.insurances ? [{ params: { imei: device.imei ?? '' } }] : [])),
  );
const insuranceChanges = (customer: PersonData) =>
  insuredDevices(customer).map((device) => ({ ...device, body: { newInsuranceProductId: 81021 } }));

const companyNumbers = ({ lines }: PersonData) =>
  lines.filter(({ subscription }) => subscription.isCorporate).map(({ subscription: { msisdn } }) => msisdn);

/** Insurances, the watch for leaked data, and messages about security. */
export const safetySamples: Samples = {
  findAvailableInsuranceProducts: insuredDevices,
  getProofOfInsurance: insuredDevices,
  validateInsuranceProductChange: (customer) => insuranceChanges(customer).slice(0, 1),
  submitInsuranceProductChange: (customer) => insuranceChanges(customer).slice(0, 1),

  addAsset: () => [{ body: { type: 'Email', value: 'ny@post.example' } }],
  verifyAssetOwnership: ({ monitoring }) =>
    monitoring.assets.filter(({ verified }) => !verified).map(() => ({ body: { token: 'A1B2C3' } })),
  deleteAsset: ({ monitoring }) => monitoring.assets.map(({ id }) => ({ params: { assetId: id } })),
  acknowledgeMatch: ({ monitoring }) => [
    { body: { matchIds: monitoring.breaches.map(({ matchId }) => matchId), isRead: true } },
  ],

  enableDisableUser: ({ lines }) =>
    lines.map(({ subscription: { msisdn } }) => ({
      params: { phoneNumber: msisdn },
      body: { notificationSubscriptions: [{ type: 'MMS', isOn: true }] },
    })),
  getUserStatus: ({ lines }) =>
    lines.map(({ subscription: { msisdn } }) => ({ params: { phoneNumber: `tel:${msisdn}` } })),
  getMessages_2: (customer) =>
    companyNumbers(customer).map((msisdn) => ({
      query: { page: '0', sizePerPage: '10', read: 'true', sourceSystem: 'RUZA_VELTRUM', msisdn },
    })),
  getSingleMessages_1: (customer) =>
    companyNumbers(customer).map((msisdn) => ({ params: { messageId: `${msisdn}-message-1` } })),
};
