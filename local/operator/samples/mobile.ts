import { quizzes } from '../catalogue/quizzes';
import type { Line } from '../people/build/line';
import type { PersonData } from '../people/PersonData';
import type { Samples } from './Samples';

const endUser = ({ subscription }: Line) => ({ endUserId: `tel:${subscription.msisdn}` });
const inZones = (line: Line) =>
  ['EU', 'WORLD1'].map((technicalZoneName) => ({ params: { ...endUser(line), technicalZoneName } }));

/** The same body for each subscription. */
function forLines<Body>(body: Body) {
  return ({ lines }: PersonData) => lines.map((line) => ({ params: endUser(line), body }));
}

const simOrder = {
  simcardProductsToAdd: [{ productId: '23531', parameters: { formFactor: 'E_SIM' as const } }],
};
const orders = ({ lines, profile }: PersonData) => [
  ...lines.map(({ subscription: { msisdn } }) => ({
    body: { changeSubscriptions: [{ msisdn, ...simOrder }] },
  })),
  {
    body: {
      changeSubscriptions: [],
      newSubscriptions: [
        {
          msisdn: '44000001',
          subscriptionProductId: '55102',
          customerReferences: { belmoIdUser: profile.customerIds.belmoId },
          mainSimcardProduct: { formFactor: 'E_SIM' as const },
        },
      ],
    },
  },
];

const securityOrder = (productOfferId: number) => ({
  isValidation: false,
  productOrders: [{ actionType: 'NEW' as const, parameters: [] as [], productOfferId }],
});
const securityProducts = ({ securityProducts: products }: PersonData) =>
  products.map(({ subscriptionId = '' }) => ({ params: { subscriptionId: String(subscriptionId) } }));
const pricePlans = () => ['112', '113'].map((pricePlanId) => ({ params: { pricePlanId } }));
const quizAnswer = {
  quizId: 'parcels',
  challenges: [{ challengeId: 'parcels-1', selectedOption: 'parcels-1-1' }],
};

/** Subscriptions, what comes on top of them, security products and entertainment. */
export const mobileSamples: Samples = {
  getUnbilledUsage: ({ lines }) =>
    lines.map((line) => ({ params: { ...endUser(line), trafficType: 'TALK' } })),
  getUnbilledEvents: ({ lines }) =>
    lines
      .filter(({ subscription }) => subscription.userIsUser)
      .map((line) => ({
        params: endUser(line),
        query: { headerId: 'TALK-HOME-NORMAL', text: 'TALK', startRow: '0', endRow: '5' },
      })),
  getPrepaidBalance: ({ prepaidAccounts }) =>
    prepaidAccounts.map(({ msisdn }) => ({ params: { endUserId: `tel:47${msisdn}` } })),
  getPrepaidHistory: ({ prepaidAccounts }) =>
    prepaidAccounts.map(({ msisdn }) => ({ params: { endUserId: `tel:47${msisdn}` } })),
  postProductOrder: ({ lines }) =>
    lines.map((line) => ({ params: endUser(line), body: { addProductIds: '54265' } })),
  getInventoryProductOffersRoamingByZone: ({ lines }) => lines.flatMap(inZones),
  getAvailableProductOffersRoamingByZone: ({ lines }) => lines.flatMap(inZones),
  updateTwinConfig: forLines({
    smsConfig: { copyStatus: 'OFF' },
    mmsConfig: { receiveCopy: true },
    voiceConfig: { incomingVoiceIsBlocked: 'SUBSCRIBED' },
  }),
  setVoiceMailDirectAccess: forLines({ directAccessPinEnabled: 'true' }),
  setVoiceMailPinCode: forLines({ pinCode: '0712' }),
  setVoiceMailForwardingEmailAddress: forLines({ forwardingEmailAddress: 'ny@post.example' }),
  setVoiceMailForwardingEmail: ({ lines }) =>
    lines
      .filter(({ voiceMail }) => voiceMail.forwardingEmailAddress)
      .map((line) => ({ params: endUser(line), body: { forwardingEmailEnabled: 'false' } })),
  setVoiceMenuLanguage: forLines({ language: 'EN' }),
  setVoiceMenuSupport: forLines({ voiceMenuSupportEnabled: 'false' }),
  setVoiceMailMessageNotificationBySmsEnabled: forLines({ notificationSmsEnabled: 'false' }),

  reserveNumbersUsingGET: () => [{ query: { amount: '5', productId: '55102' } }],
  validateOrderUsingPOST: orders,
  createOrderUsingPOST: orders,
  askSalesSupport: () => [{ body: { version: 1, inputs: [{ name: 'request_json_', value: '{}' }] } }],
  getESimActivationInfo_1: ({ lines, mobileOrders }) =>
    [
      ...lines.flatMap(({ sims }) => sims.filter(({ esim }) => esim)),
      ...mobileOrders.flatMap(({ msisdn, simCards = [] }) =>
        simCards.map(({ iccId = '' }) => ({ msisdn, iccId })),
      ),
    ].map(({ msisdn, iccId }) => ({ params: { msisdn, iccId } })),
  dozeZizuvarGetPukCodesForSubscription: ({ lines }) =>
    lines.flatMap(({ subscription, sims }) =>
      sims.map(({ iccId }) => ({ params: { subscriptionId: String(subscription.subscriptionId), iccId } })),
    ),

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

  getFacadeBundles: ({ streamingBundles }) => (streamingBundles.length ? [{}] : []),
  getFacadeThirdPartyStatus: ({ streamingBundles }) =>
    streamingBundles.flatMap(({ bundleId, subscribedPlanVariant = [] }) =>
      subscribedPlanVariant.map(({ partnerId }) => ({ params: { bundleId, partnerId } })),
    ),
  getTuvraSubscription: ({ tvSubscriptions }) =>
    tvSubscriptions.map(({ subscriptionId }) => ({ params: { subscriptionId } })),
  getTuvraProductCatalog: pricePlans,
  getTuvraMetadata: pricePlans,
  getTuvraDefaultSetup: pricePlans,
  Info: ({ workEquipment }) =>
    workEquipment.map(({ phoneNumber }) => ({ query: { phonenumber: phoneNumber } })),
};
