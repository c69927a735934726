import { quizzes } from '../catalogue/quizzes';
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

const securityOrder = (productOfferId: number) => ({
  isValidation: false,
  productOrders: [{ actionType: 'NEW' as const, parameters: [] as [], productOfferId }],
});
const securityProducts = ({ securityProducts: products }: PersonData) =>
  products.map(({ subscriptionId = '' }) => ({ params: { subscriptionId: String(subscriptionId) } }));
const quizAnswer = {
  quizId: 'parcels',
  challenges: [{ challengeId: 'parcels-1', selectedOption: 'parcels-1-1' }],
};

/** Security products, insurances, the watch for debts and leaked data, and messages about security. */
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

  postConsumerProduct: () => [{ body: securityOrder(78565) }],
  postForProductId: (customer) =>
    securityProducts(customer).map((product) => ({ ...product, body: securityOrder(78565) })),
  getProductOffers: securityProducts,
  deleteConsumerProduct: securityProducts,
  // The insurance alone brings no VPN.
  createToken: ({ securityProducts: products, vpnDevices }) =>
    products.some(({ subscribedOffers }) => subscribedOffers?.length) && vpnDevices.consumer.length < 4
      ? [{}]
      : [],
  createTokenForBusiness: ({ vpnDevices }) => (vpnDevices.business.length ? [{}] : []),
  vpnv1deleteDevicesOnCustomerUsingDELETE: ({ vpnDevices }) =>
    vpnDevices.consumer.map(({ deviceId }) => ({ params: { deviceId } })),
  deleteDevicesOnCustomerUsingDELETE: ({ vpnDevices }) =>
    vpnDevices.business.map(({ deviceId }) => ({ params: { deviceId } })),
  getQuizById: () => quizzes.map(({ quizId }) => ({ params: { quizId } })),
  postQuizAnswer: () => [{ body: quizAnswer }],

  getDebtInformation: ({ debt }) => (debt.consent.active ? [{}] : []),
};
