import { addMonths } from 'date-fns';
import type { Handset } from '@/api-client/services/handsets/types';
import type {
  DeviceAgreement,
  DuvoAgreement,
  Hardware,
  Insurance,
} from '@/api-client/services/hardware-subscriptions/types';
import { on } from '../api/on';
import { notFound, refuse } from '../api/refuse';
import { type DeviceInsurance, deviceInsurances, findInsurance } from '../catalogue/insurances';
import type { Line } from '../people/build/line';
import { makeInsurance, type Sim } from '../people/build/sim';
import { both, local } from '../people/build/text';
import type { PersonData } from '../people/PersonData';

interface Owned {
  device: Handset;
  sim: Sim;
  line: Line;
}

const devicesOf = ({ lines }: PersonData): Owned[] =>
  lines.flatMap((line) =>
    line.sims.flatMap((sim) => (sim.device ? [{ device: sim.device, sim, line }] : [])),
  );

const toHardware = ({ imei = '', vendor = '', model = '', image }: Handset): Hardware => ({
  imei,
  manufacturer: vendor,
  model,
  ...(image?.url && { imageUrl: image.url }),
});

// Paid month by month

const withoutTexts = <Agreement extends DeviceAgreement>({ texts, ...agreement }: Agreement) => agreement;

function toDuvo({ device, line }: Owned, { profile }: PersonData): DuvoAgreement[] {
  const { agreement } = device;
  // The agreement of a watch is no exchange programme.
  if (!agreement || device.watchAgreement) return [];
  const { owner, user } = line;
  const roles: DuvoAgreement['roles'] = [];
  if (owner.userId === profile.userId) roles.push('OWNER');
  if (user.userId === profile.userId) roles.push('USER');
  return [
    {
      hardware: toHardware(device),
      validFrom: agreement.fromDate,
      validTo: agreement.toDate,
      prices: { monthlyListPrice: { value: agreement.monthlyFee ?? 0 } },
      roles,
      owner: owner.isOrganization
        ? { type: 'COMPANY', name: owner.organizationName ?? '' }
        : { type: 'PERSON', firstName: owner.firstName ?? '', lastName: owner.lastName ?? '' },
      texts: {
        productDescription: {
          value: both(
            '<p>Du kan bytte til en ny telefon når halve tiden er gått. Da leverer du inn denne.</p>',
            '<p>You can change to a new phone once half the time has passed. You then hand this one in.</p>',
          ),
        },
      },
    },
  ];
}

on('fetchDuvoSubscriptionDetails', ({ customer, query }) => {
  const agreements = devicesOf(customer).flatMap((owned) => toDuvo(owned, customer));
  return { duvoSubscriptions: query.texts === 'true' ? agreements : agreements.map(withoutTexts) };
});

on('findDownPaymentSubscriptionsForLoggedInUser', ({ customer: { downPayments }, query }) => ({
  downPayments: query.texts === 'true' ? downPayments : downPayments.map(withoutTexts),
}));

// Insurances

const listPrice = ({ monthlyPrice }: DeviceInsurance) => ({ monthlyListPrice: { value: monthlyPrice } });
const campaignPrices = (monthlyPrice: number) => ({ monthlyDiscountedPrice: { value: monthlyPrice } });
const textsOf = ({ headline, about }: DeviceInsurance) => ({
  oneLineDescription: { value: headline },
  productDescription: { value: about },
});

const toInsurances = ({ device, sim }: Owned): Insurance[] =>
  (device.insurances ?? []).flatMap(({ insuranceId }) => {
    const insurance = findInsurance(insuranceId);
    if (!insurance) return [];
    const { campaign, category, name } = insurance;
    return [
      {
        hardware: toHardware(device),
        product: { productId: insuranceId, publicName: name },
        categories: [category],
        allowedActions: ['SEE_PROOF_OF_INSURANCE', 'CHANGE_INSURANCE'],
        prices: listPrice(insurance),
        ...(sim.insuredUntil && { validTo: sim.insuredUntil }),
        ...(campaign &&
          sim.insuredSince && {
            campaign: {
              validFrom: sim.insuredSince,
              validTo: addMonths(sim.insuredSince, campaign.months),
              prices: campaignPrices(campaign.monthlyPrice),
            },
          }),
        texts: {
          ...textsOf(insurance),
          subscriptionTerms: { value: local(`/web/forsikring/${insurance.kind.toLowerCase()}/vilkaar`) },
        },
      },
    ];
  });

on('findInsuranceSubscriptionsForLoggedInUser', ({ customer }) => ({
  insurances: devicesOf(customer).flatMap(toInsurances),
}));

function findInsured(customer: PersonData, imei: string): Owned & { insurance: DeviceInsurance } {
  const owned = devicesOf(customer).find(({ device }) => device.imei === imei);
  const insurance = findInsurance(owned?.device.insurances?.[0]?.insuranceId ?? 0);
  if (!owned || !insurance) throw notFound(`An insurance of the device ${imei}`);
  return { ...owned, insurance };
}

/** Only devices of the exchange programme can have its insurance. */
const alternatives = ({ device, insurance }: ReturnType<typeof findInsured>) =>
  deviceInsurances.filter(
    (offered) => offered !== insurance && (offered.kind !== 'DUVO' || Boolean(device.agreement)),
  );

on('findAvailableInsuranceProducts', ({ customer, params }) => ({
  products: alternatives(findInsured(customer, params.imei)).map((insurance) => ({
    productId: insurance.id,
    publicName: insurance.name,
    categories: [insurance.category],
    prices: listPrice(insurance),
    ...(insurance.campaign && {
      campaigns: [
        {
          duration: addMonths(new Date(), insurance.campaign.months),
          prices: campaignPrices(insurance.campaign.monthlyPrice),
        },
      ],
    }),
    texts: textsOf(insurance),
  })),
}));

on('getProofOfInsurance', ({ customer, params, language }) => {
  const { device, insurance } = findInsured(customer, params.imei);
  const { firstName, lastName } = customer.profile;
  const heading = language === 'NO' ? 'Forsikringsbevis' : 'Insurance certificate';
  return {
    text: `<h1>${heading}</h1><p><b>${insurance.name}</b><br>${insurance.headline}</p><p>${firstName} ${lastName}</p><p>${device.vendor} ${device.model}<br>IMEI ${device.imei}</p>`,
  };
});

function checkChange(customer: PersonData, imei: string, productId: number) {
  const insured = findInsured(customer, imei);
  const wanted = alternatives(insured).find(({ id }) => id === productId);
  if (!wanted) throw refuse(409, 409, 'The insurance cannot be changed to this product');
  return { ...insured, wanted };
}

on('validateInsuranceProductChange', ({ customer, params, body }) => {
  const { device, wanted } = checkChange(customer, params.imei, body.newInsuranceProductId);
  return {
    newInsurance: {
      product: { productId: wanted.id, publicName: wanted.name },
      prices: listPrice(wanted),
      hardware: toHardware(device),
    },
  };
});

on('submitInsuranceProductChange', ({ customer, params, body }) => {
  const { device, sim, wanted } = checkChange(customer, params.imei, body.newInsuranceProductId);
  device.insurances = [makeInsurance(wanted.id)];
  sim.insuredSince = new Date();
  delete sim.insuredUntil;
});
