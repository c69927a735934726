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

const barrings = ({ lines }: PersonData) =>
  lines.map((line) => ({ params: endUser(line), headers: { 'x-veltrum-barring-pin': '1234' } }));

const circles = ({ lines }: PersonData) =>
  lines
    .filter(({ subscription }) => subscription.prepaidCallCircle)
    .map((line) => ({
      params: endUser(line),
      body: { addNumbers: [{ msisdn: '43221080' }], removeNumbers: [] },
    }));

/** Subscriptions, SIM cards, usage and orders. */
export const mobileSamples: Samples = {
  getPrices: ({ lines }) =>
    lines.filter(({ prices }) => prices.length).map((line) => ({ params: endUser(line) })),
  getRoamingStatusByCountryCode: ({ lines }) =>
    lines.flatMap((line) => ['SE', 'US'].map((countryIso) => ({ params: { ...endUser(line), countryIso } }))),
  updateMobileSubscriptionUser: ({ lines, profile }) =>
    lines
      .filter(({ subscription }) => subscription.roles.includes('OWNER'))
      .map((line) => ({ params: endUser(line), body: { userId: profile.userId } })),
  createAValidationOfOrder: circles,
  postChangeToCallCircle: circles,

  validateNumber: () => ['42000000', '42000001'].map((msisdn) => ({ params: { msisdn } })),
  order: ({ lines }) =>
    lines.map(({ subscription: { msisdn } }) => ({
      body: { type: 'CHANGE_PERSONAL_NAME_FOR_SIM', msisdnOfSimCard: msisdn, personalName: 'Telefon' },
    })),

  addBarrring: barrings,
  removeBarring: barrings,
  activateSimCard: ({ lines }) =>
    lines.map(({ subscription: { msisdn } }) => ({
      params: { endUserId: `tel:${msisdn}` },
      body: { iccId: '89470000000000000042', msisdnForSimCard: msisdn },
    })),
  orderReplacementSimCard: ({ lines }) =>
    lines.map(({ subscription: { msisdn } }) => ({
      params: { endUserId: `tel:${msisdn}` },
      body: { simCardForm: 'ESIM', msisdnForSimCard: msisdn, addressType: 'RESIDENCE' },
    })),
  getQRCodeForActivation: ({ lines }) =>
    lines.filter(({ sims }) => sims.some(({ esim }) => esim)).map((line) => ({ params: endUser(line) })),
  getQRCodeForActivationByIccId: ({ lines }) =>
    lines
      .flatMap(({ sims }) => sims.filter(({ esim }) => esim))
      .map(({ msisdn, iccId }) => ({ params: { endUserId: `tel:${msisdn}`, iccId } })),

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
    prepaidAccounts.map(({ msisdn }) => ({ params: { endUserId: `tel:${msisdn}` } })),
  getPrepaidHistory: ({ prepaidAccounts }) =>
    prepaidAccounts.map(({ msisdn }) => ({ params: { endUserId: `tel:${msisdn}` } })),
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
  Info: ({ workEquipment }) =>
    workEquipment.map(({ phoneNumber }) => ({ query: { phonenumber: phoneNumber } })),
};
