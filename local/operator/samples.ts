/*
 * Maps the name of each operation to a function that takes one person's records and returns the
 * requests to send for that person. Four imported groups are spread first, so an entry written
 * here would replace one of the same name. Many entries filter and map the person's lines, which
 * gives an empty list by itself when no line fits; others ignore the records and return a fixed
 * request. Two helpers at the end build requests that several operations share.
 */
import type { PersonData } from './people/PersonData';
import { homeSamples } from './samples/home';
import { mobileSamples } from './samples/mobile';
import { moneySamples } from './samples/money';
import type { Samples } from './samples/Samples';
import { safetySamples } from './samples/safety';

/**
 * Requests that must succeed, for tests. Operations that need no data, or only a subscription's number, have no
 * sample. An empty list means that the person can't use the operation.
 */
export const samples: Samples = {
  ...homeSamples,
  ...mobileSamples,
  ...moneySamples,
  ...safetySamples,

  // Customers
  getCustomerByUserId: ({ profile }) => [{ params: { userId: profile.userId } }],
  // Asks for a fixed customer whatever records come in, so it succeeds only while someone matches
  // all four values.
  getCustomerByNameAndBirthdateAndPostalCode: () => [
    { query: { firstName: 'Frida', lastName: 'Ekrheimdal', birthDate: '05.03.1990', postalCode: '9994' } },
  ],
  // The flag is sent as a string, although the records hold a boolean.
  updateContactDetailsWithBelmoFromHeader: () => [{ body: { subscribingToSmsNewsLetter: 'true' } }],
  sendEmailVerificationCode: () => [{ body: { emailAddress: 'ny@post.example' } }],
  // Repeats the address from the sample that asks for the code, so change both together.
  validateEmailCodeAndUpdateEmailAddress: () => [
    { body: { emailAddress: 'ny@post.example', code: '123456' } },
  ],
  sendSmsVerificationCode: () => [{ body: { phoneNumber: '4742000001' } }],
  validateSmsCodeAndUpdatePhoneNumber: () => [{ body: { phoneNumber: '4742000001', code: '123456' } }],
  // One request for each setting that the person has, and thus none for a person without settings.
  getSettingForLoggedInUser: ({ settings }) => settings.map(({ key }) => ({ params: { key } })),
  createSettingForLoggedInUser: () => [{ params: { key: 'language' }, body: { value: 'nb' } }],
  updateSettingForLoggedInUser: () => [{ params: { key: 'language' }, body: { value: 'nb' } }],
  deleteSettingForLoggedInUser: () => [{ params: { key: 'language' } }],

  // Push messages
  submit: () => [
    { body: { event: 'MSG_CLICKED', requestReference: 'r1', timestamp: new Date().toISOString() } },
  ],
  createUserNotificationSubscription: () => [{ body: { deviceToken: 't1', deviceOS: 'ANDROID' } }],
  deleteUserDeviceSubscription: () => [{ params: { deviceToken: 't1' } }],

  // Debts and private payments
  getDebtInformation: ({ debt }) => (debt.consent.active ? [{}] : []),
  // The offer is a number in the records but a string in the query, so 79101 is sent as "79101".
  getAgreement: ({ employeePayments }) =>
    employeePayments.map(({ msisdn, productOfferId }) => ({
      query: { msisdn, productOfferId: String(productOfferId) },
    })),
  cancelAgreement: ({ employeePayments }) =>
    employeePayments.map(({ msisdn, productOfferId }) => ({
      query: { msisdn, productOfferId: String(productOfferId) },
    })),
  // Lines that aren't corporate are dropped, so a person with none gets an empty list. The phone
  // number goes into the body and into both app links, which must name the same line.
  createAgreement: ({ lines }) =>
    lines
      .filter(({ subscription }) => subscription.isCorporate)
      .map(({ subscription: { msisdn } }) => ({
        body: {
          msisdn,
          productOfferId: 79102,
          detailsUrl: `dozezizuvar://subscription-summary/${msisdn}`,
          redirectUrl: `dozezizuvar://vipps-receiver-employee-payment?msisdn=${msisdn}&price=99`,
          isVippsApp: true,
        },
      })),

  // SIM cards
  addBarrring: ({ lines }) => lines.map(({ subscription }) => barring(subscription.msisdn)),
  removeBarring: ({ lines }) => lines.map(({ subscription }) => barring(subscription.msisdn)),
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
  // Gives at most one request for a line, however many of its SIM cards have esim set, and
  // addresses it by the line's own number.
  getQRCodeForActivation: ({ lines }) =>
    lines
      .filter(({ sims }) => sims.some(({ esim }) => esim))
      .map(({ subscription }) => ({ params: { endUserId: `tel:${subscription.msisdn}` } })),
  // Gives one request for each SIM card with esim set, under that card's own number, since a twin
  // card's differs from the line's. A line with two such cards gives two requests here and one in
  // the entry above.
  getQRCodeForActivationByIccId: ({ lines }) =>
    lines
      .flatMap(({ sims }) => sims.filter(({ esim }) => esim))
      .map(({ msisdn, iccId }) => ({ params: { endUserId: `tel:${msisdn}`, iccId } })),

  // Subscriptions
  getPrices: ({ lines }) =>
    lines
      .filter(({ prices }) => prices.length)
      .map(({ subscription }) => ({ params: { endUserId: `tel:${subscription.msisdn}` } })),
  // Pairs each line with both countries, so three lines give six requests in one flat list.
  getRoamingStatusByCountryCode: ({ lines }) =>
    lines.flatMap(({ subscription: { msisdn } }) =>
      ['SE', 'US'].map((countryIso) => ({ params: { endUserId: `tel:${msisdn}`, countryIso } })),
    ),
  // Takes only lines where the roles include OWNER, and sets the person as the user.
  updateMobileSubscriptionUser: ({ lines, profile }) =>
    lines
      .filter(({ subscription }) => subscription.roles.includes('OWNER'))
      .map(({ subscription: { msisdn } }) => ({
        params: { endUserId: `tel:${msisdn}` },
        body: { userId: profile.userId },
      })),
  // The arrow is needed: circles is a constant declared further down, and naming it directly here
  // would throw while the module loads. Called later, from inside the function, it exists.
  createAValidationOfOrder: (customer) => circles(customer),
  postChangeToCallCircle: (customer) => circles(customer),

  validateNumber: () => ['42000000', '42000001'].map((msisdn) => ({ params: { msisdn } })),
  order: ({ lines }) =>
    lines.map(({ subscription: { msisdn } }) => ({
      body: { type: 'CHANGE_PERSONAL_NAME_FOR_SIM', msisdnOfSimCard: msisdn, personalName: 'Telefon' },
    })),
};

/**
 * Shared by adding and removing a barring, so that both send the same PIN header for a line.
 */
const barring = (msisdn: string) => ({
  params: { endUserId: `tel:${msisdn}` },
  headers: { 'x-veltrum-barring-pin': '1234' },
});

/**
 * Lines without a call circle are dropped. One number is added and none removed, so the circle
 * needs a free place: with a size of 3 and two numbers in it, the new one is the last that fits.
 */
const circles = ({ lines }: PersonData) =>
  lines
    .filter(({ subscription }) => subscription.prepaidCallCircle)
    .map(({ subscription: { msisdn } }) => ({
      params: { endUserId: `tel:${msisdn}` },
      body: { addNumbers: [{ msisdn: '43221080' }], removeNumbers: [] },
    }));
