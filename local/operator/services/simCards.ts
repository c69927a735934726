import type { HandsetSimCard } from '@/api-client/services/handsets/types';
import type { SubscriptionSimCard } from '@/api-client/services/mobile-subscription/types';
import { later } from '../api/later';
import { on } from '../api/on';
import { notFound, refuse } from '../api/refuse';
import type { Line } from '../people/build/line';
import { makeSim, type Sim } from '../people/build/sim';
import { both } from '../people/build/text';
import type { PersonData } from '../people/PersonData';
import { drawQrCode } from './drawQrCode';
import { findLine, findSim, numberOf } from './findLine';

const productNames: Record<Sim['type'], string> = {
  MAIN: both('Hoved-SIM', 'Main SIM'),
  TWIN: both('Tvilling-SIM', 'Twin SIM'),
  DATACARD1: both('Data-SIM', 'Data SIM'),
};
const isBarred = ({ barring }: Sim) => barring === 'BARRED' || barring === 'ADDING';

const sharedFields = (sim: Sim) => ({
  msisdn: sim.msisdn,
  iccId: sim.iccId,
  ...(sim.personalName && { personalName: sim.personalName }),
  network: sim.network,
  barringStatus: { barred: isBarred(sim), status: sim.barring },
});

/** A card as the subscription shows it. */
export const toSubscriptionSim = (sim: Sim): SubscriptionSimCard => ({
  ...sharedFields(sim),
  imsi: sim.imsi,
  simCardType: sim.type,
  esimDetails: { isEsim: Boolean(sim.esim), ...(sim.esim && { status: sim.esim }) },
  ...(sim.device && { mobileDeviceInformation: { vendor: sim.device.vendor, model: sim.device.model } }),
});

const toHandsetSim = (sim: Sim, { subscription }: Line): HandsetSimCard => ({
  ...sharedFields(sim),
  type: sim.type,
  name: productNames[sim.type],
  ...(sim.type !== 'MAIN' && {
    texts: [
      {
        type: 'ONE_LINE_DESCRIPTION',
        value: both('Deler abonnementets data', 'Shares the data of the subscription'),
      },
    ],
  }),
  inventoryProductId: sim.inventoryProductId,
  productionDate: sim.productionDate,
  isEsim: Boolean(sim.esim),
  ...(sim.esim && { esimInfo: { hasQrCode: sim.esim === 'RELEASED', status: sim.esim } }),
  subscription: { msisdn: subscription.msisdn, subscriptionId: subscription.subscriptionId },
});

on('getHandsets', ({ customer }) =>
  customer.lines.flatMap((line) =>
    line.sims.map((sim) => ({
      ...(sim.device && { handset: sim.device }),
      simCard: toHandsetSim(sim, line),
    })),
  ),
);

const finishBarring = later('finishBarring', (customer, number: string) => {
  const sim = findSim(customer, number);
  sim.barring = isBarred(sim) ? 'BARRED' : 'OPEN';
});

/** Four zeros are never right, and a card opens only by the code that it was blocked with, if any is known. */
function readPin(pin: unknown, chosen = pin): string {
  if (typeof pin !== 'string' || !/^\d{4}$/.test(pin) || pin === '0000' || pin !== chosen)
    throw refuse(403, 37, both('Koden er feil', 'The code is wrong'));
  return pin;
}

on('addBarrring', ({ customer, params, headers }) => {
  const sim = findSim(customer, params.endUserId);
  sim.barringPin = readPin(headers['x-veltrum-barring-pin']);
  sim.barring = 'ADDING';
  finishBarring(3, customer, sim.msisdn);
});

on('removeBarring', ({ customer, params, headers }) => {
  const sim = findSim(customer, params.endUserId);
  readPin(headers['x-veltrum-barring-pin'], sim.barringPin);
  sim.barring = 'REMOVING';
  finishBarring(3, customer, sim.msisdn);
});

on(
  'activateSimCard',
  ({ customer, params, body }) => {
    const line = findLine(customer, params.endUserId);
    if (!/^\d{20}$/.test(body.iccId)) throw refuse(400, 18, 'The serial number is invalid');
    if (!body.iccId.startsWith('8947'))
      throw refuse(400, 54, both('SIM-kortet er ikke fra oss', 'The SIM card is not one of ours'));
    if (line.sims.some(({ iccId }) => iccId === body.iccId))
      throw refuse(409, 33, 'The SIM card is active already');
    const sim = findSim(customer, body.msisdnForSimCard);
    sim.iccId = body.iccId;
    sim.network = '4G';
    if (sim.esim) sim.esim = 'ENABLED';
  },
  { level: 3 },
);

on('orderReplacementSimCard', ({ customer, params, body }) => {
  const sim = findSim(customer, body.msisdnForSimCard || params.endUserId);
  if (body.simCardForm === 'ESIM') {
    // A new eSIM can be installed at once.
    const fresh = makeSim(sim.msisdn);
    Object.assign(sim, {
      iccId: fresh.iccId.replace('89479900', '89479901'),
      esim: 'RELEASED',
      network: '4G',
    });
  }
  return { receiptId: `R${Date.now()}` };
});

export function renameSim(customer: PersonData, number: string, personalName: string) {
  if (!/^[\p{L}\d ._-]*$/u.test(personalName))
    throw refuse(400, 61, 'The name holds characters that are not allowed');
  findSim(customer, number).personalName = personalName.slice(0, 20);
}

export const activationCode = ({ iccId }: Pick<Sim, 'iccId'>) => `LPA:1$esim.veltrum.example$${iccId}`;

on('getActiveAndAvailableSimcardProducts', ({ customer, params }) => ({
  subscribedSimProducts: findLine(customer, params.endUserId).sims.map((sim) => ({
    ...(sim.type !== 'MAIN' && { simCardType: sim.type === 'TWIN' ? ('TWIN' as const) : ('DATA' as const) }),
    ...(sim.esim && {
      eSimProfile: { iccId: sim.iccId, status: sim.esim, activationCode: activationCode(sim) },
    }),
  })),
}));

const findEsim = ({ sims }: Line, isWanted: (sim: Sim) => boolean) => {
  const sim = sims.find((card) => card.esim && isWanted(card));
  if (!sim) throw notFound('The eSIM');
  return sim;
};

on('getQRCodeForActivation', ({ customer, params }) => {
  const number = numberOf(params.endUserId);
  const line = findLine(customer, number);
  const isOwn = line.sims.some((sim) => sim.esim && sim.msisdn === number);
  return drawQrCode(activationCode(findEsim(line, ({ msisdn }) => !isOwn || msisdn === number)));
});

on('getQRCodeForActivationByIccId', ({ customer, params }) =>
  drawQrCode(
    activationCode(findEsim(findLine(customer, params.endUserId), ({ iccId }) => iccId === params.iccId)),
  ),
);
