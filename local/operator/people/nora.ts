/*
 * Describes one person as a constant with a few fixed fields and a function that builds all of her
 * records on each call. The function first makes three customers, then returns one object where
 * the empty areas come first and the filled ones replace their counterparts. The same customer
 * objects go into the profile, the acquaintances and the lines, so these agree on who is who.
 * Phone numbers and plan numbers tie the other areas together only as repeated literals, so a
 * change to one of them must be made wherever it occurs.
 */
import { findPlan, planPrices } from '../catalogue/plans';
import { makeCustomer } from './build/customer';
import { bornFor, inDays, inMonths } from './build/dates';
import { makeLine } from './build/line';
import { makeAsset, makeBreach } from './build/monitoring';
import { makeSecurityProduct } from './build/securityProduct';
import { introductionsSeen } from './build/settings';
import { makeDevice, makeDeviceAgreement, makeDownPayment, makeInsurance, makeSim } from './build/sim';
import { both, local } from './build/text';
import { makeInvoices } from './nora/invoices';
import type { Person } from './Person';
import { emptyAreas } from './PersonData';

/**
 * Used both for the entry in the list of people and for the profile, so the two can't drift apart.
 */
const name = 'Nora Fjellvikås';
/**
 * The profile must carry the same belmoid as the entry itself, which is why both read it from
 * here. The two relatives have their own, written out where they are made.
 */
const belmoid = '70000001';
/**
 * Goes into all three customers, so a change here moves the whole household at once.
 */
const address = 'Månestien 12 B, 9993 Solvåg';

/** Owns everything that a family can have. */
export const nora: Person = {
  id: 'nora',
  belmoid,
  name,
  about: 'Family with several numbers, SIM cards and invoices of every kind',
  // A function and not a ready object, because the dates count from the day of the call and would
  // go stale in a constant. The phone store calls it once for each phone and day until that phone
  // has written to the records, and from then on keeps what the phone has. Customers, lines and
  // lists are built inside the function so that one phone's changes don't show up in another's
  // records.
  makeData() {
    // Becomes the profile and is passed as self to all five lines, also to the two that someone
    // else uses. The other three lines name no user.
    const self = makeCustomer({ belmoid, name, birthDate: bornFor(42), address });
    // Made before the returned object because it is needed twice there: as the first acquaintance
    // and as the user of the second line. One object for both keeps belmoid, name and birth date
    // the same in the two areas.
    const partner = makeCustomer({
      belmoid: '70000011',
      name: 'Jonas Fjellvikås',
      birthDate: bornFor(44),
      address,
    });
    // Also needed twice, as an acquaintance and as the user of the third line. That line has a
    // campaign for those under 13, so the 12 given to bornFor can't be raised without making the
    // discount and the birth date disagree.
    const child = makeCustomer({
      belmoid: '70000012',
      name: 'Emil Aron Fjellvikås',
      birthDate: bornFor(12, 1),
      address,
    });
    // Areas that aren't named below, such as prepaidAccounts and fixedLines, stay as the empty
    // areas leave them. Several areas hold a contrast on purpose of their data: two email
    // addresses are monitored but one has a breach, and four streaming partners are chosen but two
    // are activated. The first line has four SIM cards that differ in type, eSIM state and
    // barring. The second and third lines are both abroad, one with Norwegian prices and one with
    // normal prices. Their plan numbers, 55102 and 55202, each occur three times: as the plan, in
    // the campaign and in the price lookup.
    return {
      ...emptyAreas(),
      settings: introductionsSeen(),
      profile: self,
      contactDetails: {
        emailAddress: 'nora@fjellvikaas.example',
        phoneNumber: '4742130755',
        subscribingToSmsNewsLetter: true,
        subscribingToEmailNewsLetter: false,
      },
      acquaintances: [partner, child],
      mobileInvoices: makeInvoices(),
      downPayments: [makeDownPayment(4260, ['Torden', 'Tavle 11'], { monthlyFee: 219, monthsPaid: 7 })],
      monitoring: {
        assets: [makeAsset('nora@fjellvikaas.example'), makeAsset('familien@fjellvikaas.example')],
        breaches: [
          makeBreach('nora@fjellvikaas.example', 'turforum.example', {
            lost: [
              { type: 'PasswordComponent', text: '2' },
              { type: 'Username', text: 'norafjell' },
            ],
          }),
        ],
      },
      agreements: {
        idSecurityProduct: {
          productId: 78585,
          name: both('ID-sikring', 'ID protection'),
          status: 'SUBSCRIBING',
          texts: [
            {
              type: 'ONE_LINE_DESCRIPTION',
              value: both('Hjelp når noen misbruker ID-en din', 'Help when someone misuses your ID'),
            },
          ],
        },
        idTheftInsurance: {
          id: 78557,
          name: both('ID-tyveriforsikring', 'ID theft insurance'),
          status: 'SUBSCRIBING',
          texts: [
            { type: 'ONE_LINE_DESCRIPTION', value: both('For hele husstanden', 'For the whole household') },
          ],
        },
      },
      securityProducts: [makeSecurityProduct(78570, 'S700101')],
      vpnDevices: {
        consumer: [
          { deviceId: 'd-42130755', name: both('Noras PC', 'Nora’s laptop'), type: 'Windows' },
          { deviceId: 'd-42130811', name: both('Jonas sin telefon', 'Jonas’s phone'), type: 'Android' },
          { deviceId: 'd-42130822', name: both('Nettbrettet i stua', 'The tablet at home'), type: 'Android' },
        ],
        business: [],
      },
      cloudStorage: {
        userHasUnlimitedQuota: true,
        usedSpaceGb: 212,
        userHealth: 'GOOD',
        lastConnectionTime: inDays(-1),
      },
      streamingBundles: [
        {
          bundleId: 'b-4213',
          status: 'ACTIVE',
          usedPointCount: 4,
          subscribedPlanVariant: [
            { partnerId: 'netflix' },
            { partnerId: 'viaplay' },
            { partnerId: 'max' },
            { partnerId: 'storytel' },
          ],
          activated: ['netflix', 'max'],
        },
      ],
      contactsApp: { hasAccount: true, lastSync: inDays(-2), userHealth: 'GOOD' },
      debt: {
        consent: { active: true, expiresAt: inDays(200) },
        hasAlerts: true,
        loans: [
          { creditorName: 'Granbanken', creditLimit: 5_000_000, creditType: 'KREDITTKORT' },
          { creditorName: 'Fjordkreditt', creditLimit: 12_500_000, creditType: 'NEDBETALINGSLAAN' },
        ],
      },
      lines: [
        makeLine({
          number: '4742130755',
          plan: 56122,
          self,
          sims: [
            makeSim('4742130755', {
              device: makeDevice(4213, ['Lysning', 'Pro 9'], {
                insurances: [makeInsurance(81001)],
                agreement: makeDeviceAgreement(429, 14),
              }),
              insuredSince: inMonths(-1),
            }),
            makeSim('4742130756', {
              type: 'TWIN',
              personalName: 'Klokka',
              esim: 'ENABLED',
              device: makeDevice(4214, ['Lysning', 'Watch 3'], {
                watchAgreement: makeDeviceAgreement(149, 5),
              }),
            }),
            makeSim('4742130757', { type: 'DATACARD1', personalName: 'Nettbrett', barring: 'BARRED' }),
            makeSim('4742130758', { type: 'TWIN', personalName: 'Ny telefon', esim: 'RELEASED' }),
          ],
          usage: { gigabytes: 61, calls: 14, texts: 21, pictures: 3, services: 2 },
          voiceMail: { forwardingEmailAddress: 'nora@fjellvikaas.example', forwardingEmailEnabled: true },
          subscription: {
            promotedFeature: {
              header: both('Nettvern følger med', 'Network protection is included'),
              shortDescription: both('Vi stopper farlige sider for deg.', 'We stop dangerous pages for you.'),
              longDescription: both(
                '<p>Nettvern er alltid på i mobilnettet.</p>',
                '<p>Network protection is always on in the mobile network.</p>',
              ),
            },
          },
        }),
        makeLine({
          number: '4742130811',
          plan: 55102,
          self,
          user: partner,
          sims: [
            makeSim('4742130811', {
              device: makeDevice(4215, ['Torden', 'X2'], { insurances: [makeInsurance(81011)] }),
            }),
          ],
          products: [23502, 54976],
          usage: { gigabytes: 13.4, carriedOver: 3, calls: 22, texts: 9, services: 1 },
          campaigns: [
            {
              campaignName: both('Familierabatt', 'Family discount'),
              discountType: 'SUBSCR_FAMILY_DISCOUNT',
              productId: 55102,
            },
          ],
          subscription: {
            promotedFeature: {
              header: both('Familiedeling', 'Family sharing'),
              shortDescription: both('Del dataene som blir til overs.', 'Share the data that is left over.'),
              longDescription: both(
                '<p>Det den ene ikke bruker, kan den andre ha nytte av. <b>Familiedeling</b> koster ingenting.</p>',
                '<p>What one doesn’t use, another may need. <b>Family sharing</b> costs nothing.</p>',
              ),
              urlToFeature: local('/web/privat/familiedeling'),
              urlToLargeImage: local('/images/articles/sharing.png'),
              urlToSmallImage: local('/images/products/sim.png'),
            },
          },
          prices: planPrices(findPlan(55102).plan, 329),
          roaming: {
            status: 'ABROAD_WITH_NORWEGIAN_PRICES',
            countryIso: 'SE',
            countryName: both('Sverige', 'Sweden'),
            isRoamLikeHomeEnabled: true,
            technicalZoneName: 'EU',
          },
        }),
        makeLine({
          number: '4742130822',
          plan: 55202,
          self,
          user: child,
          usage: { gigabytes: 4.6, calls: 3, texts: 17, abroad: { gigabytes: 0.2, calls: 2, texts: 3 } },
          sims: [makeSim('4742130822', { network: '2G', device: makeDevice(4216, ['Torden', 'Mini']) })],
          campaigns: [
            {
              campaignName: both('Under 13 år', 'Under 13'),
              discountType: 'SUBSCR_UNDER_13',
              productId: 55202,
            },
          ],
          prices: planPrices(findPlan(55202).plan, 99),
          roaming: {
            status: 'ABROAD_WITH_NORMAL_PRICES',
            countryIso: 'CH',
            countryName: both('Sveits', 'Switzerland'),
            isRoamLikeHomeEnabled: true,
            roamingText: both('Data koster 49 kr per dag.', 'Data costs 49 kr a day.'),
            technicalZoneName: 'WORLD1',
          },
          subscription: { quarantineInfo: { isQuarantined: true, expiryDate: inDays(12) } },
        }),
        makeLine({
          number: '4742130833',
          plan: 55301,
          self,
          sims: [makeSim('4742130833', { personalName: 'Hytta' })],
          usage: { gigabytes: 50 },
        }),
        makeLine({
          number: '4742130844',
          plan: 55801,
          self,
          subscription: { petTrackerInfo: { petName: 'Pepper', serialNumberOfTracker: 'PT-0042-1308' } },
        }),
      ],
    };
  },
};
